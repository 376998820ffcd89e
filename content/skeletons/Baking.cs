namespace Brondelix.Content;

/// Bakes characters into frames.
public static class Baking
{
    /// Bakes all clips of a skeleton and packs them where the game looks for them. The action chooses bones and clips for special care.
    public static void Baked(this Pack pack, Skeleton skeleton, Action<CustomAnimator> set = null)
    {
        GlobalParam.GlobalGameParam = GameTuning.Game;
        var baker = Template(skeleton.Name).With<SkeletonRenderer>(shown => shown.skeleton = skeleton).With(set).Get<CustomAnimator>();
        baker.ParseAllSkeletonData(out _, out _);
        baker.RegisterInitialMesh();
        baker.SerializeAllMeshes();
        string name = CustomAnimator.AssetNameOf(skeleton.Name);
        pack.Bundle(AssetBundleCustomManager.EnsureBundlePath(AssetBundleCustomManager.AssetBundleType.animData, name), new AnimData { Name = name, data = baker.allAnimsData });
    }
}
