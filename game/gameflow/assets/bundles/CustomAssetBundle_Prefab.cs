public partial class AssetBundleCustomManager
{
    /// A bundle of templates. After loading, the first template gets its baked animations.
    public class CustomAssetBundle_Prefab(string _BundlePath, AssetBundleType _BundleType) : CustomAssetBundle<SceneObject>(_BundlePath, _BundleType)
    {
        /// Whether something in the current or coming level needs this bundle, even if the level doesn't list it.
        public bool IsReferenced { get; set; }

        public override void Load()
        {
            base.Load();
            Sync_LoadAnimData();
        }

        public override void Sync_Load()
        {
            base.Sync_Load();
            Sync_LoadAnimData();
        }

        public override IEnumerator<Wait> Async_Load()
        {
            yield return Wait.For(base.Async_Load());
            yield return Wait.For(Async_LoadAnimData());
        }

        public void Sync_LoadAnimData()
        {
            if (IsContentLoaded) CustomAnimator.Sync_FillAnimationData(Content);
        }

        public IEnumerator<Wait> Async_LoadAnimData()
        {
            if (IsContentLoaded) yield return Wait.For(CustomAnimator.Async_FillAnimationData(Content));
        }
    }
}
