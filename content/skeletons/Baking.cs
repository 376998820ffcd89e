namespace Brondelix.Content;

/// Bakes characters into frames.
public static class Baking
{
    /// Bakes the skeleton's clips as the template's baked animator wants them, and packs them where the game looks for them.
    public static void Baked(this Pack pack, SceneObject template, Skeleton skeleton)
    {
        GlobalParam.GlobalGameParam = GameTuning.Game;
        var animator = template.GetBelow<CustomAnimator>(inactiveToo: true);
        if (animator == null) throw new ContentException($"{template} has no CustomAnimator to bake \"{skeleton.Name}\" for");
        animator.skeletonDataAssetName = skeleton.Name;
        var stage = Template(skeleton.Name).With<SkeletonRenderer>(shown => shown.skeleton = skeleton);
        animator.skeletonAnimator = stage.Get<SkeletonRenderer>();
        animator.ParseAllSkeletonData(out _, out _);
        animator.RegisterInitialMesh();
        animator.SerializeAllMeshes();
        string name = CustomAnimator.AssetNameOf(skeleton.Name);
        pack.Bundle(AssetBundleCustomManager.EnsureBundlePath(AssetBundleCustomManager.AssetBundleType.animData, name), new AnimData { Name = name, data = animator.allAnimsData });
        animator.ClearAnimData();
    }
}
