/// Sends out a tame beast for each hero on foot nearby. Beasts that nobody took go back in once all heroes on foot have left.
public class Kennel : Behaviour, IPreloads
{
    const float Pause = 0.6f;                               // seconds between two beasts that come out
    const float BeastSpacing = 7;                           // units between two beasts that wait
    const float BeastSize = 4;                              // units: room that a beast needs
    const float StoreyHeight = 40;                          // units: heroes farther up or down don't count
    const float ReturnRangeFactor = 3;                      // times its reach: once all heroes on foot are farther away, the beasts go back in

    static readonly Collider[] found = new Collider[1];

    public BundleReference beast = new();
    public float reach = 24;                                // units to either side
    public float firstOffset = 6;                           // units to the first waiting beast; the others wait beyond it
    public int maxBeasts = 4;
    public float mountedLifeRatio = 1;                      // share of its life that a beast has when a hero mounts it
    [FxName] public string exitFx = "";

    readonly List<AI2DController> waiting = new();
    float nextCheckAt;

    public IEnumerator<Wait> Preload() => ScriptActions.ScriptBundles.Preload([beast]);

    public override void OnWake() => EventManager.AddListener(CustomMessage.StartOfControlNPC, OnRide);
    public override void OnDestroyed() => EventManager.RemoveListener(CustomMessage.StartOfControlNPC, OnRide);

    void OnRide(object ridden)
    {
        if (mountedLifeRatio < 1 && ridden is SceneObject beast && waiting.Exists(each => each != null && each.Object == beast)) Run(WeakenOnceMounted(beast.Get<ControllableEnemy>()));
    }

    IEnumerator<Wait> WeakenOnceMounted(ControllableEnemy beast)
    {
        while (beast != null && beast.Object.ActiveInHierarchy) yield return Wait.NextFrame;        // until the body that the hero steers has taken the beast's place
        if (beast == null || !beast.controlledGameObject.Is(out var twin) || !twin.ActiveInHierarchy) yield break;
        twin.Get<ControlledStateMachine>().SetLifeRatio(mountedLifeRatio);
    }

    public override void OnFrame()
    {
        if (Clock.Now < nextCheckAt) return;
        nextCheckAt = Clock.Now + Pause;
        waiting.RemoveAll(static each => each == null || !each.Object.Active || !each.CanBeCurrentlyControlledByPlayer && each.IsDead);
        int onFoot = CountHeroesOnFoot(reach);
        if (Math.Min(onFoot, maxBeasts) > waiting.Count + CountParkedBeasts()) BringBeastOut();
        else if (waiting.Count > 0 && onFoot == 0 && CountHeroesOnFoot(reach * ReturnRangeFactor) == 0) TakeBeastsBack();
    }

    int CountHeroesOnFoot(float within)
    {
        int count = 0;
        foreach (var hero in PlayerNetSpawner.SpawnedPlayers)
            if (hero != null && hero is PlayerControllerCustom { Invisible: false, IsDead: false } && IsNear(hero, within)) count++;
        return count;
    }

    // Counts the beasts that heroes have left here.
    int CountParkedBeasts()
    {
        int count = 0;
        foreach (var beast in PlayerNetSpawner.EmptyControlledControllers)
            if (beast != null && beast.Object.ActiveInHierarchy && IsNear(beast, reach)) count++;
        return count;
    }

    bool IsNear(Custom2DController who, float within) => MathF.Abs(who.GetPosition().X - Transform.Position.X) < within && MathF.Abs(who.GetPosition().Y - Transform.Position.Y) < StoreyHeight;

    void BringBeastOut()
    {
        var at = PlaceInRow(waiting.Count).WithZ(Transform.Position.Z);
        var came = EnemiesManager.SpawnEnemy(beast.Prefab, at).Get<AI2DController>();
        waiting.Add(came);
        FxSpawner.SpawnFx(exitFx, at, Quaternion.Identity, null);
        Run(LieDownForRider(came));
    }

    // Where the ground rises, the beasts stand on it. One that would come out inside a wall or a gate waits in front of it.
    Vector2 PlaceInRow(int index)
    {
        float side = Sign(firstOffset), distance = MathF.Abs(firstOffset) + BeastSpacing * index;
        while (true)
        {
            var place = Footing.MoveOutOfGround(Transform.Position.Flat() + new Vector2(side * distance, 1));
            if ((distance -= BeastSize) < 0 || Physics.OverlapCircle(place + new Vector2(0, BeastSize), BeastSize / 2, LayerMask.Of(Layers.Ground), found, triggers: false) == 0) return place;
        }
    }

    /// Makes the beast lie down as if beaten, so that a hero can mount it.
    public static IEnumerator<Wait> LieDownForRider(AI2DController beast)
    {
        while (beast.Object.Active && !beast.IsIn(StateNames.NormalMoveState)) yield return Wait.NextFrame;
        if (beast.Object.Active) beast.HealthManager.SetLifeTo(0);
    }

    void TakeBeastsBack()
    {
        foreach (var beast in waiting) PrefabPool.Release(beast.Object);
        waiting.Clear();
    }
}
