/// The space between a shut door and what opens it, too wide for one screen: the camera follows heroes who move about there, not those who wait.
public class RiddleZone : Behaviour
{
    public Vector2 size;                            // width and height in units, around its place

    static readonly List<RiddleZone> unsolved = new();

    public override void OnEnabled() => unsolved.Add(this);
    public override void OnDisabled() => unsolved.Remove(this);

    /// Returns the zone at this place, or null.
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
