namespace Brondelix.Content;

/// Bakes characters into frames.
public static class Baking
{
    /// Bakes all clips of a skeleton and packs them where the game looks for them. The character that shows them says what it needs,
    /// and gets every bone that something on it follows.
    public static void Baked(this Pack pack, Skeleton skeleton, SceneObject character = null)
    {
        GlobalParam.GlobalGameParam = GameTuning.Game;
        var shown = Template(skeleton.Name).With<SkeletonRenderer>(shown => shown.skeleton = skeleton);
        if (character == null) character = Template(skeleton.Name).With<CustomAnimator>();
        foreach (var follower in character.GetAllBelow<BoneFollower>(inactiveToo: true)) follower.Edited();
        var baker = character.GetBelow<CustomAnimator>(inactiveToo: true);
        baker.skeletonAnimator = shown.Get<SkeletonRenderer>();
        baker.ParseAllSkeletonData(out _, out _);
        baker.RegisterInitialMesh();
        baker.SerializeAllMeshes();
        string name = CustomAnimator.AssetNameOf(skeleton.Name);
        pack.Bundle(AssetBundleCustomManager.EnsureBundlePath(AssetBundleCustomManager.AssetBundleType.animData, name), new AnimData { Name = name, data = baker.allAnimsData });
        (baker.skeletonAnimator, baker.allAnimsData) = (null, new());
    }
}
