/// Between a shut door and what opens it, too far from each other for one picture: the picture follows who goes about there, and not who waits.
public class RiddleZone : Behaviour
{
    public Vector2 size;                            // units, around its place

    static readonly List<RiddleZone> unsolved = new();

    public override void OnEnabled() => unsolved.Add(this);
    public override void OnDisabled() => unsolved.Remove(this);

    /// Null where there is none.
    public static RiddleZone At(Vector2 place)
    {
        foreach (var zone in unsolved)
            if (zone.Contains(place)) return zone;
        return null;
    }

    public bool Contains(Vector2 place)
    {
        var way = place - Transform.Position.Flat();
        return 2 * MathF.Abs(way.X) <= size.X && 2 * MathF.Abs(way.Y) <= size.Y;
    }
}
