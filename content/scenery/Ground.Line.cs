namespace Brondelix.Content;

// Ground from one line of points: its steepness says which parts are floors, walls and undersides.
public sealed partial class Ground
{
    const float MaxSlope = 1.2f;                // 50 degrees: beyond that a floor is a wall
    // pixels before and after a corner over which the ground bends: at least `MinBendLength`, but more at sharp corners, or the turf would crease
    const float MinBendLength = 100, MaxBendLength = 190;
    const float BendStep = 2;                   // degrees; larger steps would show in the turf

    Ground(IEnumerable<Face> faces) => (this.faces, IsStraight) = ([.. faces], true);

    /// An open line that runs to the right is land, with the earth below it. One that runs to the left is a ceiling, with the earth above it.
    /// A line that ends where it began is an island, whichever way round it runs.
    public static Ground Of((float x, float y)[] line, bool bothWaysUp = false)
    {
        bool isIsland = line[0] == line[^1];
        var corners = isIsland ? Clockwise(line[..^1]) : WithCliffs(line);
        var facings = corners.Select((corner, i) => FacingOf(corner, corners[(i + 1) % corners.Length])).ToArray();
        if (!isIsland) facings[^1] = Facing.Unseen;

        // Begin with a floor, or with the walls just before it.
        int count = corners.Length, first = Enumerable.Range(0, count)
            .First(i => facings[i] == Facing.Up && facings[(i + count - 1) % count] != Facing.Up || !facings.Contains(Facing.Up));
        while (facings[(first + count - 1) % count] == Facing.Sideways) first = (first + count - 1) % count;

        var faces = new List<Face>();
        for (int i = first; i < first + count;)
        {
            var points = new List<(float x, float y)> { corners[i % count] };
            var facing = facings[i % count];
            for (; i < first + count && facings[i % count] == facing; i++)
            {
                bool goesOn = i + 1 < first + count && facings[(i + 1) % count] == facing;
                points.AddRange(goesOn ? RoundedCorner(corners[i % count], corners[(i + 1) % count], corners[(i + 2) % count]) : [corners[(i + 1) % count]]);
            }
            faces.Add(new(facing, [.. points]));
        }
        return new(faces) { HasWalkableUndersides = bothWaysUp };
    }

    static (float x, float y)[] Clockwise((float x, float y)[] line)
    {
        float area = 0;
        for (int i = 0; i < line.Length; i++) area += line[i].x * line[(i + 1) % line.Length].y - line[i].y * line[(i + 1) % line.Length].x;
        return area > 0 ? line : [.. line.Reverse()];
    }

    // The earth of land continues below the screen, that of a ceiling above it.
    static (float x, float y)[] WithCliffs((float x, float y)[] line)
    {
        float end = line[^1].x > line[0].x ? BottomY : line.Min(point => point.y) - BottomY;
        return [(line[0].x, end), .. line, (line[^1].x, end)];
    }

    static Facing FacingOf((float x, float y) from, (float x, float y) to) =>
        MathF.Abs(to.y - from.y) > MaxSlope * MathF.Abs(to.x - from.x) ? Facing.Sideways : to.x > from.x ? Facing.Up : Facing.Down;

    // The arc that rounds a corner between two parts of one face.
    static IEnumerable<(float x, float y)> RoundedCorner((float x, float y) before, (float x, float y) corner, (float x, float y) after)
    {
        Vector2 at = new(corner.x, corner.y), way = at - new Vector2(before.x, before.y), next = new Vector2(after.x, after.y) - at;
        float turn = MathF.Acos(Math.Clamp(Vector2.Dot(Unit(way), Unit(next)), -1, 1));
        if (turn < 0.01f) return [corner];

        float wanted = MathF.Max(MinBendLength, MaxBendLength * MathF.Tan(turn / 2)), room = MathF.Min(wanted, 0.45f * MathF.Min(way.Length(), next.Length()));
        float radius = room / MathF.Tan(turn / 2);
        Vector2 start = at - room * Unit(way), inward = Unit(Unit(next) - MathF.Cos(turn) * Unit(way));
        int steps = 1 + (int)(turn / Angles.ToRadians / BendStep);
        return Enumerable.Range(0, steps + 1).Select(i =>
        {
            var (sin, cos) = MathF.SinCos(turn * i / steps);
            var point = start + radius * (sin * Unit(way) + (1 - cos) * inward);
            return (point.X, point.Y);
        });
    }
}
