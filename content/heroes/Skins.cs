using Brondelix.Content.Puppets;
using static AssetBundleCustomManager;

namespace Brondelix.Content;

/// What else heroes can wear. A skin is the hero's own picture painted anew, with another drawing for his hat and other colours for his cloth.
public sealed class Skins : ContentPart
{
    public static SkinData[] Of(string hero)
    {
        var own = OwnOf(hero);
        return own.Length == 0 ? SkinData.Plain() : Array.ConvertAll(own, skin =>
        {
            string bundle = BundleOf(hero, skin);
            return new SkinData { Name = skin.Name, skinMatBundleName = bundle, materialName = bundle, materialUIName = bundle, cape = skin.Cape is null ? null : CapeOf(skin.Cape) };
        });
    }

    // It hangs from the shoulders, behind him.
    static SceneObject CapeOf(string art)
    {
        var cloth = Cloths.Hung(art, new(2.1f, -0.9f), length: 4.5f, gust: 5, thread: 0.6f);
        return Template("Cape").With<BoneFollower>(f =>
        {
            (f.boneName, f.offset, f.offsetDependOnFlip, f.followSkeletonFlip) = ("head", new(-2.3f, 1.1f, 0.02f), true, true);
            (f.followBoneRotation, f.followBoneScaleXY) = (false, false);
        }).With<Tavik.Visual.Cape>().Child(cloth);
    }

    static HeroSkin[] OwnOf(string hero) => ((HeroPuppet)Cast.Make(hero)).Skins;

    static string BundleOf(string hero, HeroSkin skin) => $"{hero}_{skin.Name}".ToLowerInvariant();

    public override void Add(Pack pack)
    {
        foreach (string hero in Cast.Heroes)
            foreach (var skin in OwnOf(hero))
            {
                var material = Looks.MaterialOf(hero);
                material.Name = BundleOf(hero, skin);
                if (skin.Hat is not null) material.Texture = Paint(material.Name, skin, Drawings.FileOf($"skins/{hero.ToLowerInvariant()}/{skin.Name.ToLowerInvariant()}.svg"), "heroes/" + hero.ToLowerInvariant());
                pack.Bundle(EnsureBundlePath(AssetBundleType.Skin, material.Name), material);
            }
    }

    /// The pictures of a character once more, in other colours. The skin's hat, if it has one, is drawn by that file.
    public static Texture Paint(string name, HeroSkin skin, string hat, params string[] folders)
    {
        var dyes = skin.Dyes.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(pair => pair.Split('>')).ToArray();
        return new Atlas("skins/" + name, [.. folders.Select(Drawings.FileOf)], Read, hat, skin.Dyes).Pages.Single();

        string Read(string file) => skin.Hat is not null && Path.GetFileNameWithoutExtension(file) == skin.Hat ? File.ReadAllText(hat)
            : dyes.Aggregate(File.ReadAllText(file), (text, dye) => text.Replace("#" + dye[0], "#" + dye[1]));
    }
}
