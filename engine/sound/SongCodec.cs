using System.Buffers.Binary;
using Concentus;
using Concentus.Enums;

namespace Brondelix.Engine;

/// Packs a minute of stereo into 0.6 MB, a fifth of what it takes in the blocks of `SoundBlock`. Unpacking leaves much garbage,
/// so it is done once, when the song is read, and never while it plays.
public static class SongCodec
{
    const int SampleRate = 48000, BitRate = 80_000;
    const int PacketLength = SampleRate / 50;   // samples of each channel
    const int LeadInLength = 4 * PacketLength;  // samples from the song's end that are packed before its beginning, so that a loop has no seam

    /// `sound` has the samples for left and right in turn. Packing delays the sound; the first number in the result says by how many samples.
    public static byte[] Pack(float[] sound)
    {
        using var packer = OpusCodecFactory.CreateEncoder(SampleRate, 2, OpusApplication.OPUS_APPLICATION_AUDIO);
        (packer.Bitrate, packer.UseVBR, packer.Complexity, packer.SignalType) = (BitRate, true, 10, OpusSignal.OPUS_SIGNAL_MUSIC);
        var song = new MemoryStream();
        Span<byte> packed = stackalloc byte[1500], number = stackalloc byte[2];
        Span<float> samples = stackalloc float[PacketLength * 2];
        Write((ushort)packer.Lookahead, number);

        int count = sound.Length / 2;
        for (int first = -LeadInLength; first < count + packer.Lookahead; first += PacketLength)
        {
            for (int i = 0; i < samples.Length; i++) samples[i] = sound[((first + i / 2) % count + count) % count * 2 + i % 2];
            int length = packer.Encode(samples, PacketLength, packed, packed.Length);
            Write((ushort)length, number);
            song.Write(packed[..length]);
        }
        return song.ToArray();

        void Write(ushort value, Span<byte> into)
        {
            BinaryPrimitives.WriteUInt16LittleEndian(into, value);
            song.Write(into);
        }
    }

    /// Unpacks a clip's song into blocks.
    public static void Unpack(AudioClip clip)
    {
        using var unpacker = OpusCodecFactory.CreateDecoder(SampleRate, 2);
        var sound = new float[clip.sampleCount * 2];
        Span<float> samples = stackalloc float[PacketLength * 2];
        ReadOnlySpan<byte> song = clip.packedSong;
        int at = -2 * (LeadInLength + Next(ref song));
        while (at < sound.Length)
        {
            int length = Next(ref song);
            unpacker.Decode(song[..length], samples, PacketLength);
            song = song[length..];
            int skipped = Math.Clamp(-at, 0, samples.Length), end = Math.Min(samples.Length, sound.Length - at);
            if (skipped < end) samples[skipped..end].CopyTo(sound.AsSpan(at + skipped));
            at += samples.Length;
        }
        clip.blocks = SoundPacker.PackBlocks(sound, 2);
    }

    static int Next(ref ReadOnlySpan<byte> song)
    {
        int number = BinaryPrimitives.ReadUInt16LittleEndian(song);
        song = song[2..];
        return number;
    }
}
