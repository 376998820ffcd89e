namespace Brondelix.Engine;

/// What a track moves. Bones are moved relative to their setup pose; objects are set to the given values.
public enum TrackKind
{
    BoneTurn, BoneMove, BoneScale, SlotTint, SlotShow, SlotOrder,
    Place, Turn, Scale, Tint, Switch, Field, ColorField, Depth,
}

/// The keys for one thing that a clip moves.
public class Track
{
    public TrackKind kind;
    public string target = "";                         // name of a bone or a slot, or the path of an object
    public string member = "";                         // for fields: "Type.member"
    public float[] times = [];
    public float[] values = [];                        // one to four numbers for each key, depending on the kind
    public Ease[] eases = [];
    public string[] names = [];                        // names of attachments, used instead of `values`

    public int ValuesPerKey => kind switch
    {
        TrackKind.BoneMove or TrackKind.BoneScale or TrackKind.Place or TrackKind.Scale => 2,
        TrackKind.SlotTint or TrackKind.Tint or TrackKind.ColorField => 4,
        TrackKind.SlotShow => 0,
        _ => 1,
    };

    /// The values at a time of the clip, from 0 to its length. In a looping clip, the last key flows into the first.
    public Vector4 At(float time, float length, bool loops)
    {
        int last = times.Length - 1;
        if (last < 0) return default;
        bool wraps = loops && last > 0 && times[last] < length - 1e-4f;
        int from = KeyBefore(time);
        if (!wraps && (from < 0 || from == last)) return KeyAt(Math.Max(from, 0));

        if (from < 0)
        {
            from = last;
            time += length;
        }
        int to = from == last ? 0 : from + 1;
        float span = SecondsToNextKey(from, length), t = span > 0 ? (time - times[from]) / span : 1;
        Vector4 a = KeyAt(from), b = KeyAt(to);
        return eases[from] switch
        {
            Ease.Flow => HermiteBlend(a, b, Slope(from, length, loops, wraps) * span, Slope(to, length, loops, wraps) * span, t),
            Ease.Hold => a,
            var ease => a + (b - a) * Eased(ease, t),
        };
    }

    public string NameAt(float time) => names[Math.Max(KeyBefore(time), 0)];

    int KeyBefore(float time)
    {
        int low = -1, high = times.Length;
        while (high - low > 1)
        {
            int middle = (low + high) / 2;
            if (times[middle] <= time) low = middle;
            else high = middle;
        }
        return low;
    }

    Vector4 KeyAt(int key)
    {
        int parts = ValuesPerKey, at = key * parts;
        return parts switch
        {
            1 => new(values[at], 0, 0, 0),
            2 => new(values[at], values[at + 1], 0, 0),
            _ => new(values[at], values[at + 1], values[at + 2], values[at + 3]),
        };
    }

    // seconds from a key to the next one
    float SecondsToNextKey(int key, float length) => key == times.Length - 1 ? times[0] + length - times[key] : times[key + 1] - times[key];

    // The curve is level at every turning point, so that it never overshoots a key.
    Vector4 Slope(int key, float length, bool loops, bool wraps)
    {
        int last = times.Length - 1, segments = wraps ? last + 1 : last;
        if (!loops && (key == 0 || key == last)) return default;
        int after = key % segments, before = (after + segments - 1) % segments;
        float run1 = SecondsToNextKey(before, length), run2 = SecondsToNextKey(after, length);
        if (run1 <= 0 || run2 <= 0) return default;
        Vector4 rise1 = (KeyAt((before + 1) % times.Length) - KeyAt(before)) / run1, rise2 = (KeyAt((after + 1) % times.Length) - KeyAt(after)) / run2;
        float w1 = 2 * run2 + run1, w2 = run2 + 2 * run1;
        return new(Mean(rise1.X, rise2.X), Mean(rise1.Y, rise2.Y), Mean(rise1.Z, rise2.Z), Mean(rise1.W, rise2.W));
        float Mean(float a, float b) => a * b <= 0 ? 0 : (w1 + w2) / (w1 / a + w2 / b);
    }

    static Vector4 HermiteBlend(Vector4 a, Vector4 b, Vector4 start, Vector4 end, float t)
    {
        float t2 = t * t, t3 = t2 * t;
        return a * (2 * t3 - 3 * t2 + 1) + b * (3 * t2 - 2 * t3) + start * (t3 - 2 * t2 + t) + end * (t3 - t2);
    }

    static float Eased(Ease ease, float t)
    {
        const float past = 1.70158f;                   // overshoots the key by a tenth of the way
        float left = t - 1;
        return ease switch
        {
            Ease.In => t * t,
            Ease.Out => 1 - left * left,
            Ease.InOut => t * t * (3 - 2 * t),
            Ease.Overshoot => 1 + left * left * ((past + 1) * left + past),
            _ => t,
        };
    }
}
