namespace Brondelix.Engine;

/// A row of packed pictures with a song.
public class Film : Asset
{
    public const string Folder = "Videos/";

    public int width, height;
    public int rate = 30;                    // pictures a second
    public int[] ends = [];                  // where each picture ends in their row
    public byte[] pictures = [];             // WebP
    public AudioClip? song;

    public int Count => ends.Length;

    /// In seconds.
    public float Length => (float)Count / rate;

    /// Where a picture stands in the row.
    public Range PlaceOf(int number) => (number == 0 ? 0 : ends[number - 1])..ends[number];
}
