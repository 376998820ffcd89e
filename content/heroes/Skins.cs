using Brondelix.Content.Puppets;
using static AssetBundleCustomManager;

namespace Brondelix.Content;

/// What else heroes can wear. A skin is the hero's own picture painted anew, with another drawing for his hat and other colours for his cloth.
public sealed class Skins : ContentPart
{
    /// `Hat` is the drawing whose place the file skins/HERO/NAME.svg takes; it has the same view box. `Dyes` are pairs of an old and a new colour.
    record Skin(string Hero, string Name, string Hat = null, string Dyes = "")
    {
        public string Bundle => $"{Hero}_{Name}".ToLowerInvariant();
    }

    static readonly Skin[] all =
    [
        new("Rasko", "Normal"),
        new("Rasko", "Gardener", "calyx", Coat("9fd468 37785a 1b3f38 78b45c 2a5c48") + Scarf("ff8a86 c23a5a 5e1630 e85f6e")),
        new("Rasko", "Toadstool", "calyx", Coat("fff3d6 d8a877 6e4030 f0d4a8 b9835e") + Scarf("c4e678 5a9e52 244a35 8cc653")),
        new("Rasko", "Nightcap", "calyx", Coat("b08ef0 54389a 2a1b52 8868cc 402a7c") + Scarf("ffffff c9d8f5 4c4f96 e4ecff")),
    ];

    // Light, dark, outline, middle, shade; a scarf has no shade.
    static string Coat(string tones) => Dye(tones, "639ee2", "264289", "17204f", "4679c4 5184c9 3f6ab2", "1a2560 1f3474 2f529c");
    static string Scarf(string tones) => Dye(tones, "ffd873", "f08a35 e0692f c9602c b5532a", "7c2a1e", "f7a645");

    static string Dye(string tones, params string[] old) => string.Concat(tones.Split(' ').Zip(old, (tone, those) => string.Concat(those.Split(' ').Select(each => $"{each}>{tone} "))));

    public static SkinData[] Of(string hero) => all.Any(skin => skin.Hero == hero)
        ? [.. all.Where(skin => skin.Hero == hero).Select(skin => new SkinData { Name = skin.Name, skinMatBundleName = skin.Bundle, materialName = skin.Bundle, materialUIName = skin.Bundle })]
        : SkinData.Plain();

    public override void Add(Pack pack)
    {
        foreach (var skin in all)
        {
            var material = Looks.MaterialOf(skin.Hero);
            material.Name = skin.Bundle;
            if (skin.Hat is not null) material.Texture = Paint(skin);
            pack.Bundle(EnsureBundlePath(AssetBundleType.Skin, skin.Bundle), material);
        }
    }

    static Texture Paint(Skin skin)
    {
        string hero = skin.Hero.ToLowerInvariant(), hat = Drawings.FileOf($"skins/{hero}/{skin.Name.ToLowerInvariant()}.svg");
        var dyes = skin.Dyes.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(pair => pair.Split('>')).ToArray();
        return new Atlas("skins/" + skin.Bundle, [Drawings.FileOf("heroes/" + hero)], Read, hat, skin.Dyes).Pages.Single();

        string Read(string file) => Path.GetFileNameWithoutExtension(file) == skin.Hat ? File.ReadAllText(hat)
            : dyes.Aggregate(File.ReadAllText(file), (text, dye) => text.Replace("#" + dye[0], "#" + dye[1]));
    }
}
