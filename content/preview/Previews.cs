namespace Brondelix.Content.Puppets;

/// The pictures on which motions are judged while they grow:
/// `content strip rasko out.png [Run Jump]` paints film strips, `strip2` twice as large, `content small out.png` the heroes in black.
public static class Previews
{
    static readonly Dictionary<string, Func<Puppet>> puppets = new()
    {
        ["rasko"] = () => new Rasko(),
        ["yestin"] = () => new Yestin(),
        ["borrak"] = () => new Borrak(),
        ["pellwin"] = () => new Pellwin(),
        ["beetle"] = () => new Beetle(),
    };

    /// False when the words ask for something else.
    public static bool Paint(string[] words)
    {
        if (words is ["strip" or "strip2", var name, var strip, .. var motions])
        {
            bool large = words[0] == "strip2";
            new FilmStrip(puppets[name](), columns: large ? 4 : 8, width: large ? 392 : 196).Save(strip, motions);
            return true;
        }
        if (words is not ["small", var file]) return false;
        Silhouettes.Save(file, new Rasko(), new Yestin(), new Borrak(), new Pellwin());
        return true;
    }
}
