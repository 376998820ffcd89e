using System.Text;

/// A bundle file as an older version of the game would have written it.
static class OldBundle
{
    /// Changes the data as if the type had had other members then.
    public static byte[] From(byte[] data, string type)
    {
        byte[] name = [(byte)type.Length, .. Encoding.UTF8.GetBytes(type)];
        data[data.AsSpan().IndexOf(name) + name.Length] ^= 1;
        int length = BitConverter.ToInt32(data, 4);
        BitConverter.GetBytes(Checksum.Of(data.AsSpan(24, length))).CopyTo(data, 16);
        return data;
    }
}
