namespace Brondelix.Content.Puppets;

/// `Hat` is the drawing whose place the file skins/HERO/NAME.svg takes; it has the same view box. `Dyes` are pairs of an old and a new colour. `Cape` is a drawing of `art/cloth`.
public sealed record HeroSkin(string Name, string Hat = null, string Dyes = "", string Cape = null)
{
    /// Each of the tones takes the place of the old ones in the same place.
    public static string Dye(string tones, params string[] old) => string.Concat(tones.Split(' ').Zip(old, (tone, those) => string.Concat(those.Split(' ').Select(each => $"{each}>{tone} "))));
}
