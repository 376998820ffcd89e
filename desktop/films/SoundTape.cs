namespace Brondelix.Desktop;

/// Mixes the sound of a run with `--steady` frame by frame, and records it while `IsRecording` is on.
sealed class SoundTape : SoundOutput
{
    readonly SoundMix mix = new();
    readonly List<float> samples = [];
    float[] frame = [];
    double left;                             // part of a sample that is left over from earlier frames

    public bool IsRecording { get; set; }

    /// The recorded sound, left and right in turn.
    public float[] Samples => [.. samples];

    public override void Prepare(AudioClip clip) => SongCodec.Unpack(clip);

    public override void Play(Voice[] voices, double seconds)
    {
        mix.Follow(voices);
        left += seconds * SoundMix.SampleRate;
        int count = (int)left;
        left -= count;
        if (frame.Length != count * 2) frame = new float[count * 2];
        mix.Render(frame);
        if (IsRecording) samples.AddRange(frame);
    }
}
