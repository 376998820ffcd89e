/// A shadow like tongs. It creeps after whoever leads, and lies still under him; a runner it overtakes, to lie in his way. A moment later the tongs come down on it. They bite the planks and stick there,
/// and who strikes them then shakes something loose. It holds for good once they have caught a hero.
public class SnatchingShadow : SwitchCondition
{
    const float Close = 2;                          // units from whom it has reached
    const float Behind = 26;                        // units behind him it begins
    const float Runs = 15, Overtakes = 75;          // units a second
    const float Gives = 4;                          // seconds: it gives up, and tries it where it is
    const float Over = 10, Deep = 60;               // units over a hero's feet, and below, in which it looks for a floor

    public float reach = 50;                        // units of ground to either side
    public float speed = 20;                        // units a second; 0: it lies in wait where it is
    public float stays = 1.2f, warns = 0.8f;        // seconds: still, and then darker
    public float snap = 2;                          // seconds until the tongs are away again
    public float rest = 6;                          // seconds
    [Needed] public SceneObject pale, dark, tongs;  // shown by turns
    public SceneObject[] loot = [];                 // comes loose, one thing a blow
    public SceneObject[] prey = [], taken = [];     // what they carry off when they find it there, and what is then seen elsewhere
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

    // True as soon as it has him.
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

    // On the floor, and along its slope.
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

    /// The tongs have been struck while they stuck.
    public void Shake(Vector2 at)
    {
        if (lost == loot.Length) return;
        var thing = loot[lost++];
        thing.Transform.Position = at.At(thing.Transform.Position.Z);
        thing.Active = true;
    }

    public void Caught() => OnConditionChanged(true, false);

    // Who is farthest to the right.
    Custom2DController Leader()
    {
        Custom2DController leader = null;
        foreach (var hero in PlayerNetSpawner.SpawnedPlayers)
            if (hero != null && !hero.IsDead && MathF.Abs(hero.Transform.Position.X - Transform.Position.X) < reach && (leader == null || hero.Transform.Position.X > leader.Transform.Position.X)) leader = hero;
        return leader;
    }
}
