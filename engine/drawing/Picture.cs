namespace Brondelix.Engine;

/// A picture that cameras draw into and materials read from.
public class Picture : Texture
{
    static readonly List<(Picture picture, int frame)> spare = new();
    const int KeptFrames = 120;         // how long a returned picture waits for its next use

    Picture() { }

    /// With half floats, colours may go beyond 1.
    public Picture(int width, int height, bool halfFloats = false)
    {
        if (width < 1 || height < 1) throw new ArgumentOutOfRangeException(nameof(width), $"a picture can't be {width} by {height} pixels");
        Resize(width, height);
        HalfFloats = halfFloats;
    }

    [field: Stored] public bool HalfFloats { get; private set; }

    /// For a moment: give it back with `Return`, best within the same frame. It may hold an old picture.
    public static Picture Borrow(int width, int height, bool halfFloats = false)
    {
        for (int i = spare.Count - 1; i >= 0; i--)
        {
            var picture = spare[i].picture;
            if (picture == null || picture.Width != width || picture.Height != height || picture.HalfFloats != halfFloats) continue;
            spare.RemoveAt(i);
            return picture;
        }
        return new Picture(width, height, halfFloats) { Name = "Borrowed" };
    }

    /// Returning one twice does nothing.
    public static void Return(Picture? picture)
    {
        if (picture == null) return;
        foreach (var (waiting, _) in spare)
            if (waiting == picture) return;
        spare.Add((picture, Clock.Frame));
    }

    internal static void DropUnused()
    {
        for (int i = spare.Count - 1; i >= 0; i--)
        {
            if (Clock.Frame - spare[i].frame < KeptFrames) continue;
            DestroyNow(spare[i].picture);
            spare.RemoveAt(i);
        }
    }

    /// A full-screen pass: the source, if any, goes through the material ("Copy" when missing) into the target, or into
    /// the screen's picture without one. It may read the target that it writes.
    public static void Pass(Texture? source, Picture? target, Material? material = null) =>
        Painter.Current.Pass(source, target != null ? target : Screen.Picture, material != null ? material : Material.Copy);
}
