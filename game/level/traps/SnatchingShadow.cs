/// A shadow shaped like tongs that creeps up to the leading hero, or ahead of a running one, and lies still.
/// A moment later, real tongs snap there and stick in the planks. Hitting them then shakes something loose.
/// This condition turns on for good once the tongs have caught a hero.
public class SnatchingShadow : SwitchCondition
{
    const float CatchDistance = 2;                      // units: a shadow this close to its goal has arrived
    const float StartDistance = 26;                     // units behind the hero where it appears
    const float RunSpeed = 15, OvertakeSpeed = 75;      // units a second: least speed of a running hero; speed of the shadow when it gets ahead of him
    const float GiveUpTime = 4;                         // seconds of creeping after which it strikes wherever it is
    const float SearchHeight = 10, SearchDepth = 60;    // units above and below a hero's feet within which it looks for a floor

    public float reach = 50;                                    // units to either side of this object within which the shadow hunts heroes
    public float speed = 20;                                    // units a second; 0: it waits in one place
    public float stayTime = 1.2f, warningTime = 0.8f;           // seconds that it lies still, and seconds that it then grows dark
    public float snapTime = 2;                                  // seconds until the tongs disappear
    public float restTime = 6;                                  // seconds until the shadow returns
    [Needed] public SceneObject paleShadow, darkShadow, tongs;  // shown one after another
    public SceneObject[] loot = [];                             // things that come loose, one with each blow
    public SceneObject[] prey = [], preyCopies = [];            // things that the tongs can carry off, and their copies, which then appear elsewhere
    [AudioEvent] public string creepSound, snapSound;

    int lootDropped;
    float x;

    public override void OnEnabled() => Run(Haunt());

    public override void OnDisabled()
    {
        StopRoutines();
        paleShadow.Active = darkShadow.Active = tongs.Active = false;
    }

    IEnumerator<Wait> Haunt()
    {
        paleShadow.Active = darkShadow.Active = tongs.Active = false;
        Func<bool> isFollowed = () => FindLeader() != null;
        while (true)
        {
            yield return Wait.Until(isFollowed);
            if (speed > 0)
            {
                x = ClampToReach(FindLeader().Transform.Position.X - StartDistance);
                paleShadow.Active = true;
                for (float since = 0; since < GiveUpTime && !TryCatchUp(); since += Clock.Delta) yield return Wait.NextFrame;
            }
            else x = Transform.Position.X;
            Show(paleShadow, creepSound);
            yield return Wait.Seconds(stayTime);
            paleShadow.Active = false;
            Show(darkShadow, "");
            yield return Wait.Seconds(warningTime);
            darkShadow.Active = false;
            Show(tongs, snapSound);
            CarryOffPrey();
            yield return Wait.Seconds(snapTime);
            tongs.Active = false;
            yield return Wait.Seconds(restTime);
        }
    }

    // Moves the shadow. Returns true once it has reached its goal.
    bool TryCatchUp()
    {
        if (!FindLeader().Is(out var hero)) return true;
        float pace = hero.RigidB2D.Velocity.X;
        bool runs = MathF.Abs(pace) > RunSpeed;
        float goal = ClampToReach(hero.Transform.Position.X + (runs ? pace * (stayTime + warningTime) : 0));
        x = Approach(x, goal, (runs ? OvertakeSpeed : speed) * Clock.Delta);
        LayOnFloor(paleShadow);
        return MathF.Abs(goal - x) < CatchDistance;
    }

    float ClampToReach(float at) => Math.Clamp(at, Transform.Position.X - reach, Transform.Position.X + reach);

    void Show(SceneObject thing, string sound)
    {
        LayOnFloor(thing);
        thing.Active = true;
        Audio.Fire(sound, thing);
    }

    // Puts something on the floor. Shadows are tilted like the floor, but the tongs stay upright.
    void LayOnFloor(SceneObject thing)
    {
        float top = (FindLeader().Is(out var hero) ? hero.Transform.Position.Y : thing.Transform.Position.Y) + SearchHeight;
        if (!Physics.RayCast(new(x, top), -Vector2.UnitY, SearchHeight + SearchDepth, LayerMask.Of(Layers.Ground), out var floor, triggers: false)) return;
        thing.Transform.Position = floor.Point.WithZ(thing.Transform.Position.Z);
        if (thing != tongs) thing.Transform.Angle = Angles.OfDirection(floor.Normal) - 90;
    }

    void CarryOffPrey()
    {
        const float within = 6;                     // units
        for (int i = 0; i < prey.Length; i++)
        {
            if (prey[i] == null || !prey[i].Active || MathF.Abs(prey[i].Transform.Position.X - x) > within) continue;
            prey[i].Active = false;
            if (i < preyCopies.Length) preyCopies[i].Active = true;
        }
    }

    /// Shakes something loose after a blow against the stuck tongs.
    public void DropLoot(Vector2 at)
    {
        if (lootDropped == loot.Length) return;
        var thing = loot[lootDropped++];
        thing.Transform.Position = at.WithZ(thing.Transform.Position.Z);
        thing.Active = true;
    }

    public void ReportCatch() => OnConditionChanged(true, false);

    // The hero farthest to the right.
    Custom2DController FindLeader()
    {
        Custom2DController leader = null;
        foreach (var hero in PlayerNetSpawner.SpawnedPlayers)
            if (hero != null && !hero.IsDead && MathF.Abs(hero.Transform.Position.X - Transform.Position.X) < reach && (leader == null || hero.Transform.Position.X > leader.Transform.Position.X)) leader = hero;
        return leader;
    }
}
