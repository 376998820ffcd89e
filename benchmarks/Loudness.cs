using Brondelix.Desktop;

/// How loud something is to an ear, as ITU-R BS.1770 measures it: in LUFS, and its peak in dBTP.
sealed class Loudness
{
    const int SamplesPerStep = SoundMix.SampleRate / 10; // samples in each of the two stereo channels; a step is a tenth of a second
    const int Taps = 24;
    const float PeakSearchLevel = 0.5f;      // 0 to 1; near samples at least this loud, the meter also looks for a higher peak between two samples

    static readonly float[][] interpolationWeights = [.. new[] { 0.25f, 0.5f, 0.75f }.Select(share => Enumerable.Range(0, Taps).Select(i => Sinc(i - Taps / 2 + 1 - share)).ToArray())];

    readonly Channel left = new(), right = new();
    readonly List<double> stepPowers = new(); // the average power in each tenth of a second
    double powerSum;
    int count;

    /// Adds samples, which alternate between the left and the right side.
    public void Add(ReadOnlySpan<float> both)
    {
        for (int i = 0; i < both.Length; i += 2)
        {
            powerSum += left.Add(both[i]) + right.Add(both[i + 1]);
            if (++count < SamplesPerStep) continue;
            stepPowers.Add(powerSum / SamplesPerStep);
            (powerSum, count) = (0, 0);
        }
    }

    public double Duration => stepPowers.Count / 10.0;

    public double Peak => 20 * Math.Log10(Math.Max(left.Peak, right.Peak) + 1e-6);

    /// The loudest tenth of a second.
    public double Loudest => Lufs(stepPowers.Append(powerSum / SamplesPerStep).Max());

    /// The loudness without the pauses.
    public double Average
    {
        get
        {
            double[] blocks = [.. Enumerable.Range(0, Math.Max(stepPowers.Count - 3, 0)).Select(i => (stepPowers[i] + stepPowers[i + 1] + stepPowers[i + 2] + stepPowers[i + 3]) / 4).Where(power => Lufs(power) > -70)];
            if (blocks.Length == 0) return -70;
            double pause = blocks.Average() / 10;
            return Lufs(blocks.Where(power => power > pause).Average());
        }
    }

    /// The share of the time in which this sound is louder than the other by more than `decibels`. Compares half a second at a time.
    public double ShareLouderThan(Loudness other, double decibels)
    {
        int halves = Math.Min(stepPowers.Count, other.stepPowers.Count) / 5;
        return Enumerable.Range(0, halves).Count(i => Lufs(Half(i)) - Lufs(other.Half(i)) > decibels) / Math.Max(1.0, halves);
    }

    double Half(int at) => stepPowers.Skip(at * 5).Take(5).Average();

    static double Lufs(double power) => -0.691 + 10 * Math.Log10(power + 1e-9);

    static float Sinc(float at) => at == 0 ? 1 : MathF.Sin(MathF.PI * at) / (MathF.PI * at) * (0.5f + 0.5f * MathF.Cos(MathF.PI * at / (Taps / 2 + 1)));

    sealed class Channel
    {
        readonly float[] last = new float[Taps];
        double x1, x2, y1, y2, z1, z2;
        int newestIndex;

        public float Peak { get; private set; }

        /// The power of a sample as an ear hears it: high tones count more, and deep ones less.
        public double Add(float sample)
        {
            UpdatePeak(sample);
            double y = 1.53512485958697 * sample - 2.69169618940638 * x1 + 1.19839281085285 * x2 + 1.69065929318241 * y1 - 0.73248077421585 * y2;
            double z = y - 2 * y1 + y2 + 1.99004745483398 * z1 - 0.99007225036621 * z2;
            (x2, x1, y2, y1, z2, z1) = (x1, sample, y1, y, z1, z);
            return z * z;
        }

        void UpdatePeak(float sample)
        {
            last[newestIndex = (newestIndex + 1) % Taps] = sample;
            Peak = Math.Max(Peak, MathF.Abs(sample));
            if (MathF.Abs(last[(newestIndex + Taps / 2) % Taps]) < PeakSearchLevel) return;
            foreach (var weights in interpolationWeights)
            {
                float sum = 0;
                for (int i = 0; i < Taps; i++) sum += weights[i] * last[(newestIndex + 1 + i) % Taps];
                Peak = Math.Max(Peak, MathF.Abs(sum));
            }
        }
    }
}
