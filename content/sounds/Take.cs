namespace Brondelix.Content.Sounding;

/// A piece of sound in the making: one channel, changed step by step until it sounds right.
public sealed class Take
{
    public const int Rate = 48000;

    public float[] Samples { get; private set; }

    public Take(float[] samples) => Samples = samples;

    /// Silence of that many seconds.
    public Take(float seconds) : this(new float[(int)(seconds * Rate)]) { }

    public float Seconds => (float)Samples.Length / Rate;

    /// Rustling: every frequency at once.
    public static Take Noise(float seconds, int seed)
    {
        var take = new Take(seconds);
        var dice = new Dice(seed);
        for (int i = 0; i < take.Samples.Length; i++) take.Samples[i] = dice.Float(-1, 1);
        return take;
    }

    /// A pure tone with a little of its octaves in it, gliding from one pitch to the other.
    public static Take Tone(float seconds, float from, float to, float bright = 0, float vibrato = 0)
    {
        var take = new Take(seconds);
        double phase = 0;
        for (int i = 0; i < take.Samples.Length; i++)
        {
            float way = (float)i / take.Samples.Length;
            double pitch = from * Math.Pow(to / from, way) * (1 + vibrato * Math.Sin(i * Math.Tau * 5.5 / Rate));
            phase += pitch / Rate;
            double turn = phase * Math.Tau;
            take.Samples[i] = (float)(Math.Sin(turn) + bright * (Math.Sin(2 * turn) * 0.5 + Math.Sin(3 * turn) * 0.25));
        }
        return take;
    }

    /// Keeps what lies around a pitch, which may glide. The narrower, the more it sings.
    public Take Band(float from, float to, float narrow = 1) => Sieve(from, to, narrow).Sieve(from, to, narrow);

    Take Sieve(float from, float to, float narrow)
    {
        float low = 0, band = 0;
        for (int i = 0; i < Samples.Length; i++)
        {
            float pitch = from * MathF.Pow(to / from, (float)i / Samples.Length);
            float turn = 2 * MathF.Sin(MathF.PI * Math.Min(pitch, Rate / 7f) / Rate);
            low += turn * band;
            band += turn * (Samples[i] - low - band / narrow);
            Samples[i] = band / narrow;
        }
        return this;
    }

    public Take Below(float pitch) => Cut(pitch, false);
    public Take Above(float pitch) => Cut(pitch, true);

    Take Cut(float pitch, bool keepHigh)
    {
        float share = 1 - MathF.Exp(-MathF.Tau * pitch / Rate), first = 0, second = 0;
        for (int i = 0; i < Samples.Length; i++)
        {
            first += (Samples[i] - first) * share;
            second += (first - second) * share;
            Samples[i] = keepHigh ? Samples[i] - second : second;
        }
        return this;
    }

    /// Dies away to nothing: after `ring` seconds a thousandth is left.
    public Take Ring(float ring)
    {
        float left = 1, each = MathF.Pow(0.001f, 1 / (ring * Rate));
        for (int i = 0; i < Samples.Length; i++, left *= each) Samples[i] *= left;
        return this;
    }

    /// Swells in and fades out, in seconds.
    public Take Swell(float rise, float fall)
    {
        int up = (int)(rise * Rate), down = (int)(fall * Rate);
        for (int i = 0; i < Samples.Length; i++)
        {
            if (i < up) Samples[i] *= Smooth((float)i / up);
            int left = Samples.Length - 1 - i;
            if (left < down) Samples[i] *= Smooth((float)left / down);
        }
        return this;
    }

    static float Smooth(float way) => way * way * (3 - 2 * way);

    /// Quivers that many times a second; at depth 1 it falls silent in between.
    public Take Quiver(float times, float depth)
    {
        for (int i = 0; i < Samples.Length; i++)
            Samples[i] *= 1 - depth * (0.5f - 0.5f * MathF.Cos(i * MathF.Tau * times / Rate));
        return this;
    }

    public Take Loud(float volume)
    {
        for (int i = 0; i < Samples.Length; i++) Samples[i] *= volume;
        return this;
    }

    /// Mixes another sound in, some seconds after the start; the take grows when it must.
    public Take With(Take other, float after = 0, float volume = 1)
    {
        int start = (int)(after * Rate);
        if (Samples.Length < start + other.Samples.Length)
        {
            var longer = new float[start + other.Samples.Length];
            Samples.CopyTo(longer, 0);
            Samples = longer;
        }
        for (int i = 0; i < other.Samples.Length; i++) Samples[start + i] += other.Samples[i] * volume;
        return this;
    }

    /// Presses the loud parts together, which sounds warm and near.
    public Take Warm(float drive)
    {
        for (int i = 0; i < Samples.Length; i++) Samples[i] = MathF.Tanh(Samples[i] * drive) / MathF.Tanh(drive);
        return this;
    }

    /// A small room around it.
    public Take Room(float size = 0.4f, float wet = 0.25f)
    {
        var left = new float[Samples.Length + (int)(size * Rate)];
        Samples.CopyTo(left, 0);
        var right = (float[])left.Clone();
        new Room(size).Fill(left, right, wet);
        for (int i = 0; i < left.Length; i++) left[i] = (left[i] + right[i]) * 0.5f;
        Samples = left;
        return this;
    }

    /// Makes it seamless: the end runs over into the beginning.
    public Take Loop(float overlap = 0.25f)
    {
        int over = (int)(overlap * Rate), length = Samples.Length - over;
        var loop = Samples[..length];
        for (int i = 0; i < over; i++)
        {
            float way = (float)i / over;
            loop[i] = Samples[i] * MathF.Sqrt(way) + Samples[length + i] * MathF.Sqrt(1 - way);
        }
        Samples = loop;
        return this;
    }

    /// Cuts the silence at the end, sets the loudest moment to the peak and ends without a click.
    public Take Finish(float peak = 0.8f, bool loops = false)
    {
        float loudest = Samples.Max(MathF.Abs);
        if (loudest == 0) throw new InvalidOperationException("A sound came out silent");
        Loud(peak / loudest);
        if (loops) return this;
        int end = Array.FindLastIndex(Samples, sample => MathF.Abs(sample) > 0.001f) + 1;
        Samples = Samples[..end];
        return Swell(0, Math.Min(0.02f, Seconds / 4));
    }
}
