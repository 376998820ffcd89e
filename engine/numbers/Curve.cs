namespace Brondelix.Engine;

/// A point of a curve. The tangents are slopes: value per unit of time. An infinite one makes a step.
public record struct CurveKey(float Time, float Value, float InTangent = 0, float OutTangent = 0);

/// A value that designers draw over time: easings, forces, fades. Before its first key and after its last one, it doesn't change.
public sealed class Curve
{
    [Stored] List<CurveKey> keys = new();

    public Curve() { }

    /// The keys may come in any order.
    public Curve(params ReadOnlySpan<CurveKey> keys)
    {
        foreach (var key in keys) Add(key);
    }

    public static Curve Constant(float value) => new(new CurveKey(0, value));

    /// A straight line between two points.
    public static Curve Line(float fromTime, float from, float toTime, float to)
    {
        float slope = toTime == fromTime ? 0 : (to - from) / (toTime - fromTime);
        return new(new CurveKey(fromTime, from, slope, slope), new CurveKey(toTime, to, slope, slope));
    }

    /// A smooth curve between two points, flat at both ends.
    public static Curve Ease(float fromTime, float from, float toTime, float to) =>
        new(new CurveKey(fromTime, from), new CurveKey(toTime, to));

    /// A smooth curve through all points.
    public static Curve Through(params ReadOnlySpan<Vector2> points)
    {
        var curve = new Curve();
        foreach (var point in points) curve.Add(new(point.X, point.Y));
        var keys = curve.keys;
        for (int i = 0; i < keys.Count; i++)
        {
            CurveKey before = keys[Math.Max(i - 1, 0)], after = keys[Math.Min(i + 1, keys.Count - 1)];
            float slope = after.Time == before.Time ? 0 : (after.Value - before.Value) / (after.Time - before.Time);
            keys[i] = keys[i] with { InTangent = slope, OutTangent = slope };
        }
        return curve;
    }

    /// Sorted by time.
    public IReadOnlyList<CurveKey> Keys => keys;

    public int Count => keys.Count;

    /// Adds a key, or replaces the one at the same time.
    public void Add(CurveKey key)
    {
        int at = keys.Count;
        while (at > 0 && keys[at - 1].Time > key.Time) at--;
        if (at > 0 && keys[at - 1].Time == key.Time) keys[at - 1] = key;
        else keys.Insert(at, key);
    }

    public void Clear() => keys.Clear();

    public Curve Copy()
    {
        var copy = new Curve();
        copy.keys.AddRange(keys);
        return copy;
    }

    /// The value at a time; 0 for a curve without keys.
    public float At(float time)
    {
        int count = keys.Count;
        if (count == 0) return 0;
        if (!(time > keys[0].Time)) return keys[0].Value;
        if (time >= keys[count - 1].Time) return keys[count - 1].Value;

        int low = 0, high = count - 1;
        while (high - low > 1)
        {
            int middle = (low + high) / 2;
            if (keys[middle].Time <= time) low = middle;
            else high = middle;
        }
        return Between(keys[low], keys[high], time);
    }

    static float Between(in CurveKey a, in CurveKey b, float time)
    {
        if (float.IsInfinity(a.OutTangent) || float.IsInfinity(b.InTangent)) return a.Value;
        float length = b.Time - a.Time, t = (time - a.Time) / length, t2 = t * t, t3 = t2 * t;
        return (2 * t3 - 3 * t2 + 1) * a.Value + (t3 - 2 * t2 + t) * length * a.OutTangent
            + (3 * t2 - 2 * t3) * b.Value + (t3 - t2) * length * b.InTangent;
    }
}
