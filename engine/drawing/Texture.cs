namespace Brondelix.Engine;

/// What a texture shows beyond its edges.
public enum TextureWrap { Clamp, Repeat, Mirror }

/// An image for materials and sprites. The top row of pixels comes first.
/// Each pixel has four bytes (premultiplied red, green and blue, then alpha), or only one if `IsAlphaOnly` is on.
public class Texture : Asset
{
    [Stored] int width, height;
    [Stored] byte[] packedImage = [];   // PNG or WebP, as packed by the builder
    [NotStored] byte[]? pixels;

    public TextureWrap wrap;
    public bool isFiltered = true;      // if off, enlarged pixels have hard edges
    public bool hasMipmaps;             // whether it has smaller versions for when it is drawn small
    public bool isShownEnlarged;        // shown larger than its own size, so even a small window needs all of its pixels
    public bool isTransient;            // for menus and the like: kept on the graphics card only while it is on screen

    protected Texture() { }

    /// Transparent until pixels are written.
    public Texture(int width, int height, bool isWhite = false)
    {
        (this.width, this.height, IsAlphaOnly) = (width, height, isWhite);
        pixels = new byte[width * height * BytesPerPixel];
        DirtyArea = new Rect(0, 0, width, height);
    }

    /// Takes a packed image, which is unpacked only when it is drawn.
    public Texture(int width, int height, byte[] file) => (this.width, this.height, this.packedImage) = (width, height, file);

    public int Width => width;
    public int Height => height;
    public Vector2 Size => new(width, height);

    /// Whether it stores only how much of each pixel is covered, in a single byte.
    public bool IsAlphaOnly { get; }

    internal int BytesPerPixel => IsAlphaOnly ? 1 : 4;

    internal int PainterIndex = -1;     // index of the painter's own copy
    internal object? PainterCache;      // the part of the painter that has this copy; the texture may outlive it

    /// The packed image. After `ReleasePackedImage`, each call reads the image from the bundle again.
    internal byte[] PackedImage => packedImage.Length == 0 && Source is { } source ? ((Texture)source.ReadAgain()).packedImage : packedImage;
    internal bool IsPacked => packedImage.Length > 0 || Source is not null;
    internal byte[]? Pixels => pixels;

    /// Null for a texture made by code.
    internal AssetSource? Source;

    internal void ReleasePackedImage()
    {
        if (Source is not null) packedImage = [];
    }

    /// The part that has changed since the last drawing, in pixels from the top left.
    internal Rect DirtyArea;

    /// Writes a block of pixels; x and y count from the top left.
    public void Write(int x, int y, int blockWidth, int blockHeight, ReadOnlySpan<byte> block)
    {
        if (pixels is null) throw new InvalidOperationException($"{Name} is a packed image, and its pixels can't be changed: write to a new texture instead");
        if (x < 0 || y < 0 || x + blockWidth > width || y + blockHeight > height) throw new ArgumentOutOfRangeException(nameof(x), $"the block lies outside of {Name}");
        for (int row = 0; row < blockHeight; row++)
            block.Slice(row * blockWidth * BytesPerPixel, blockWidth * BytesPerPixel).CopyTo(pixels.AsSpan(((y + row) * width + x) * BytesPerPixel));
        var written = new Rect(x, y, blockWidth, blockHeight);
        DirtyArea = DirtyArea.Width == 0 ? written : Rect.Between(Vector2.Min(DirtyArea.Min, written.Min), Vector2.Max(DirtyArea.Max, written.Max));
    }

    public override void OnLoaded()
    {
        if (IsPacked && !isTransient) Painter.Current.Prepare(this);
    }

    internal override void OnFreed() => Painter.Current.Free(this);

    protected void Resize(int newWidth, int newHeight) => (width, height) = (newWidth, newHeight);
}
