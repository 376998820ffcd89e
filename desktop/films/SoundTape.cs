namespace Brondelix.Desktop;

/// Mixes the sound of a steady run frame by frame, and records it while `IsKeeping` is on.
sealed class SoundTape : SoundOutput
{
    readonly SoundMix mix = new();
    readonly List<float> kept = [];
    float[] frame = [];
    double left;                             // part of a sample that is left over from earlier frames

    public bool IsKeeping { get; set; }

    /// The recorded sound, left and right in turn.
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
