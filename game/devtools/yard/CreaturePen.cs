/// Its creatures come out when a hero steps in, come back after all are beaten, and go when he leaves.
public class CreaturePen : Behaviour
{
    const float RestTime = 2, Pause = 0.3f;                     // seconds: after the last creature is beaten; between two that come out
    const float Spacing = 9, WakeRange = 14, SkyHeight = 40;    // units: between two creatures; from a hero to a sleeper that he wakes; over the ground, from where flyers come down

    public BundleReference[] creatures = [];
    public float reach;                                 // units to either side
    public float exitOffset;                            // units from its middle to where creatures come out
    public float height;                                // units over the ground to which flyers come down; 0 for walkers
    public int maxCreatures;                            // once all creatures are beaten, the next group has one more than the last, up to this number
    public bool startsAsleep;
    public SpecialRuleHolder[] rules = [];              // on while a hero is there
    public bool startsBeaten;                           // creatures arrive already beaten, for heroes who want to ride

    readonly List<CustomBehavior> inside = new();
    Routine refilling;

    public override void OnFrame()
    {
        bool isVisited = YardGuide.HeroNear(Transform, reach) != null;
        foreach (var rule in rules) rule.Enabled = isVisited;
        if (isVisited && !refilling.IsRunning) refilling = Run(KeepFilled());
        else if (!isVisited && refilling.IsRunning) RemoveCreatures();
    }

    IEnumerator<Wait> KeepFilled()
    {
        for (int number = creatures.Length; ; number = int.Max(number, int.Min(number + 1, maxCreatures)))
        {
            for (int i = 0; i < number; i++)
            {
                yield return Wait.Seconds(Pause);
                var creature = Spawn(creatures[i % creatures.Length].Prefab, Ground(Transform.Position + new Vector3(exitOffset + 4 + i * Spacing, 0, 0)));
                inside.Add(creature);
                if (startsAsleep && creature is AI2DController sleeper) Run(Sleep(sleeper));
                if (startsBeaten && creature is AI2DController tired) Run(Kennel.LieDownForRider(tired));
            }
            while (inside.Count > 0)
            {
                inside.RemoveAll(static each => each == null || !each.Object.Active || each.IsDead && each is not AI2DController { isControllable: true });
                yield return Wait.NextFrame;
            }
            yield return Wait.Seconds(RestTime);
        }
    }

    static Vector3 Ground(Vector3 place) =>
        Physics.RayCast(place.Flat() + new Vector2(0, SkyHeight / 2), -Vector2.UnitY, SkyHeight, LayerMask.Of(Layers.Ground), out var hit) ? hit.Point.WithZ(place.Z) : place;

    CustomBehavior Spawn(SceneObject kind, Vector3 ground) => (height > 0
        ? EnemiesManager.SpawnEnemy(kind, ground + Vector3.UnitY * SkyHeight, spawnTarget: ground + Vector3.UnitY * height)
        : EnemiesManager.SpawnEnemy(kind, ground)).Get<CustomBehavior>();

    static IEnumerator<Wait> Sleep(AI2DController sleeper)
    {
        yield return Wait.NextFrame;                    // its state machine starts in its first frame
        sleeper.stateMachine.TransitionTo(StateNames.WaitForTrigger);
        while (sleeper.Object.Active && YardGuide.HeroNear(sleeper.Transform, WakeRange) == null) yield return Wait.NextFrame;
        if (!sleeper.Object.Active) yield break;
        sleeper.AnimatorPlay("Alive");
        do yield return Wait.NextFrame; while (sleeper.Object.Active && sleeper.CurrentStateInfo.IsName("Alive"));
        if (sleeper.Object.Active) sleeper.stateMachine.TransitionTo(StateNames.NormalMovement);
    }

    void RemoveCreatures()
    {
        refilling.Stop();
        foreach (var creature in inside)
            if (creature != null && creature.Object.Active) PrefabPool.Release(creature.Object);
        inside.Clear();
    }
}
