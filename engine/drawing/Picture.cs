namespace Brondelix.Engine;

/// A picture that cameras draw into and materials read from.
public class Picture : Texture
{
    static readonly List<(Picture picture, int frame)> spare = new();
    const int KeptFrames = 120;         // frames after which a returned picture is destroyed, unless it has been borrowed again

    Picture() { }

    /// With half floats, colour values may go beyond 1.
    public Picture(int width, int height, bool halfFloats = false)
    {
        if (width < 1 || height < 1) throw new ArgumentOutOfRangeException(nameof(width), $"a picture can't be {width} by {height} pixels");
        Resize(width, height);
        HasHalfFloats = halfFloats;
    }

    [field: Stored] public bool HasHalfFloats { get; private set; }

    /// Lends a picture for a moment. Give it back with `Return`, best within the same frame. It may still show something old.
    public static Picture Borrow(int width, int height, bool halfFloats = false)
    {
        for (int i = spare.Count - 1; i >= 0; i--)
        {
            var picture = spare[i].picture;
            if (picture == null || picture.Width != width || picture.Height != height || picture.HasHalfFloats != halfFloats) continue;
            spare.RemoveAt(i);
            return picture;
        }
        return new Picture(width, height, halfFloats) { Name = "Borrowed" };
    }

    /// Gives back a borrowed picture. Doing so twice is harmless.
    public static void Return(Picture? picture)
    {
        if (picture == null) return;
        foreach (var (waiting, _) in spare)
            if (waiting == picture) return;
        spare.Add((picture, Clock.Frame));
    }

    /// Destroys the returned pictures that nobody has borrowed for this many frames.
    internal static void DropUnused(int keptFrames = KeptFrames)
    {
        for (int i = spare.Count - 1; i >= 0; i--)
        {
            if (Clock.Frame - spare[i].frame < keptFrames) continue;
            DestroyNow(spare[i].picture);
            spare.RemoveAt(i);
        }
    }

    /// Runs a full-screen pass: draws the source, if any, through the material into the target. Without a material, the source is copied;
    /// without a target, the screen's picture is used. The source may be the target itself.
    public static void RunPass(Texture? source, Picture? target, Material? material = null) =>
        Painter.Current.RunPass(source, target != null ? target : Screen.Picture, material != null ? material : Material.Copy);
}
