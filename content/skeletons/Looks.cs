namespace Brondelix.Content.Puppets;

/// Puts a character's looks onto an object: place.Shows("Rasko").
public static class Looks
{
    /// With a state for each of its motions; the first one plays.
    public static SceneObject Shows(this SceneObject o, string name)
    {
        var skeleton = Characters.SkeletonOf(name);
        var graph = new AnimatorGraph { Name = name };
        var layer = graph.Layer("Base");
        foreach (var clip in skeleton.clips) layer.State(clip.Name, clip.Bare());
        var material = new Material("Sprite") { Name = name, Texture = Drawings.Art(skeleton.skins[0].attachments[0].art).texture };
        return o.With<MeshRenderer>(m => m.SharedMaterial = material)
            .With<Animator>(a => a.graph = graph)
            .With<CustomAnimator>(c => (c.skeletonDataAssetName, c.defaultMat) = (name, material));
    }
}
