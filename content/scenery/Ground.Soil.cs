using System.Text;

namespace Brondelix.Content;

// The lighter soil near the surface. It follows walkable faces and walls, and is round at the corners.
public sealed partial class Ground
{
    // Where a wall meets an underside above it, the soil thins out.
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

            float length = Length(face), room = isRoundBefore && isRoundAfter && !IsWalkable(face) ? length / 2 : MathF.Min(CornerSize, length / 2);
            float first = isRoundBefore ? room : 0, last = isRoundAfter ? room : 0;
            if (thinsBefore) path.Append('M').AppendJoin('L', ThinningLine(before, atFirst: false).Reverse().Select(Text));
            path.Append(isRoundBefore ? $"Q{Text(face.First)} " : "M")
                .AppendJoin('L', (IsWalkable(face) ? Along(face, first, last) : Shortened(face.Points, first, last)).Select(Text));
            if (thinsAfter) path.Append($"Q{Text(face.Last)} ").AppendJoin('L', ThinningLine(after, atFirst: true).Select(Text));
            if (!ends) continue;
            yield return path.ToString();
            path.Clear();
        }

        bool HasSoil(Face face) => face.Facing == Facing.Sideways || IsWalkable(face);
        static bool ThinsOut(Face before, Face after) => (before.Facing == Facing.Down || after.Facing == Facing.Down) && !IsOuterCorner(before, after);
    }

    // Returns a line that begins on an underside and slants out of the ground. Soil is drawn along this line,
    // but only inside the ground, so the soil grows thinner towards the line's end.
    static IEnumerable<(float x, float y)> ThinningLine(Face underside, bool atFirst)
    {
        const float thick = 170;
        var (corner, end) = atFirst ? (underside.First, underside.Last) : (underside.Last, underside.First);
        yield return (Blend(corner.x, end.x, 0.2f), Blend(corner.y, end.y, 0.2f));
        yield return (Blend(corner.x, end.x, 0.8f), Blend(corner.y, end.y, 0.8f) + thick);
    }

    static float Length(Face face) => face.Facing == Facing.Sideways
        ? face.Points.Zip(face.Points.Skip(1), Distance).Sum()
        : MathF.Abs(face.Last.x - face.First.x);

    static float Distance((float x, float y) a, (float x, float y) b) => Vector2.Distance(new(a.x, a.y), new(b.x, b.y));

    // Cuts `first` pixels off the line's beginning and `last` pixels off its end.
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
}
