namespace Brondelix.Content.Puppets;

/// Puts a live character onto a canvas: `place.ShowsOnCanvas("Rasko", "Run")`.
public static class CanvasPuppets
{
    public static SceneObject ShowsOnCanvas(this SceneObject o, string name, string motion, float size = 1)
    {
        var skeleton = Characters.SkeletonOf(name);
        var material = new Material("Sprite") { Name = name, Texture = Cast.Make(name).DrawingsTexture };
        o.Transform.LocalScale = new(size);
        return o.With<SkeletonGraphic>(s => (s.skeleton, s.SharedMaterial) = (skeleton, material))
            .With<ClipPlayer>(p => (p.clip, p.unscaled) = (skeleton.FindClip(motion), true));
    }
}
