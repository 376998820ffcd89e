/// Supper on the ceiling. Heroes fall up and are belted to chairs, and the soup pot opens. Then gravity is reversed again, but only the soup falls.
/// At the end the belts open, a little earlier for heroes who press jump.
public class CeilingSupper : Activable
{
    public TopsyTurvy topsyTurvy;
    public Transform[] chairs = [];                 // where the heroes' feet go
    public SceneObject[] belts = [];
    public Activable lid, soup;
    public ToggleActivable isOver;

    const float SittingTime = 0.5f, LidDelay = 1.2f, SoupTime = 2.4f; // seconds until the heroes sit; seconds from then until the lid opens; seconds from the soup's fall until the belts open
    const float LongestWait = 4;                                      // seconds that everybody may take to reach the ceiling

    readonly List<(Custom2DController Hero, Vector2 From)> guests = new();
    float seatedShare;                              // share of the way to the chairs that is done
    bool isBelted, mayLeave;

    public override void Activate() => Run(Serve());

    IEnumerator<Wait> Serve()
    {
        while (topsyTurvy.cooldownToggle.activated) yield return Wait.NextFrame;
        if (!topsyTurvy.upsideDownToggle.activated)
        {
            topsyTurvy.Activate();
            while (!topsyTurvy.upsideDownToggle.activated) yield return Wait.NextFrame;
        }
        for (float waited = 0; waited < LongestWait && !PlayerNetSpawner.SpawnedPlayers.TrueForAll(static hero => hero == null || hero.IsGrounded); waited += Clock.Delta) yield return Wait.NextFrame;
        TakeSeats();
        yield return Wait.Seconds(SittingTime + LidDelay);
        lid.Activate();
        while (topsyTurvy.cooldownToggle.activated) yield return Wait.NextFrame;
        topsyTurvy.Activate();
        while (topsyTurvy.upsideDownToggle.activated) yield return Wait.NextFrame;
        soup.Activate();
        mayLeave = true;
        yield return Wait.Seconds(SoupTime);
        Unbuckle();
        isOver.Activate();
    }

    void TakeSeats()
    {
        guests.Clear();
        foreach (var hero in PlayerNetSpawner.SpawnedPlayers)
            if (hero != null && !hero.IsDead && guests.Count < chairs.Length) guests.Add((hero, hero.GetRigidPosition()));
        for (int i = 0; i < guests.Count; i++)
        {
            guests[i].Hero.stateMachine.TransitionTo(StateNames.Puppet);
            belts[i].Active = true;
        }
        (seatedShare, isBelted, mayLeave) = (0, true, false);
    }

    // Keeps the heroes in their chairs, even while up and down are swapped.
    public override void OnLateFrame()
    {
        if (!isBelted) return;
        seatedShare = float.Min(seatedShare + Clock.Delta / SittingTime, 1);
        for (int i = 0; i < guests.Count; i++)
        {
            var hero = guests[i].Hero;
            if (hero == null || hero.IsDead || !belts[i].Active) continue;
            if (mayLeave && !PauseManager.IsTimePaused && hero.PlayerInput is { } player && player.Pressed(ActionId.Jump))
            {
                ReleaseGuest(i);
                continue;
            }
            hero.RigidB2D.Velocity = Vector2.Zero;
            hero.SetPosition(Blend(guests[i].From, chairs[i].Position.Flat(), seatedShare).WithZ(hero.GetPosition().Z));
            hero.SetRotation(180);
        }
    }

    void Unbuckle()
    {
        isBelted = false;
        for (int i = 0; i < guests.Count; i++) ReleaseGuest(i);
    }

    void ReleaseGuest(int seat)
    {
        if (!belts[seat].Active) return;
        belts[seat].Active = false;
        if (guests[seat].Hero.Is(out var hero) && !hero.IsDead) hero.stateMachine.TransitionTo(StateNames.NormalMovement);
    }

    public override void OnDisabled()
    {
        if (isBelted) Unbuckle();
    }
}
