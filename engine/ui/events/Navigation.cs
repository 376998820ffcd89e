namespace Brondelix.Engine;

/// Finds the next control in a direction, judging by where the controls are on screen.
internal static class Navigation
{
    const float AsideCost = 3;              // a unit to the side counts as this many straight on
    const float OffCentreCost = 0.05f;      // decides between controls that all lie straight on

    static readonly List<Selectable> all = new();

    public static void Add(Selectable control) => all.Add(control);
    public static void Remove(Selectable control) => all.Remove(control);

    public static Vector2 VectorOf(MoveDirection way) => way switch
    {
        MoveDirection.Left => -Vector2.UnitX,
        MoveDirection.Right => Vector2.UnitX,
        MoveDirection.Down => -Vector2.UnitY,
        _ => Vector2.UnitY,
    };

    /// The control where a lost selection starts again.
    public static Selectable? FirstReachable() => all.Find(static control => control.CanBeReached);

    public static Selectable? Nearest(Selectable from, MoveDirection way)
    {
        var root = from.Transform.Root;
        var own = from.Box.AreaIn(root);
        var list = way is MoveDirection.Up or MoveDirection.Down ? from.GetAbove<ScrollView>() : null;
        Selectable? nearest = null;
        float least = float.MaxValue;
        foreach (var control in all)
        {
            if (control == from || control.Transform.Root != root || !control.CanBeReached) continue;
            bool leavesList = list != null && !control.Transform.IsWithin(list.Transform);      // pressing up or down at the end of a list mustn't lead to a control beside the list
            float cost = Cost(own, control.Box.AreaIn(root), VectorOf(way), onlyStraight: leavesList);
            if (cost < least) (nearest, least) = (control, cost);
        }
        return nearest;
    }

    static float Cost(Rect from, Rect to, Vector2 step, bool onlyStraight)
    {
        Vector2 along = Vector2.Abs(step), across = Vector2.One - along;
        Vector2 between = to.Center - from.Center, gap = Vector2.Abs(between) - (from.Size + to.Size) / 2;
        float ahead = Vector2.Dot(between, step), gapAhead = Vector2.Dot(gap, along), aside = MathF.Max(0, Vector2.Dot(gap, across));
        bool liesBeside = gapAhead < -Vector2.Dot(Vector2.Min(from.Size, to.Size), along) / 2;
        if (ahead <= 0 || liesBeside || aside > (onlyStraight ? 0 : ahead)) return float.MaxValue;
        return gapAhead + AsideCost * aside + OffCentreCost * MathF.Abs(Vector2.Dot(between, across));
    }
}
