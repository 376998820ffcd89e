namespace Brondelix.Engine;

/// A recorded sound or song. Short ones hold their samples, songs are unpacked while they play.
public class AudioClip : Asset
{
    public int sampleRate = 48000;
    public int channels = 1;
    public int sampleCount;                  // for each channel
    public short[] samples = [];             // channels in turn
    public byte[] packets = [];              // Opus, each packet led by its length in two bytes
    public int packetDelay;                  // samples that the packets hold before the first one

    /// In seconds.
    public float Length => (float)sampleCount / sampleRate;
}
