namespace Brondelix.Engine;

/// What happens beyond a texture's edges.
public enum TextureWrap { Clamp, Repeat, Mirror }

/// An image for materials and sprites: premultiplied red, green, blue and alpha, a byte each, the top row first.
public class Texture : Asset
{
    [Stored] int width, height;
    [Stored] byte[] file = [];          // PNG or WebP, as the builder packed it
    [Runtime] byte[]? pixels;

    public TextureWrap wrap;
    public bool smooth = true;          // off: hard pixels when enlarged
    public bool mipmaps;                // smaller versions for drawing it small
    public bool isEnlarged;             // shown larger than it is: a small window needs it whole too
    public bool isPassing;              // of menus and the like: on the graphics card only while it is seen

    protected Texture() { }

    /// Clear until pixels are written.
    public Texture(int width, int height, bool isWhite = false)
    {
        (this.width, this.height, IsWhite) = (width, height, isWhite);
        pixels = new byte[width * height * PixelLength];
        Dirty = new Rect(0, 0, width, height);
    }

    /// A packed image; it is unpacked only where it is drawn.
    public Texture(int width, int height, byte[] file) => (this.width, this.height, this.file) = (width, height, file);

    public int Width => width;
    public int Height => height;
    public Vector2 Size => new(width, height);

    /// It holds only how much of each pixel is covered, in a single byte.
    public bool IsWhite { get; }

    internal int PixelLength => IsWhite ? 1 : 4;

    internal int Kept = -1;             // where the painter keeps its own copy
    internal object? Keeper;            // that painter's part: another one may follow it while this lives on

    /// Once the painter has unpacked it, it is read anew each time.
    internal byte[] File => file.Length == 0 && Source is { } source ? ((Texture)source.ReadAgain()).file : file;
    internal bool IsPacked => file.Length > 0 || Source is not null;
    internal byte[]? Pixels => pixels;

    /// Null for one that was made by code.
    internal AssetSource? Source;

    internal void LetGoOfFile()
    {
        if (Source is not null) file = [];
    }

    /// The part that changed since it was last drawn, in pixels from the top left.
    internal Rect Dirty;

    /// Writes a block of pixels, from the top left.
    public void Write(int x, int y, int blockWidth, int blockHeight, ReadOnlySpan<byte> block)
    {
        if (pixels is null) throw new InvalidOperationException($"{Name} is packed and can't be written");
        if (x < 0 || y < 0 || x + blockWidth > width || y + blockHeight > height) throw new ArgumentOutOfRangeException(nameof(x), $"the block lies outside of {Name}");
        for (int row = 0; row < blockHeight; row++)
            block.Slice(row * blockWidth * PixelLength, blockWidth * PixelLength).CopyTo(pixels.AsSpan(((y + row) * width + x) * PixelLength));
        var written = new Rect(x, y, blockWidth, blockHeight);
        Dirty = Dirty.Width == 0 ? written : Rect.Between(Vector2.Min(Dirty.Min, written.Min), Vector2.Max(Dirty.Max, written.Max));
    }

    public override void OnLoaded()
    {
        if (IsPacked && !isPassing) Painter.Current.Prepare(this);
    }

    internal override void Freed() => Painter.Current.Free(this);

    protected void Resize(int newWidth, int newHeight) => (width, height) = (newWidth, newHeight);
}
