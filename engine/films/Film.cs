namespace Brondelix.Engine;

/// A film: packed pictures in a row, and a song that plays with them.
public class Film : Asset
{
    public const string Folder = "Videos/";

    public int width, height;
    public int rate = 30;                    // pictures a second
    public int[] ends = [];                  // the byte at which each picture ends
    public byte[] pictures = [];             // the bytes of all pictures, as WebP
    public AudioClip? song;

    public int Count => ends.Length;

    /// In seconds.
    public float Length => (float)Count / rate;

    /// The bytes that belong to one picture.
    public Range RangeOf(int number) => (number == 0 ? 0 : ends[number - 1])..ends[number];
}
