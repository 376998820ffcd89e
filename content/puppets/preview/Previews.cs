namespace Brondelix.Content.Puppets;

/// The pictures on which motions are judged while they grow:
/// `content strip rasko out.png [Run Jump]` paints film strips, of `rasko:gardener` in that skin, `strip2` twice as large, `content small out.png`
/// the heroes in black.
public static class Previews
{
    /// False when the words ask for something else.
    public static bool Paint(string[] words)
    {
        if (words is ["strip" or "strip2", var name, var strip, .. var motions])
        {
            bool large = words[0] == "strip2";
            string[] who = name.Split(':');
            new FilmStrip(Cast.Make(who[0]), who.Length > 1 ? Skins.PictureOf(who[0], who[1]) : null, columns: large ? 4 : 8,
                width: large ? 392 : 196)
                .Save(strip, motions);
            return true;
        }
        if (words is not ["small", var file]) return false;
        Silhouettes.Save(file, [.. Cast.Heroes.Select(Cast.Make)]);
        return true;
    }
}
