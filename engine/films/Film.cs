namespace Brondelix.Engine;

/// A film: packed pictures in a row, and a song that plays with them.
public class Film : Asset
{
    public const string Folder = "Videos/";

    public int width, height;
    public int picturesPerSecond = 30;
    public int[] pictureEnds = [];           // the byte at which each picture ends
    public byte[] pictureBytes = [];         // the bytes of all pictures, as WebP
    public AudioClip? song;

    public int Count => pictureEnds.Length;

    /// In seconds.
    public float Length => (float)Count / picturesPerSecond;

    /// The bytes that belong to one picture.
    public Range RangeOf(int number) => (number == 0 ? 0 : pictureEnds[number - 1])..pictureEnds[number];
}
