using Concentus;
using Concentus.Enums;

namespace Brondelix.Content.Sounding;

/// Presses songs into Opus packets, so that they can be repeated without a seam.
public static class Opus
{
    const int Bits = 128_000;                // a second
    const int Packet = 960;                  // samples of each channel
    const int LeadIn = 4 * Packet;           // the song's end, played before its beginning
    const int Lookahead = 312;               // the encoder holds back as much

    /// Samples that come out before the song's first.
    public const int Delay = LeadIn + Lookahead;

    /// Left and right in turn. Each packet is led by its length.
    public static byte[] Press(float[] both)
    {
        using var encoder = OpusCodecFactory.CreateEncoder(Take.Rate, 2, OpusApplication.OPUS_APPLICATION_AUDIO);
        encoder.Bitrate = Bits;
        if (encoder.Lookahead != Lookahead) throw new InvalidOperationException($"The encoder now holds back {encoder.Lookahead} samples");
        var packets = new MemoryStream();
        var input = new float[Packet * 2];
        var output = new byte[4000];
        for (int at = -LeadIn; at < both.Length / 2 + Lookahead; at += Packet)
        {
            for (int i = 0; i < input.Length; i++) input[i] = both[(at * 2 + i + both.Length) % both.Length];
            int length = encoder.Encode(input, Packet, output, output.Length);
            packets.WriteByte((byte)length);
            packets.WriteByte((byte)(length >> 8));
            packets.Write(output, 0, length);
        }
        return packets.ToArray();
    }
}
