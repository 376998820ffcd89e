/// A rope across the path. It stops foes, even ridden ones, and lets heroes on foot and their shots pass.
/// Its trigger must reach farther than its wall, to recognise heroes before they bump into it.
public class StopsBeasts : Behaviour
{
    static readonly List<StopsBeasts> activeRopes = new();

    public Collider wall;
    public bool letsRidersPass;                             // only wild foes are stopped

    public static bool IsAnyActive => activeRopes.Count > 0;

    /// Whether a rope lies between a foe at `x` and a hero at `otherX`.
    public static bool StandsBetween(float x, float otherX)
    {
        foreach (var rope in activeRopes)
            if (rope.Transform.Position.X is var at && at > MathF.Min(x, otherX) && at < MathF.Max(x, otherX)) return true;
        return false;
    }

    public static bool IsRope(Collider wall) => RopeOf(wall) != null;

    /// Whether this wall is a rope that lets `who` pass.
    public static bool LetsPass(Custom2DController who, Collider wall) => RopeOf(wall).Is(out var rope) && rope.LetsPass(who);

    static StopsBeasts RopeOf(Collider wall)
    {
        foreach (var rope in activeRopes)
            if (ReferenceEquals(rope.wall, wall)) return rope;
        return null;
    }

    bool LetsPass(Custom2DController who) => who is PlayerControllerCustom || letsRidersPass && who != null && who.isControlled;

    public override void OnEnabled() => activeRopes.Add(this);
    public override void OnDisabled() => activeRopes.Remove(this);

    public override void OnTriggerEnter(Contact contact)
    {
        var who = contact.Other.GetAbove<Custom2DController>();
        if (LetsPass(who)) Physics.Ignore(contact.Other, wall);
    }
}
