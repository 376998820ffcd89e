namespace Brondelix.Content;

// Ground from one line of points: its steepness says which parts are floors, walls and undersides.
public sealed partial class Ground
{
    const float Steepest = 1.2f;                // 50 degrees: beyond that a floor is a wall
    const float Bend = 100;                     // pixels before and after a point within which the ground bends
    const float BendStep = 8;                   // degrees

    Ground(IEnumerable<Face> faces) => (this.faces, Straight) = ([.. faces], true);

    /// An open line is land when it runs to the right, the earth below it; to the left it is a ceiling, the earth above.
    /// A line that ends where it began is an island, whichever way round it runs.
    public static Ground Of((float x, float y)[] line, bool bothWaysUp = false)
    {
        bool isIsland = line[0] == line[^1];
        var corners = isIsland ? Clockwise(line[..^1]) : Cliffs(line);
        var facings = corners.Select((corner, i) => FacingOf(corner, corners[(i + 1) % corners.Length])).ToArray();
        if (!isIsland) facings[^1] = Facing.Unseen;

        // Begin at a wall before a floor, or where a floor begins.
        int count = corners.Length, first = Enumerable.Range(0, count).First(i => facings[i] == Facing.Up && facings[(i + count - 1) % count] != Facing.Up || !facings.Contains(Facing.Up));
        while (facings[(first + count - 1) % count] == Facing.Aside) first = (first + count - 1) % count;

        var faces = new List<Face>();
        for (int i = first; i < first + count;)
        {
            var points = new List<(float x, float y)> { corners[i % count] };
            var facing = facings[i % count];
            for (; i < first + count && facings[i % count] == facing; i++)
            {
                bool goesOn = i + 1 < first + count && facings[(i + 1) % count] == facing;
                points.AddRange(goesOn ? Bent(corners[i % count], corners[(i + 1) % count], corners[(i + 2) % count]) : [corners[(i + 1) % count]]);
            }
            faces.Add(new(facing, [.. points]));
        }
        return new(faces) { BothWaysUp = bothWaysUp };
    }

    static (float x, float y)[] Clockwise((float x, float y)[] line)
    {
        float area = 0;
        for (int i = 0; i < line.Length; i++) area += line[i].x * line[(i + 1) % line.Length].y - line[i].y * line[(i + 1) % line.Length].x;
        return area > 0 ? line : [.. line.Reverse()];
    }

    // The earth of land goes on below the picture, that of a ceiling above it.
    static (float x, float y)[] Cliffs((float x, float y)[] line)
    {
        float end = line[^1].x > line[0].x ? Bottom : line.Min(point => point.y) - Bottom;
        return [(line[0].x, end), .. line, (line[^1].x, end)];
    }

    static Facing FacingOf((float x, float y) from, (float x, float y) to) =>
        MathF.Abs(to.y - from.y) > Steepest * MathF.Abs(to.x - from.x) ? Facing.Aside : to.x > from.x ? Facing.Up : Facing.Down;

    // The way round a corner between two parts of one face.
    static IEnumerable<(float x, float y)> Bent((float x, float y) before, (float x, float y) corner, (float x, float y) after)
    {
        Vector2 at = new(corner.x, corner.y), back = new Vector2(before.x, before.y) - at, on = new Vector2(after.x, after.y) - at;
        float room = MathF.Min(Bend, 0.45f * MathF.Min(back.Length(), on.Length()));
        Vector2 from = at + room * Unit(back), to = at + room * Unit(on);
        int steps = 1 + (int)(MathF.Acos(Math.Clamp(-Vector2.Dot(Unit(back), Unit(on)), -1, 1)) / Angles.ToRadians / BendStep);
        for (int i = 0; i <= steps; i++)
        {
            float share = (float)i / steps;
            var point = Vector2.Lerp(Vector2.Lerp(from, at, share), Vector2.Lerp(at, to, share), share);
            yield return (point.X, point.Y);
        }
    }
}
