namespace Brondelix.Engine;

/// A setting of a particle effect: a fixed number, a random one between two, a curve over time, or a random value between two curves.
public record struct ValueRange(float Least, float Most)
{
    public ValueRange(float value) : this(value, value) { }

    public Curve? LeastCurve, MostCurve;    // over the effect's time, 0 to 1; if set, they replace the numbers

    public static implicit operator ValueRange(float value) => new(value);

    /// The value at a share of the effect's time. `draw`, a random number from 0 to 1, chooses between least and most.
    public readonly float At(float time, float draw)
    {
        float least = LeastCurve is null ? Least : LeastCurve.At(time), most = MostCurve is null ? Most : MostCurve.At(time);
        return least + (most - least) * draw;
    }

    /// The highest value that it can return.
    public readonly float Largest
    {
        get
        {
            if (MostCurve is null) return Math.Max(Least, Most);
            float largest = float.MinValue;
            foreach (var key in MostCurve.Keys) largest = Math.Max(largest, key.Value);
            return MostCurve.Count == 0 ? 0 : largest;
        }
    }
}

/// Particles thrown out together, once or several times.
public record struct Burst(float Time, ValueRange Count, int Cycles = 1, float Interval = 0.1f);
