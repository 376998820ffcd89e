namespace Brondelix.Engine;

/// A recorded sound or song. It holds plain samples, or packed ones that are unpacked bit by bit while it plays.
public class AudioClip : Asset
{
    public int sampleRate = 48000;
    public int channels = 1;
    public int sampleCount;                  // for each channel
    public short[] samples = [];             // channels in turn
    public byte[] blocks = [];               // in their place: see `SoundBlock`; channels in turn
    public byte[] song = [];                 // a long one is stored as this: see `SongPress`

    /// In seconds.
    public float Length => (float)sampleCount / sampleRate;

    /// A long one isn't until the output has made its blocks.
    public bool IsReady => song.Length == 0 || blocks.Length > 0;

    public override void OnLoaded()
    {
        if (!IsReady) Audio.Output.Prepare(this);
    }
}
