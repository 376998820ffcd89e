namespace Brondelix.Content.Sounding;

/// A long stereo sound: a tune, or what a place sounds like.
public abstract class Recording
{
    const float CompressionThreshold = 0.45f, Peak = 0.8f; // everything louder than the threshold is compressed, so that nothing is louder than `Peak`

    static readonly string[] usedClasses = ["Take", "LoudnessMeter", "Material", "RoomReverb"];

    public virtual string Name => GetType().Name;

    /// In samples per channel.
    public abstract int Length { get; }

    /// The values, and the paths of the files, from which this sound is made. Tools that all sounds use aren't among them.
    public abstract object[] Dependencies { get; }

    /// The samples of the left and right channel in turn.
    public abstract float[] Play();

    /// Made and packed again only when a source has changed.
    public AudioClip MakeClip() => new()
    {
        Name = Name,
        channels = 2,
        sampleCount = Length,
        packedSong = Pack.Cached(Pack.HashOf(["recording 3", .. Dependencies, Project.SongCodecSource, .. usedClasses.Select(tool => Project.PathOf($"sounds/{tool}.cs"))]),
            () => SongCodec.Pack(Play())),
    };

    /// Makes a sound this loud in LUFS, and compresses its loudest moments a little.
    protected static float[] AsLoudAs(float loudness, float[] both)
    {
        float gain = 1;
        for (int tries = 0; tries < 3; tries++) gain *= MathF.Pow(10, (loudness - LoudnessOf(both, gain)) / 20);
        for (int i = 0; i < both.Length; i++) both[i] = Take.Compress(both[i] * gain, CompressionThreshold, Peak);
        return both;
    }

    // Returns how loud the sound seems to an ear, in the unit LUFS. Pauses don't count.
    static float LoudnessOf(float[] both, float gain)
    {
        const int Block = Take.SampleRate * 2 * 2 / 5;               // samples of both channels, left and right, in 0.4 seconds
        var blocks = new List<float>();
        var ears = new LoudnessMeter[2];
        float sum = 0;
        for (int i = 0; i < both.Length; i++)
        {
            sum += ears[i & 1].Hear(Take.Compress(both[i] * gain, CompressionThreshold, Peak));
            if (i % Block != Block - 1) continue;
            blocks.Add(sum / Block);
            sum = 0;
        }
        float pause = blocks.Average() / 10;
        return LoudnessMeter.Loudness(blocks.Where(power => power > pause).Average());
    }
}
