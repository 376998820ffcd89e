using Brondelix.Content.Puppets;
using static AssetBundleCustomManager;

namespace Brondelix.Content;

/// The twins of all creatures that heroes can ride, and the colours that each hero gives them.
public sealed class Mounts : ContentPart
{
    static IEnumerable<Creature> TameableCreatures => Cast.Creatures.Select(name => (Creature)Cast.Make(name)).Where(creature => creature.Coats is not null);

    public static string NameOf(string creature) => creature + "Ridden";

    public override Batch Batch => Batch.Creatures;

    public override void Add(Pack pack)
    {
        foreach (var creature in TameableCreatures)
        {
            pack.Bundle(EnsureBundlePath(AssetBundleType.Enemy, NameOf(creature.Name).ToLowerInvariant()), creature.MakeMount());
            for (int hero = 0; hero < Cast.Heroes.Length; hero++)
                pack.Bundle(EnsureBundlePath(AssetBundleType.Skin, CoatOf(creature, hero)), Coat(creature, hero));
        }
    }

    static string CoatOf(Creature creature, int hero) => $"{creature.Kind}_{Cast.Heroes[hero]}".ToLowerInvariant();

    static Material Coat(Creature creature, int hero)
    {
        var material = PuppetLooks.MaterialOf(creature.Name);
        material.Name = CoatOf(creature, hero);
        material.Texture = Skins.Paint(material.Name, [], creature.Coats[hero], creature.Folder, "creatures/common");
        return material;
    }

    public static SkinData[] CoatsOf(Creature creature) => creature.Coats is null ? SkinData.CreateDefaultSkins()
        : [new() { Name = "Wild" }, .. Enumerable.Range(0, Cast.Heroes.Length).Select(hero =>
        new SkinData { Name = Cast.Heroes[hero], skinMatBundleName = CoatOf(creature, hero), materialName = CoatOf(creature, hero), materialUIName = CoatOf(creature, hero) })];
}
