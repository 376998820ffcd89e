namespace Brondelix.Desktop;

/// One clip of a track, and how loud it is on each side.
sealed class Strand
{
    readonly ClipReader samples = new();
    Vector2 loud;

    public AudioClip? Clip => samples.Clip;

    /// The volumes glide there during the next mix.
    public Vector2 Wanted { get; set; }

    public bool IsSilent => loud == Vector2.Zero && Wanted == Vector2.Zero;

    public void Open(AudioClip? clip)
    {
        samples.Open(clip);
        loud = Wanted;
    }

    /// From that sample of the clip on, going on by a step for each one that is mixed.
    public void Mix(Span<float> into, double position, double step, bool loops)
    {
        if (Clip == null || IsSilent) return;
        int count = into.Length / 2, length = Clip.sampleCount;
        var louder = (Wanted - loud) / count;
        for (int i = 0; i < count && position < length; i++)
        {
            int at = (int)position, next = at + 1 < length ? at + 1 : loops ? 0 : at;
            var sample = Vector2.Lerp(samples[at], samples[next], (float)(position - at)) * (loud += louder);
            into[i * 2] += sample.X;
            into[i * 2 + 1] += sample.Y;
            position += step;
            if (loops && position >= length) position -= length;
        }
        loud = Wanted;
    }
}
