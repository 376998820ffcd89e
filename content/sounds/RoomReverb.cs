namespace Brondelix.Content.Sounding;

/// The echoes of a room: eight delays, like long ways between its walls, that feed each other.
public sealed class RoomReverb
{
    static readonly int[] delays = [1433, 1601, 1867, 2053, 2251, 2399, 2687, 2833];     // lengths of the delays in samples, without common divisors

    readonly float[][] lines;
    readonly int[] positions = new int[8];
    readonly float[] damped = new float[8];
    readonly float feedback;

    /// Seconds until the echoes have died away.
    public RoomReverb(float seconds)
    {
        float scale = Math.Clamp(seconds, 0.35f, 1);
        lines = Array.ConvertAll(delays, way => new float[(int)(way * scale)]);
        feedback = MathF.Pow(0.001f, (float)lines.Average(line => line.Length) / Take.SampleRate / seconds);
    }

    /// Adds the echoes to both channels.
    public void AddEchoes(float[] left, float[] right, float wet)
    {
        Span<float> heard = stackalloc float[8];
        for (int i = 0; i < left.Length; i++)
        {
            float sum = 0;
            for (int k = 0; k < 8; k++)
            {
                heard[k] = lines[k][positions[k]];
                damped[k] += (heard[k] - damped[k]) * 0.55f;     // walls swallow the high notes first
                sum += damped[k];
            }
            float into = left[i], intoRight = right[i], outLeft = 0, outRight = 0;
            for (int k = 0; k < 8; k++)
            {
                lines[k][positions[k]] = (k % 2 == 0 ? into : intoRight) + (damped[k] - sum * 0.25f) * feedback;
                positions[k] = (positions[k] + 1) % lines[k].Length;
                if (k % 2 == 0) outLeft += heard[k];
                else outRight += heard[k];
            }
            left[i] += outLeft * wet * 0.5f;
            right[i] += outRight * wet * 0.5f;
        }
    }
}
