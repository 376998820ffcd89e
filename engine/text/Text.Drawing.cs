/*
 * Paint lets Layout place the letters, builds their quads when needed and draws them. It compares
 * the layout request and the Appearance with those of the last build, and calls MakeMeshes if
 * either differs. AddLetters asks Glyphs for each shown letter that isn't a space, and AddQuad
 * sorts the results into pieces by texture page and by outline or letter. The pieces stay from
 * build to build, so that their meshes are used again.
 */
namespace Brondelix.Engine;

// The meshes of a text, one for each texture that its letters lie in. First all outlines, then the letters on top.
public sealed partial class Text
{
    const float Boldness = 0.022f;          // share of the font size by which bold letters are fatter on all sides

    /// <summary>
    /// What the meshes depend on besides the layout. A new input to MakeMeshes has to be added
    /// here, or a change of it wouldn't cause a rebuild.
    /// </summary>
    record struct Appearance(Color Color, Color OutlineColor, float OutlineWidth, int PixelSize, int ShownLetters, int GlyphRevision);

    struct Piece
    {
        public Texture Page;
        public Mesh Mesh;
        public int LetterCount;
        public bool IsOutline;
    }

    readonly List<Piece> pieces = new(1);
    LayoutRequest drawnRequest;
    Appearance appearance;

    internal override void Paint(Painter painter, float pixelsPerUnit)
    {
        // Must come first: reading Layout brings layoutRequest up to date, which the comparison
        // below relies on.
        var lines = Layout;
        // The colour's alpha is left out and applied when drawing, so a fading text keeps its
        // meshes.
        var look = new Appearance(color.WithAlpha(1), outlineColor, outlineWidth, PixelSize(lines.Size * pixelsPerUnit), shownLetters, Glyphs.Current.Revision);
        if (look != appearance || drawnRequest != layoutRequest)
        {
            MakeMeshes(lines, look);
            (appearance, drawnRequest) = (look with { GlyphRevision = Glyphs.Current.Revision }, layoutRequest);
        }
        // Outlines fade faster: they lie under the letters too and would darken them.
        float alpha = Math.Clamp(color.A, 0, 1), outlineAlpha = alpha * alpha * painter.Opacity;
        foreach (var piece in pieces)
            if (piece.LetterCount > 0) painter.Draw(piece.Mesh, PaintMaterial, piece.Page, Transform.Matrix, Color.White.WithAlpha(piece.IsOutline ? outlineAlpha : alpha));
    }

    // Rounds the sizes of large letters up in steps: each size takes room in the textures, and a growing text would fill them.
    static int PixelSize(float size)
    {
        // 33.1 becomes 33, then 36 in steps of 4; 70 becomes 80 in steps of 16. A result put in
        // again comes out unchanged, so letters of scale 1 keep the size that Paint chose.
        int whole = Math.Clamp((int)MathF.Ceiling(size - 0.25f), 8, 160);
        int step = whole <= 32 ? 1 : whole <= 64 ? 4 : 16;
        return (whole + step - 1) / step * step;
    }

    void MakeMeshes(TextLayout lines, in Appearance look)
    {
        // Empties the pieces but keeps their meshes. A count of 0 also marks where the pieces in
        // use end.
        for (int i = 0; i < pieces.Count; i++) pieces[i] = pieces[i] with { LetterCount = 0 };
        if (look.OutlineWidth > 0 && look.OutlineColor.A > 0) AddLetters(lines, look, isOutline: true);
        AddLetters(lines, look, isOutline: false);
        foreach (var piece in pieces)
        {
            piece.Mesh.Resize(piece.LetterCount * 4, piece.LetterCount * 6);
            piece.Mesh.Changed();
        }
    }

    void AddLetters(TextLayout lines, in Appearance look, bool isOutline)
    {
        var faces = layoutRequest.Font.faces;
        var center = Area.Center;
        foreach (ref readonly var line in lines.Lines)
        {
            int end = Math.Min(line.FirstLetter + line.Count, look.ShownLetters);
            for (int at = line.FirstLetter; at < end; at++)
            {
                ref readonly var letter = ref lines.Letters[at];
                if (LineBreaks.IsSpace(letter.Code) || letter.Face >= faces.Length) continue;
                int pixels = PixelSize(look.PixelSize * letter.Scale);
                // At 32 pixels an outline of 0.07 gives 2.24, and boldness adds 0.7. Thinner
                // outlines are raised to one pixel.
                float fatter = (isOutline ? MathF.Max(1, look.OutlineWidth * pixels) : 0) + (letter.IsBold ? Boldness * pixels : 0);
                if (!Glyphs.Current.TryFind(faces[letter.Face], letter.Code, pixels, fatter, out var glyph)) continue;
                var box = glyph.Box * (lines.Size * letter.Scale);
                var pen = center + new Vector2(letter.X, line.Baseline);
                AddQuad(glyph, new(pen + box.Min, box.Size), isOutline ? look.OutlineColor : letter.Color ?? look.Color, isOutline);
            }
        }
    }

    void AddQuad(in Glyph glyph, Rect area, Color letterColor, bool isOutline)
    {
        // Stops at a piece of the same page and kind, or else at the first empty one. Outlines are
        // added first, so their pieces come earlier in the list and are drawn below.
        int index = 0;
        while (index < pieces.Count && pieces[index].LetterCount > 0 && (pieces[index].IsOutline != isOutline || !ReferenceEquals(pieces[index].Page, glyph.Page))) index++;
        if (index == pieces.Count) pieces.Add(new() { Mesh = new() { Name = "Text" } });
        var piece = pieces[index] with { Page = glyph.Page, LetterCount = pieces[index].LetterCount + 1, IsOutline = isOutline };
        pieces[index] = piece;
        piece.Mesh.SetQuad(piece.LetterCount - 1, area, glyph.Uv, letterColor);
    }
}
