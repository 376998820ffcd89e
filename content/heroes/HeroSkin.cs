namespace Brondelix.Content.Puppets;

/// Drawings in art/skins/HERO/NAME replace the hero's drawings of the same names.
/// The hero's other forms use only the drawing of the hat, and get new colours: `Dyes` has pairs of an old and a new colour.
/// `Cape` is a drawing in `art/cloth`.
public sealed record HeroSkin(string Name, string Dyes = "", string Cape = null)
{
    /// Returns pairs of colours for `Dyes`. The first colour in `tones` replaces all colours in the first text of `old`,
    /// the second colour replaces all colours in the second text, and so on.
    public static string Dye(string tones, params string[] old) =>
        string.Concat(tones.Split(' ').Zip(old, (tone, those) => string.Concat(those.Split(' ').Select(each => $"{each}>{tone} "))));
}
