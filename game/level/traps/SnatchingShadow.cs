/// A shadow shaped like tongs that creeps up to the leading hero, or ahead of a running one, and lies still.
/// A moment later, real tongs snap there and stick in the planks. Hitting them then shakes something loose.
/// Turns on for good once the tongs have caught a hero.
public class SnatchingShadow : SwitchCondition
{
    const float Close = 2;                          // units from its goal that count as there
    const float Behind = 26;                        // units behind the hero where it appears
    const float Runs = 15, Overtakes = 75;          // units a second: from which a hero counts as running; of the shadow when it overtakes
    const float Gives = 4;                          // seconds of creeping after which it strikes wherever it is
    const float Over = 10, Deep = 60;               // units above and below a hero's feet within which it looks for a floor

    public float reach = 50;                        // units of ground to either side
    public float speed = 20;                        // units a second; 0: it waits in one place
    public float stays = 1.2f, warns = 0.8f;        // seconds that it lies still, and seconds that it then grows dark
    public float snap = 2;                          // seconds until the tongs disappear
    public float rest = 6;                          // seconds until the shadow returns
    [Needed] public SceneObject pale, dark, tongs;  // shown one after another
    public SceneObject[] loot = [];                 // things that come loose, one with each blow
    public SceneObject[] prey = [], taken = [];     // things that the tongs can carry off, and their copies, which then appear elsewhere
    [AudioEvent] public string creepSound, snapSound;

    int lost;
    float x;

    public override void OnEnabled() => Run(Haunt());

    public override void OnDisabled()
    {
        StopRoutines();
        pale.Active = dark.Active = tongs.Active = false;
    }

    IEnumerator<Wait> Haunt()
    {
        pale.Active = dark.Active = tongs.Active = false;
        Func<bool> isFollowed = () => Leader() != null;
        while (true)
        {
            yield return Wait.Until(isFollowed);
            if (speed > 0)
            {
                x = Kept(Leader().Transform.Position.X - Behind);
                pale.Active = true;
                for (float since = 0; since < Gives && !Creep(); since += Clock.Delta) yield return Wait.NextFrame;
            }
            else x = Transform.Position.X;
            Show(pale, creepSound);
            yield return Wait.Seconds(stays);
            pale.Active = false;
            Show(dark, "");
            yield return Wait.Seconds(warns);
            dark.Active = false;
            Show(tongs, snapSound);
            CarryOff();
            yield return Wait.Seconds(snap);
            tongs.Active = false;
            yield return Wait.Seconds(rest);
        }
    }

    // Moves the shadow. Returns true once it has reached its goal.
    bool Creep()
    {
        if (!Leader().Is(out var hero)) return true;
        float pace = hero.RigidB2D.Velocity.X;
        bool runs = MathF.Abs(pace) > Runs;
        float goal = Kept(hero.Transform.Position.X + (runs ? pace * (stays + warns) : 0));
        x = Approach(x, goal, (runs ? Overtakes : speed) * Clock.Delta);
        LieDown(pale);
        return MathF.Abs(goal - x) < Close;
    }

    float Kept(float at) => Math.Clamp(at, Transform.Position.X - reach, Transform.Position.X + reach);

    void Show(SceneObject thing, string sound)
    {
        LieDown(thing);
        thing.Active = true;
        Audio.Fire(sound, thing);
    }

    // Lays something on the floor, parallel to its slope.
    void LieDown(SceneObject thing)
    {
        float top = (Leader().Is(out var hero) ? hero.Transform.Position.Y : thing.Transform.Position.Y) + Over;
        if (!Physics.RayCast(new(x, top), -Vector2.UnitY, Over + Deep, LayerMask.Of(Layers.Ground), out var floor, triggers: false)) return;
        thing.Transform.Position = floor.Point.At(thing.Transform.Position.Z);
        if (thing != tongs) thing.Transform.Angle = Angles.OfDirection(floor.Normal) - 90;
    }

    void CarryOff()
    {
        const float within = 6;                     // units
        for (int i = 0; i < prey.Length; i++)
        {
            if (prey[i] == null || !prey[i].Active || MathF.Abs(prey[i].Transform.Position.X - x) > within) continue;
            prey[i].Active = false;
            if (i < taken.Length) taken[i].Active = true;
        }
    }

    /// Shakes something loose after a blow against the stuck tongs.
    public void Shake(Vector2 at)
    {
        if (lost == loot.Length) return;
        var thing = loot[lost++];
        thing.Transform.Position = at.At(thing.Transform.Position.Z);
        thing.Active = true;
    }

    public void Caught() => OnConditionChanged(true, false);

    // The hero farthest to the right.
    Custom2DController Leader()
    {
        Custom2DController leader = null;
        foreach (var hero in PlayerNetSpawner.SpawnedPlayers)
            if (hero != null && !hero.IsDead && MathF.Abs(hero.Transform.Position.X - Transform.Position.X) < reach && (leader == null || hero.Transform.Position.X > leader.Transform.Position.X)) leader = hero;
        return leader;
    }
}
