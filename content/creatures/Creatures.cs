using Brondelix.Content.Puppets;
using static AssetBundleCustomManager;

namespace Brondelix.Content;

/// All creatures, ready to be spawned.
public sealed class Creatures : ContentPart
{
    [KeepOnReset] static readonly Dictionary<string, SceneObject> templates = new();

    public override Batch Batch => Batch.Creatures;

    public override void Add(Pack pack)
    {
        foreach (string name in Cast.Creatures)
        {
            string kind = ((Creature)Cast.Make(name)).Kind;
            if (!Subclasses.All<Sounding.CreatureVoice>().Any(voice => voice.Kind == kind))
                throw new ContentException($"{name} has no voice: write the CreatureVoice of a \"{kind}\", like those in the other creatures' folders");
            pack.Bundle(EnsureBundlePath(AssetBundleType.Enemy, name.ToLowerInvariant()), Of(name));
        }
    }

    public static BundleReference Reference(string name) => new() { bundleType = AssetBundleType.Enemy, bundleName = name.ToLowerInvariant() };

    /// Returns the creature's template. All callers get the same one, so don't change it.
    public static SceneObject Of(string name)
    {
        if (!templates.TryGetValue(name, out var template)) templates[name] = template = Make(name);
        return template;
    }

    /// Makes a new template, which the caller may change.
    public static SceneObject Make(string name)
    {
        var creature = (Creature)Cast.Make(name);
        var made = creature.Make();
        return creature is Boss || made.Get<AI2DController>() == null ? made : made.With<GoesHome>();
    }
}
