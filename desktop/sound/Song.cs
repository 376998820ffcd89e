using Concentus;

namespace Brondelix.Desktop;

/// A song's samples, unpacked on a thread of their own while the first of them already sound.
sealed class Song
{
    const int LongestPacket = 5760;          // samples of one channel
    const int Kept = 2;                      // unpacked songs take 11 MB a minute

    static readonly List<Song> recent = new();

    readonly AudioClip clip;
    readonly Thread unpacking;
    volatile int ready;

    Song(AudioClip clip)
    {
        this.clip = clip;
        Samples = new short[clip.sampleCount * clip.channels];
        unpacking = new Thread(Unpack) { Name = "Song", IsBackground = true };
        unpacking.Start();
    }

    public short[] Samples { get; }

    /// How many samples of each channel can be played.
    public int Ready => ready;

    /// A song heard lately is ready at once.
    public static Song Open(AudioClip clip)
    {
        var song = recent.Find(known => known.clip == clip);
        if (song is not null) recent.Remove(song);
        else song = new Song(clip);
        recent.Add(song);
        if (recent.Count > Kept) recent.RemoveAt(0);
        return song;
    }

    /// Waits until everything that was opened is unpacked.
    public static void Settle()
    {
        foreach (var song in recent) song.unpacking.Join();
    }

    void Unpack()
    {
        try
        {
            using var decoder = OpusCodecFactory.CreateDecoder(clip.sampleRate, clip.channels);
            var packet = new short[LongestPacket * clip.channels];
            int skip = clip.packetDelay;
            for (int at = 0; at + 2 <= clip.packets.Length && ready < clip.sampleCount;)
            {
                int length = clip.packets[at] | clip.packets[at + 1] << 8;
                int count = decoder.Decode(clip.packets.AsSpan(at + 2, length), packet, LongestPacket, false);
                int dropped = Math.Min(skip, count), used = Math.Min(count - dropped, clip.sampleCount - ready);
                packet.AsSpan(dropped * clip.channels, used * clip.channels).CopyTo(Samples.AsSpan(ready * clip.channels));
                skip -= dropped;
                ready += used;
                at += 2 + length;
            }
        }
        catch (Exception error)
        {
            Log.Exception(error, clip);
        }
        ready = clip.sampleCount;            // a damaged rest is silence, not a halt
    }
}
