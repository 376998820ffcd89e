namespace Brondelix.Engine;

/// Draws the letters of fonts into textures. The window brings its own; without one, texts have lines but show nothing.
internal class Glyphs
{
    /// The one in use.
    public static Glyphs Current { get; set; } = new();

    /// Rises when glyphs found before are gone.
    public int Revision { get; protected set; }

    /// A letter of a face at a size in pixels; with an outline, drawn that many pixels fatter on all sides.
    public virtual bool TryFind(FontFace face, int letter, int size, float outline, out Glyph glyph)
    {
        glyph = default;
        return false;
    }
}

/// A drawn letter: white, to be tinted.
internal struct Glyph
{
    public Texture Page;
    public Rect Uv;             // in the page, 0 to 1 from its lower left
    public Rect Box;            // around the pen, in letter sizes
}
