namespace Brondelix.Content;

/// Bakes characters into frames.
public static class PuppetBaking
{
    /// Bakes all clips of a skeleton, and packs them where the game looks for them.
    /// `character` is the object that shows the clips. Its `CustomAnimator` says how to bake them.
    /// Bones are baked too if anything on `character` follows them.
    public static void Bake(this Pack pack, Skeleton skeleton, SceneObject character = null)
    {
        GlobalParam.GlobalGameParam = GameTuning.Game;
        var shown = Template(skeleton.Name).With<SkeletonRenderer>(shown => shown.skeleton = skeleton);
        if (character == null) character = Template(skeleton.Name).With<CustomAnimator>();
        foreach (var follower in character.GetAllBelow<BoneFollower>(inactiveToo: true)) follower.PrepareForBuild();
        var baker = character.GetBelow<CustomAnimator>(inactiveToo: true);
        baker.skeletonAnimator = shown.Get<SkeletonRenderer>();
        baker.ParseAllSkeletonData(out _, out _);
        baker.RegisterInitialMesh();
        baker.SerializeAllMeshes();
        RoundNumbers(baker.allAnimsData);
        string name = CustomAnimator.AssetNameOf(skeleton.Name);
        pack.Bundle(AssetBundleCustomManager.EnsureBundlePath(AssetBundleCustomManager.AssetBundleType.animData, name),
            new AnimData { Name = name, data = baker.allAnimsData });
        (baker.skeletonAnimator, baker.allAnimsData) = (null, new());
    }

    // Rounds to a twelfth of a pixel, and the angles of bones to a sixty-fourth of a degree. Nobody sees more, and the download stays small.
    static void RoundNumbers(CustomAnimator.AllAnimatorData data)
    {
        foreach (var frame in data.data.Values.SelectMany(clip => clip.allFramesData))
        {
            foreach (ref var vertex in frame.vertices.AsSpan())
                vertex = new(new Vector2(To(HalfHelper.HalfToSingle(vertex.x), 256), To(HalfHelper.HalfToSingle(vertex.y), 256)));
            foreach (ref var bone in frame.bones.AsSpan())
                bone = new(To(bone.x, 1024), To(bone.y, 1024), To(bone.rotation, 64), To(bone.scaleX, 1024), To(bone.scaleY, 1024));
        }

        static float To(float value, float steps) => MathF.Round(value * steps) / steps;
    }
}
