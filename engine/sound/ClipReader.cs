namespace Brondelix.Engine;

/// Reads a clip's samples at any position. From a packed clip, it keeps the block that was read last.
public sealed class ClipReader
{
    const int SamplesKept = SoundBlock.HistoryLength + SoundBlock.Length; // samples of a channel
    const int MostChannels = 2;

    readonly short[] unpacked = new short[SamplesKept * MostChannels];
    int first;                               // position of the first unpacked sample in the clip

    public AudioClip? Clip { get; private set; }

    /// Null releases the last clip.
    public void Open(AudioClip? clip) => (Clip, first) = (clip, -SamplesKept);

    /// Left and right, -1 to 1.
    public Vector2 this[int at]
    {
        get
        {
            int channels = Clip!.channels;
            if (Clip.blocks.Length == 0) return Both(Clip.samples[at * channels], Clip.samples[at * channels + channels - 1]);
            if (at < first || at >= first + SamplesKept) Unpack(at / SoundBlock.Length);
            return Both(unpacked[at - first], unpacked[at - first + (channels - 1) * SamplesKept]);
        }
    }

    static Vector2 Both(short left, short right) => new Vector2(left, right) * (1 / 32768f);

    void Unpack(int block)
    {
        for (int channel = 0; channel < Clip!.channels; channel++)
            SoundBlock.Unpack(Clip.blocks.AsSpan((block * Clip.channels + channel) * SoundBlock.TotalBytes, SoundBlock.TotalBytes), unpacked.AsSpan(channel * SamplesKept, SamplesKept));
        first = block * SoundBlock.Length - SoundBlock.HistoryLength;
    }
}
