namespace Brondelix.Engine;

/// Finds the drawn letters of texts. This basic version finds none, so texts take up room but show nothing.
/// A game with a window uses a subclass that draws letters into textures.
internal class Glyphs
{
    /// The instance in use.
    public static Glyphs Current { get; set; } = new();

    /// Rises when glyphs that were found earlier are gone.
    public int Revision { get; protected set; }

    /// Finds a letter of a face at a size in pixels. With an outline, the letter is drawn fatter by that many pixels on all sides.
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
    public Rect Box;            // relative to the pen's position, in multiples of the font size
}
