using SkiaSharp;

namespace Brondelix.Content;

/// All drawings of one folder or of several, painted onto as few textures as they need.
public sealed class Atlas
{
    const int PageSize = 2048;

    readonly Dictionary<string, Sprite> sprites = new();

    public readonly List<Texture> Pages = new();

    public IEnumerable<Sprite> Sprites => sprites.Values;

    public Atlas(string name, params string[] folders) : this(name, folders, File.ReadAllText) { }

    /// `read` may return another text than the file's own. If that text also depends on other files or texts, list them in `alsoFrom`,
    /// so that the atlas is painted again when one of them changes.
    public Atlas(string name, string[] folders, Func<string, string> read, params string[] alsoFrom)
    {
        string[] files = [.. folders.SelectMany(FilesIn)];
        var packed = Pack.Cached(Pack.HashOf(["atlas 9", .. files, .. alsoFrom]), () => Paint(folders, read));
        using var reader = new BinaryReader(new MemoryStream(packed));
        for (int i = reader.ReadInt32(); i > 0; i--)
            Pages.Add(new Texture(reader.ReadInt32(), reader.ReadInt32(),
                reader.ReadBytes(reader.ReadInt32()))
            { Name = $"{name} {Pages.Count + 1}", hasMipmaps = true, isShownEnlarged = reader.ReadBoolean() });
        for (int i = reader.ReadInt32(); i > 0; i--)
        {
            var sprite = Read(reader);
            sprites[sprite.Name] = sprite;
            sprite.Name = $"{name}/{sprite.Name}";
        }
    }

    public Sprite Find(string name) => sprites.GetValueOrDefault(name);

    // Also takes the path of a single drawing.
    static IEnumerable<string> FilesIn(string folder) => File.Exists(folder) ? [folder] : Directory.GetFiles(folder, "*.svg", SearchOption.AllDirectories).Order(StringComparer.Ordinal);

    static byte[] Paint(string[] folders, Func<string, string> read)
    {
        var sources = folders.SelectMany(folder => FilesIn(folder).SelectMany(file => Drawing.In(folder, file))).ToArray();
        var drawings = new Drawing[sources.Length];
        Parallel.For(0, sources.Length, i => drawings[i] = new Drawing(sources[i].name, sources[i].file, read(sources[i].file)));
        string[] sawnOff = [.. sources.Where((_, i) => drawings[i].IsCutOff).Select(source => Path.GetRelativePath(Project.Root, source.file)).Distinct()];
        if (sawnOff.Length > 0)
            throw new ContentException($"The frame cuts off what is drawn in {string.Join(", ", sawnOff)}: widen viewBox, width and height, or allow it with data-cut=\"yes\"");
        var (places, pages, firstEnlarged) = Arrange(drawings);

        var stream = new MemoryStream();
        using var writer = new BinaryWriter(stream);
        var pictures = new byte[pages.Count][];
        Parallel.For(0, pages.Count, page => pictures[page] = PaintPage(page, pages[page], drawings, places));
        writer.Write(pages.Count);
        for (int i = 0; i < pages.Count; i++)
        {
            writer.Write(pages[i].Width);
            writer.Write(pages[i].Height);
            writer.Write(pictures[i].Length);
            writer.Write(pictures[i]);
            writer.Write(i >= firstEnlarged);
        }
        writer.Write(drawings.Length);
        for (int i = 0; i < drawings.Length; i++) Write(writer, drawings[i], places[i], pages[places[i].page].Height);
        foreach (var drawing in drawings) drawing.Dispose();
        return stream.ToArray();
    }

    // Tall drawings come first, each as high up as it fits on the first page with room. A drawing that tiles, or is too large for a page, gets its own page.
    // Drawings that other worlds borrow get pages of their own, so that those worlds needn't load the rest.
    // Enlarged drawings get pages of their own, too, because even a small window needs them at full size.
    static ((int page, int x, int y)[] places, List<SKSizeI> pages, int firstEnlarged) Arrange(Drawing[] drawings)
    {
        var places = new (int page, int x, int y)[drawings.Length];
        var pages = new List<SKSizeI>();
        var rooms = new List<FreePageSpace>();
        int[] order = [.. Enumerable.Range(0, drawings.Length).OrderByDescending(i => drawings[i].Height).ThenBy(i => i)];
        PutAll(isEnlarged: false);
        int firstEnlarged = pages.Count;
        PutAll(isEnlarged: true);
        return (places, pages, firstEnlarged);

        void PutAll(bool isEnlarged)
        {
            foreach (var together in order.Where(i => drawings[i].IsEnlarged == isEnlarged).GroupBy(i => drawings[i].IsSharedByWorlds))
            {
                int firstPage = pages.Count;
                foreach (int i in together) Put(i, firstPage);
            }
        }

        void Put(int i, int firstPage)
        {
            int width = drawings[i].Picture.Width, height = drawings[i].Picture.Height;
            bool isAlone = drawings[i].IsTileable || width > PageSize || height > PageSize;
            var (page, x, y) = places[i] = isAlone ? (Open(0), 0, 0) : PlaceFor(width, height, firstPage);
            pages[page] = new(Math.Max(pages[page].Width, x + width), Math.Max(pages[page].Height, y + height));
        }

        int Open(int size)
        {
            rooms.Add(new(size));
            pages.Add(SKSizeI.Empty);
            return pages.Count - 1;
        }

        (int, int, int) PlaceFor(int width, int height, int firstPage)
        {
            for (int page = firstPage; ; page++)
                if (rooms[page < rooms.Count ? page : Open(PageSize)].Allocate(width, height) is { } at) return (page, at.X, at.Y);
        }
    }

    static byte[] PaintPage(int page, SKSizeI size, Drawing[] drawings, (int page, int x, int y)[] places)
    {
        using var bitmap = new SKBitmap(new SKImageInfo(size.Width, size.Height, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(SKColors.Transparent);
        for (int i = 0; i < drawings.Length; i++)
            if (places[i].page == page) canvas.DrawBitmap(drawings[i].Picture, places[i].x, places[i].y, SKSamplingOptions.Default);
        canvas.Flush();
        using var packed = bitmap.Encode(SKEncodedImageFormat.Webp, 100);        // lossless at this quality
        return packed.ToArray();
    }

    static void Write(BinaryWriter writer, Drawing drawing, (int page, int x, int y) place, int pageHeight)
    {
        writer.Write(drawing.Name);
        writer.Write(place.page);
        writer.Write(drawing.IsTileable);
        foreach (float value in (ReadOnlySpan<float>)[place.x + drawing.Padding, pageHeight - place.y - drawing.Padding - drawing.Height,
            drawing.Width, drawing.Height,
            drawing.Pivot.X, drawing.Pivot.Y, drawing.Scale * Drawing.UnitsPerWorldUnit, drawing.Border.X, drawing.Border.Y, drawing.Border.Z,
                drawing.Border.W])
            writer.Write(value);
        var corners = TightShape.Around(drawing);
        writer.Write(corners.Length);
        foreach (var corner in corners)
        {
            writer.Write(corner.X);
            writer.Write(corner.Y);
        }
    }

    Sprite Read(BinaryReader reader)
    {
        var sprite = new Sprite { Name = reader.ReadString(), texture = Pages[reader.ReadInt32()] };
        if (reader.ReadBoolean()) sprite.texture.wrap = TextureWrap.Repeat;
        sprite.rect = new(Next(), Next(), Next(), Next());
        sprite.pivot = new(Next(), Next());
        sprite.pixelsPerUnit = Next();
        sprite.border = new(Next(), Next(), Next(), Next());
        var corners = new Vector2[reader.ReadInt32()];
        for (int i = 0; i < corners.Length; i++) corners[i] = new(Next(), Next());
        GiveShape(sprite, corners);
        return sprite;

        float Next() => reader.ReadSingle();
    }

    static void GiveShape(Sprite sprite, Vector2[] corners)
    {
        var mesh = sprite.mesh = new Mesh { Name = sprite.Name };
        var triangles = new List<int>();
        for (int i = 0; i + 3 < corners.Length; i += 2) triangles.AddRange([i, i + 1, i + 3, i, i + 3, i + 2]);
        mesh.SetVertices(Array.ConvertAll(corners, corner => ((corner - sprite.pivot) / sprite.pixelsPerUnit).WithZ(0)));
        mesh.SetUv(Array.ConvertAll(corners, corner => (corner + sprite.rect.Min) / sprite.texture.Size));
        mesh.SetTriangles(triangles.ToArray());
        mesh.FitBounds();
        var outline = mesh.Vertices.ToArray().Select(each => each.Flat());
        sprite.outline = [.. outline.Where((_, i) => i % 2 == 1), .. outline.Where((_, i) => i % 2 == 0).Reverse()];
    }
}
