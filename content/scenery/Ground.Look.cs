using System.Text;

namespace Brondelix.Content;

// What a ground is drawn with: a face's way to the air says which band it gets, and the turn between two faces which piece joins them.
public sealed partial class Ground
{
    const float CornerReach = 95;               // pixels that the piece at a lower corner takes of an underside

    static string Path(IEnumerable<(float x, float y)> points) => "M" + string.Join('L', points.Select(Text));

    /// Everything below the surface.
    public void Dig(Plane earth, Plane loam)
    {
        var whole = earth.Area(Outline.Distinct());
        earth.Fill("ground/fill", whole);

        var inside = loam.Growth == earth.Growth ? whole : loam.Area(Outline.Distinct());
        foreach (var path in SoilLines()) loam.Band("ground/soil", path, inside: inside, step: Step);
        foreach (var wall in Walls) loam.Band("ground/side", Path(wall.Points), step: StepOf(wall));
        if (BothWaysUp) return;
        foreach (var underside in faces.Where(face => face.Facing == Facing.Down)) loam.Band("ground/under", Path(underside.Points.Reverse()), step: StepOf(underside));
        foreach (var (before, after) in Corners())
            if ((before.Facing, after.Facing) is (Facing.Aside, Facing.Down) or (Facing.Down, Facing.Aside) && IsOuter(before, after))
            {
                bool isLeft = before.Facing == Facing.Down;
                var (underside, wall) = isLeft ? (before, after) : (after, before);
                float size = 0.5f * MathF.Min(1, Length(underside) / (2 * CornerReach));
                loam.Join("ground/corner-outer", after.First.x, after.First.y, WayOf(underside, !isLeft), WayOf(wall, isLeft), size, isLeft);
            }
    }

    IEnumerable<Face> Walls => faces.Where(face => face.Facing == Facing.Aside);

    // The way in which a face begins or ends: a wall's upward, any other's to the right.
    Vector2 WayOf(Face face, bool atFirst)
    {
        if (face.Facing == Facing.Up && !Straight) return Vector2.UnitX;
        var (a, b) = atFirst ? (face.Points[0], face.Points[1]) : (face.Points[^2], face.Points[^1]);
        var way = Unit(new Vector2(b.x - a.x, a.y - b.y));
        return (face.Facing == Facing.Aside ? way.Y : way.X) < 0 ? -way : way;
    }

    // Nothing bends between two points.
    static float StepOf(Face face) => face.Points.Length == 2 ? Bottom : Step / 2;

    // Soil shows under all that is trodden and along its walls, round at the corners. Where a wall meets an underside above it, it thins out.
    IEnumerable<string> SoilLines()
    {
        var path = new StringBuilder();
        for (int i = 0; i < faces.Count; i++)
        {
            var (face, before, after) = (faces[i], faces[(i + faces.Count - 1) % faces.Count], faces[(i + 1) % faces.Count]);
            if (!HasSoil(face)) continue;
            bool begins = i == 0 || !HasSoil(before), ends = i + 1 == faces.Count || !HasSoil(after);
            bool thinsBefore = begins && ThinsOut(before, face), thinsAfter = ends && ThinsOut(face, after);
            bool isRoundBefore = !begins || thinsBefore, isRoundAfter = !ends || thinsAfter;

            float length = Length(face), room = isRoundBefore && isRoundAfter && !IsTrodden(face) ? length / 2 : MathF.Min(Round, length / 2);
            float first = isRoundBefore ? room : 0, last = isRoundAfter ? room : 0;
            if (thinsBefore) path.Append('M').AppendJoin('L', Thinning(before, atFirst: false).Reverse().Select(Text));
            path.Append(isRoundBefore ? $"Q{Text(face.First)} " : "M").AppendJoin('L', (IsTrodden(face) ? Along(face, first, last) : Shortened(face.Points, first, last)).Select(Text));
            if (thinsAfter) path.Append($"Q{Text(face.Last)} ").AppendJoin('L', Thinning(after, atFirst: true).Select(Text));
            if (!ends) continue;
            yield return path.ToString();
            path.Clear();
        }

        bool HasSoil(Face face) => face.Facing == Facing.Aside || IsTrodden(face);
        static bool ThinsOut(Face before, Face after) => (before.Facing == Facing.Down || after.Facing == Facing.Down) && !IsOuter(before, after);
    }

    // Along an underside and away from it, until none of the soil reaches up into the earth.
    static IEnumerable<(float x, float y)> Thinning(Face underside, bool atFirst)
    {
        const float thick = 170;
        var (corner, end) = atFirst ? (underside.First, underside.Last) : (underside.Last, underside.First);
        yield return (Blend(corner.x, end.x, 0.2f), Blend(corner.y, end.y, 0.2f));
        yield return (Blend(corner.x, end.x, 0.8f), Blend(corner.y, end.y, 0.8f) + thick);
    }

    static string Text((float x, float y) point) => $"{point.x} {point.y}";

    static float Length(Face face) => face.Facing == Facing.Aside
        ? face.Points.Zip(face.Points.Skip(1), Distance).Sum()
        : MathF.Abs(face.Last.x - face.First.x);

    static float Distance((float x, float y) a, (float x, float y) b) => Vector2.Distance(new(a.x, a.y), new(b.x, b.y));

    // Without so many pixels at both ends.
    static IEnumerable<(float x, float y)> Shortened((float x, float y)[] points, float first, float last)
    {
        float left = points.Zip(points.Skip(1), Distance).Sum() - last, walked = 0;
        for (int i = 0; i + 1 < points.Length; i++)
        {
            float length = Distance(points[i], points[i + 1]);
            if (walked <= first && first < walked + length) yield return At(first);
            if (walked > first && walked < left) yield return points[i];
            if (left > first && walked < left && left <= walked + length) yield return At(left);
            walked += length;

            (float, float) At(float way) =>
                (Blend(points[i].x, points[i + 1].x, (way - walked) / length), Blend(points[i].y, points[i + 1].y, (way - walked) / length));
        }
    }

    /// Turf on top, and the pieces that join it at cliffs and walls.
    public void Plant(Plane plane)
    {
        foreach (var floor in faces.Where(IsTrodden)) plane.Band("ground/top", Path(Along(floor)), step: Step / 2);
        foreach (var (before, after) in Joints())
        {
            bool endsHere = IsTrodden(before), isOuter = IsOuter(before, after);
            if (!isOuter && endsHere && IsTrodden(after)) continue;
            var floor = endsHere ? before : after;
            bool isOver = floor.Facing == Facing.Down, isRight = endsHere != isOver;
            var art = !isOuter ? "ground/corner-inner" : isRight ? "ground/end-right" : "ground/end-left";
            plane.Join(art, after.First.x, after.First.y, WayOf(floor, !endsHere), Vector2.UnitY, flip: !isOuter && !isRight, over: isOver);
        }
    }

    // Where something trodden begins or ends: wall by wall, what lies at its foot before what hangs over it, and the cliffs last.
    IEnumerable<(Face before, Face after)> Joints() => Corners().Where(corner => IsTrodden(corner.before) || IsTrodden(corner.after))
        .Select(corner => (corner, wall: IsTrodden(corner.before) ? corner.after : corner.before))
        .OrderBy(joint => joint.wall.First.y == Bottom || joint.wall.Last.y == Bottom).ThenBy(joint => faces.IndexOf(joint.wall)).ThenBy(joint => IsOuter(joint.corner.before, joint.corner.after))
        .Select(joint => joint.corner);

    /// Blades of grass over the feet of whoever stands here.
    public void Overgrow(Plane plane)
    {
        foreach (var floor in faces.Where(IsTrodden)) plane.Band("ground/blades", Path(Along(floor)), step: Step / 2);
    }

    /// Small plants here and there, always the same ones for a seed. Nothing grows close to an edge.
    public void Scatter(Plane plane, int seed, float apart, params string[] plants) => Scatter(plane, seed, apart, _ => plants);

    /// The same, with the plants that grow at each place.
    public void Scatter(Plane plane, int seed, float apart, Func<float, string[]> plantsAt)
    {
        var chance = new Random(seed);
        foreach (var points in Floors.Select(floor => floor.Points))
            for (float x = points[0].x + 100; x < points[^1].x - 100; x += apart * (0.5f + chance.NextSingle()))
                if (plantsAt(x) is [_, ..] plants)
                    plane.Put(plants[chance.Next(plants.Length)], x, HeightIn(points, x) + 6, 0.3f + 0.15f * chance.NextSingle(), flip: chance.Next(2) == 0);
    }

    /// Nothing is buried by chance around this place.
    public void KeepClear(float x, float y) => taken.Add((x, y));

    /// Things in the earth, one after the other, always the same way for a seed: so many pixels deep and up to half as much again.
    public void Bury(Plane plane, int seed, float apart, float size, params (string art, float deep)[] things)
    {
        const float clear = 190;                // of cliffs and walls, and of places that are taken
        if (things.Length == 0) return;
        (float x, float y)[] outline = [.. Outline];
        var chance = new Random(seed);
        int next = 0;
        foreach (var points in Floors.Select(floor => floor.Points))
            for (float x = points[0].x + clear + apart * 0.3f * chance.NextSingle(); x < points[^1].x - clear; x += apart * (0.7f + 0.6f * chance.NextSingle()))
            {
                var (art, deep) = things[next++ % things.Length];
                var (y, flip) = (HeightIn(points, x) + deep * (1 + 0.5f * chance.NextSingle()), chance.Next(2) == 0);
                if (Holds(outline, x, y) && !taken.Exists(place => MathF.Abs(place.x - x) < 1.3f * clear && MathF.Abs(place.y - y) < clear)) plane.Put(art, x, y, size, flip);
            }
    }

    // There is earth on both sides of what lies there, and under it.
    static bool Holds((float x, float y)[] outline, float x, float y)
    {
        const float aside = 75, below = 70;
        return IsInside(outline, x - aside, y + below) && IsInside(outline, x + aside, y + below);
    }

    static bool IsInside((float x, float y)[] outline, float x, float y)
    {
        bool isInside = false;
        var a = outline[^1];
        foreach (var b in outline)
        {
            if (a.y > y != b.y > y && x < a.x + (b.x - a.x) * (y - a.y) / (b.y - a.y)) isInside = !isInside;
            a = b;
        }
        return isInside;
    }
}
