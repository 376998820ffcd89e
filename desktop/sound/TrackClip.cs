namespace Brondelix.Desktop;

/// One clip of a track, and its volume on each side.
sealed class TrackClip
{
    readonly ClipReader samples = new();
    Vector2 volume;

    public AudioClip? Clip => samples.Clip;

    /// The volumes on the left and right, which are reached gradually during the next mix.
    public Vector2 TargetVolume { get; set; }

    public bool IsSilent => volume == Vector2.Zero && TargetVolume == Vector2.Zero;

    public void Open(AudioClip? clip)
    {
        samples.Open(clip);
        volume = TargetVolume;
    }

    /// Mixes the clip, beginning at the sample `position`. For each mixed sample, the position moves on by `step`.
    public void Mix(Span<float> into, double position, double step, bool loops)
    {
        if (Clip == null || IsSilent) return;
        int count = into.Length / 2, length = Clip.sampleCount;
        var louder = (TargetVolume - volume) / count;
        for (int i = 0; i < count && position < length; i++)
        {
            int at = (int)position, next = at + 1 < length ? at + 1 : loops ? 0 : at;
            var sample = Vector2.Lerp(samples[at], samples[next], (float)(position - at)) * (volume += louder);
            into[i * 2] += sample.X;
            into[i * 2 + 1] += sample.Y;
            position += step;
            if (loops && position >= length) position -= length;
        }
        volume = TargetVolume;
    }
}
