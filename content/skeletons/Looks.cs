namespace Brondelix.Content.Puppets;

/// Puts a character's looks onto an object: place.Shows("Rasko").
public static class Looks
{
    /// With a state for each of its motions; the given one plays at first.
    public static SceneObject Shows(this SceneObject o, string name, string first = "Idle")
    {
        var skeleton = Characters.SkeletonOf(name);
        var graph = new AnimatorGraph { Name = name };
        var layer = graph.Layer("Base");
        foreach (var clip in skeleton.clips.OrderBy(clip => clip.Name != first)) layer.State(clip.Name, clip.Bare());
        var material = new Material("Character") { Name = name, Color = Color.White, Texture = Drawings.Art(skeleton.skins[0].attachments[0].art).texture };
        material.Set("_Flash", Color.White.WithAlpha(0));
        return o.With<MeshRenderer>(m => m.SharedMaterial = material)
            .With<PixelShaderPresets>().With<Animator>(a => a.graph = graph)
            .With<CustomAnimator>(c => (c.skeletonDataAssetName, c.defaultMat) = (name, material));
    }
}
