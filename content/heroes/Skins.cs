using System.Text.RegularExpressions;
using Brondelix.Content.Puppets;
using static AssetBundleCustomManager;

namespace Brondelix.Content;

/// Other clothes for heroes. A skin is the hero's own texture painted again, with other drawings for his hat and his cloth.
public sealed class Skins : ContentPart
{
    public static SkinData[] Of(string hero) => Of(hero, hero);

    /// A hero keeps his skin in his forms.
    public static SkinData[] Of(HeroForm form) => Of(form.Hero, form.Name);

    static SkinData[] Of(string hero, string shown)
    {
        var own = HeroSkinsOf(hero);
        return own.Length == 0 ? SkinData.CreateDefaultSkins() : Array.ConvertAll(own, skin =>
        {
            string bundle = BundleOf(shown, skin);
            return new SkinData { Name = skin.Name, skinMatBundleName = bundle, materialName = bundle, materialUIName = bundle, cape = skin.Cape is null || shown != hero ? null : CapeOf(skin.Cape) };
        });
    }

    // The cape hangs from the shoulders, behind him.
    static SceneObject CapeOf(string art)
    {
        var cloth = Cloths.Hung(art, new(1.5f, -1.7f), length: 3, gust: 5, thread: 0.6f)
            .Tuned<Tavik.Visual.ClothVerlet>(c => c.massGradiant = Curve.Line(0, 0.92f, 1, 0.96f));
        return Template("Cape").With<BoneFollower>(f =>
        {
            (f.boneName, f.offset, f.offsetDependOnFlip, f.followSkeletonFlip) = ("head", new(-2.3f, 1.1f, 0.02f), true, true);
            (f.followBoneRotation, f.followBoneScaleXY) = (false, false);
        }).With<Tavik.Visual.Cape>().Child(cloth);
    }

    static HeroSkin[] HeroSkinsOf(string hero) => ((HeroPuppet)Cast.Make(hero)).Skins;

    static string BundleOf(string hero, HeroSkin skin) => $"{hero}_{skin.Name}".ToLowerInvariant();

    public override void Add(Pack pack)
    {
        foreach (string hero in Cast.Heroes)
            foreach (var skin in HeroSkinsOf(hero))
            {
                AddSkin(pack, hero, skin);
                foreach (var form in Forms.Of(hero)) AddSkin(pack, form.Name, skin);
            }
    }

    static void AddSkin(Pack pack, string shown, HeroSkin skin)
    {
        var material = PuppetLooks.MaterialOf(shown);
        material.Name = BundleOf(shown, skin);
        if (TextureOf(shown, skin.Name) is { } picture) material.Texture = picture;
        pack.Bundle(EnsureBundlePath(AssetBundleType.Skin, material.Name), material);
    }

    /// Returns the texture of a hero, or of one of his forms, in this skin. Returns null for his normal clothes, which are in his own texture.
    public static Texture TextureOf(string shown, string skinName)
    {
        var puppet = Cast.Make(shown);
        var form = puppet as HeroForm;
        string hero = form is null ? shown : form.Hero;
        var skin = Array.Find(HeroSkinsOf(hero), each => each.Name.Equals(skinName, StringComparison.OrdinalIgnoreCase));
        string folder = Drawings.FullPathOf($"skins/{hero}/{skinName}".ToLowerInvariant());
        if (!Directory.Exists(folder)) return null;
        string[] worn = [.. Directory.GetFiles(folder, "*.svg").Where(file => form is null || HeroForm.KeepsClothes(file)).Order(StringComparer.Ordinal)];
        return Paint(BundleOf(shown, skin), worn, form is null ? "" : skin.Dyes, puppet.Folder);
    }

    /// Paints another version of a character's texture. Drawings in `worn` replace those of the same name, and `dyes` changes the colours of all others.
    public static Texture Paint(string name, string[] worn, string dyes, params string[] folders)
    {
        var pairs = dyes.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(pair => pair.Split('>')).ToArray();
        return new Atlas("skins/" + name, [.. folders.Select(Drawings.FullPathOf)], Read, [.. worn, dyes]).Pages.Single();

        string Read(string file)
        {
            string own = File.ReadAllText(file);
            return Array.Find(worn, each => Path.GetFileName(each) == Path.GetFileName(file)) is { } other ? StretchTo(own, File.ReadAllText(other))
                : pairs.Aggregate(own, (text, pair) => text.Replace("#" + pair[0], "#" + pair[1]));
        }
    }

    // Stretches a worn drawing to the frame of the one that it replaces, or the character's parts would lie elsewhere on this texture than on his own.
    static string StretchTo(string replaced, string worn)
    {
        const string tag = "<svg[^>]*(viewBox=\"(\\S+) (\\S+) (\\S+) (\\S+)\")[^>]*>";
        Match frame = Regex.Match(replaced, tag), own = Regex.Match(worn, tag);
        var box = frame.Groups;
        return own.Groups[1].Value == box[1].Value ? worn
            : $"{frame}<svg x=\"{box[2]}\" y=\"{box[3]}\" width=\"{box[4]}\" height=\"{box[5]}\" preserveAspectRatio=\"none\" {own.Groups[1]}>{worn[(own.Index + own.Length)..]}</svg>";
    }
}
