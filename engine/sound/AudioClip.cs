namespace Brondelix.Engine;

/// A recorded sound or song. It holds plain samples, or packed ones that are unpacked piece by piece while it plays.
public class AudioClip : Asset
{
    public int sampleRate = 48000;
    public int channels = 1;
    public int sampleCount;                  // for each channel
    public short[] samples = [];             // one sample of each channel in turn
    public byte[] blocks = [];               // replaces the samples in a packed clip: see `SoundBlock`; one block of each channel in turn
    public byte[] packedSong = [];           // a long clip is stored as this: see `SongCodec`

    /// In seconds.
    public float Length => (float)sampleCount / sampleRate;

    /// A long clip isn't ready until the sound output has made its blocks.
    public bool IsReady => packedSong.Length == 0 || blocks.Length > 0;

    public override void OnLoaded()
    {
        if (!IsReady) Audio.Output.Prepare(this);
    }
}
