using Brondelix.Content.Puppets;
using static AssetBundleCustomManager;

namespace Brondelix.Content;

/// Ghosts that repeat a best run: the heroes, pale as moonlight, grown up and as seedlings. A beetle stands for any creature that they steered.
public sealed class TimeGhosts : ContentPart
{
    const string SteeredCreature = "Beetle";
    const float DepthOffset = 0.15f;            // units: living heroes pass in front of the ghosts

    static readonly Color pale = Color.Hex("#cfeaff"), faint = Color.White.WithAlpha(0.68f);

    public override Batch Batch => Batch.Creatures;             // because one of the ghosts is a beetle, and beetles are built in this batch

    public override void Add(Pack pack)
    {
        foreach (string name in Cast.Heroes.Concat(Small).Append(SteeredCreature)) pack.Bundle(EnsureBundlePath(AssetBundleType.Specific, BundleOf(name)), Make(name));
    }

    public static SceneObject WithTimeGhosts(SceneObject o) => o.With<TimeGhostRecorder>().With<TimeGhostManager>(m =>
        (m.recorder, m.allPlayerGhosts, m.allCartoonPlayerGhosts, m.controlledGhost) =
            (o.Get<TimeGhostRecorder>(), [.. Cast.Heroes.Select(Reference)], [.. Small.Select(Reference)], Reference(SteeredCreature)));

    static IEnumerable<string> Small => Cast.Heroes.Select(Seedlings.Of);

    static string BundleOf(string name) => "ghost_" + name.ToLowerInvariant();

    static BundleReference Reference(string name) => new() { bundleType = AssetBundleType.Specific, bundleName = BundleOf(name) };

    static SceneObject Make(string name)
    {
        var ghost = Template(BundleOf(name));
        var looks = new SceneObject("Graphics", ghost.Transform).At(0, 0, DepthOffset).Shows(name, name == SteeredCreature ? "Run" : "Idle");
        var material = looks.Get<CustomAnimator>().defaultMat;
        material.Color = faint;
        material.Set("_Flash", pale.WithAlpha(0.6f));
        foreach (var loose in looks.GetAllBelow<SpriteRenderer>(true)) loose.color = pale.WithAlpha(faint.A);
        return ghost.With<TimeGhost>(g => (g.animObject, g.myAnim) = (looks, looks.Get<Animator>()));
    }
}
