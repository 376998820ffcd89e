namespace Brondelix.Content;

/// An upright slice of an outline: straight at the left and the right, slanted below and above.
readonly record struct Trapezoid(Vector2 LowLeft, Vector2 LowRight, Vector2 HighRight, Vector2 HighLeft)
{
    /// Slices the outline at each of its corners, from left to right.
    public static List<Trapezoid> Slice(Vector2[] outline)
    {
        var edges = outline.Select((corner, i) => (from: corner, to: outline[(i + 1) % outline.Length]))
            .Select(edge => edge.from.X <= edge.to.X ? edge : (from: edge.to, to: edge.from)).ToArray();
        var places = outline.Select(corner => corner.X).Distinct().Order().ToArray();
        var slabs = new List<Trapezoid>();
        foreach (var (left, right) in places.Zip(places.Skip(1)))
        {
            // From the bottom up, each pair of edges is the lower and the upper side of a slice.
            var crossing = edges.Where(edge => edge.from.X <= left && edge.to.X >= right)
                .Select(edge => (left: PointAt(edge, left), right: PointAt(edge, right)))
                .OrderBy(edge => edge.left.Y + edge.right.Y);
            foreach (var pair in crossing.Chunk(2)) slabs.Add(new(pair[0].left, pair[0].right, pair[1].right, pair[1].left));
        }
        return slabs;
    }

    static Vector2 PointAt((Vector2 from, Vector2 to) edge, float x) => new(x, Blend(edge.from.Y, edge.to.Y, (x - edge.from.X) / (edge.to.X - edge.from.X)));
}
