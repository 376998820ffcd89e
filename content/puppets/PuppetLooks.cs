namespace Brondelix.Content.Puppets;

/// Puts a character's looks onto an object: place.Shows("Rasko").
public static class PuppetLooks
{
    /// Shows a character on the object, with a state for each of its motions. `first` plays first.
    public static SceneObject Shows(this SceneObject o, string name, string first = "Idle")
    {
        var graph = new AnimatorGraph { Name = name };
        var layer = graph.Layer("Base");
        foreach (var clip in Repertoire.Of(name).Clips.OrderBy(clip => clip.Name != first)) layer.State(clip.Name, clip);
        var material = MaterialOf(name);
        o.With<MeshRenderer>(m => m.SharedMaterial = material)
            .With<PixelShaderPresets>().With<Animator>(a => a.graph = graph)
            .With<CustomAnimator>(c => (c.skeletonDataAssetName, c.defaultMat) = (name, material));
        var puppet = Cast.Make(name);
        foreach (var part in puppet.Parts.Where(part => part.IsDetachable)) o.Child(part.Name, mount => AttachPart(mount, puppet, part));
        return o;
    }

    /// Makes the sounds of its motions heard. Without this, a character moves in silence, as in cutscenes, which bring their own sounds.
    public static SceneObject WithSounds(this SceneObject o) => o.With<AnimationEventsHandler>(e => e.eventSound = e.dialogEventSound = e.Transform);

    /// For a boss who only looks on while heroes strike his tail or his tongs: makes his sounds heard, but he doesn't cry out at each blow of a whole team.
    public static SceneObject WithOnlookerSounds(this SceneObject o) => o.WithSounds().Tuned<AnimationEventsHandler>(e => e.repeatAfter = 2);

    /// Lets other things cling to these bones of the character. The bones must be among those that are baked.
    public static SceneObject WithAttachmentBones(this SceneObject o, params string[] bones)
    {
        foreach (string bone in bones)
            o.Child(bone,
                at => at.With<BoneFollower>(f => (f.customAnimator, f.boneName, f.followBoneScaleXY) = (o.Get<CustomAnimator>(), bone, false)));
        return o.With<BoneFollowersRoot>(s => s.Name = BoneFollowersRoot.RootName);
    }

    static void AttachPart(SceneObject mount, Puppet puppet, Part part)
    {
        float size = puppet.DrawingScale * Drawing.UnitsPerWorldUnit;
        var place = Geometry.Turned(part.Place, -part.Bone.Angle) * puppet.DrawingScale;
        mount.With<BoneFollower>(f => (f.customAnimator, f.boneName) = (mount.Transform.Parent.Object.Get<CustomAnimator>(), part.Bone.Name))
            .Child("Drawing", o => o.At(place.X, place.Y, part.Order < 0 ? 0.1f : -0.002f).Scaled(size, size).Turned(part.Angle - part.Bone.Angle)
                .With<SpriteRenderer>(s => s.sprite = Drawings.Art($"{puppet.Folder}/{part.Drawings[0]}")));
    }

    /// Returns a new material each time.
    public static Material MaterialOf(string name)
    {
        var material = new Material("Character") { Name = name, Color = Color.White, Texture = Cast.Make(name).DrawingsTexture };
        material.Set("_Flash", Color.White.WithAlpha(0));
        return material;
    }
}
