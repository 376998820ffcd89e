namespace Brondelix.Content.Puppets;

/// Preview pictures for judging motions while you work on them:
/// `content strip rasko out.png [Run Jump]` paints film strips; with `rasko:gardener` he wears that skin, with `strip2` they are twice as large.
/// `content small out.png` paints the heroes in black.
public static class Previews
{
    /// Paints the preview that the command asks for. Returns false if it asks for something else.
    public static bool Paint(string[] words)
    {
        if (words is ["strip" or "strip2", var name, var strip, .. var motions])
        {
            bool large = words[0] == "strip2";
            string[] who = name.Split(':');
            new FilmStrip(Cast.Make(who[0]), who.Length > 1 ? Skins.TextureOf(who[0], who[1]) : null, columns: large ? 4 : 8,
                width: large ? 392 : 196)
                .Save(strip, motions);
            return true;
        }
        if (words is not ["small", var file]) return false;
        Silhouettes.Save(file, [.. Cast.Heroes.Select(Cast.Make)]);
        return true;
    }
}
