namespace Brondelix.Desktop;

/// Mixes what a steady run sounds like, frame by frame, and keeps it from when it is told.
sealed class SoundTape : SoundOutput
{
    readonly SoundMix mix = new();
    readonly List<float> kept = [];
    float[] frame = [];
    double left;                             // of a sample, from the frames before

    public bool IsKeeping { get; set; }

    /// Left and right in turn.
    public float[] Kept => [.. kept];

    public override void Prepare(AudioClip clip) => SongPress.Unpack(clip);

    public override void Play(Voice[] voices, double seconds)
    {
        mix.Follow(voices);
        left += seconds * SoundMix.Rate;
        int count = (int)left;
        left -= count;
        if (frame.Length != count * 2) frame = new float[count * 2];
        mix.Give(frame);
        if (IsKeeping) kept.AddRange(frame);
    }
}
