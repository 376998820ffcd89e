public partial class AssetBundleCustomManager
{
    /// A bundle from which one set of baked animations is read.
    public class CustomAssetBundle_AnimData(string _BundlePath, AssetBundleType _BundleType, string _AnimDataName) : CustomAssetBundle(_BundlePath, _BundleType)
    {
        public string AnimDataName => _AnimDataName;
        public AnimData AnimData { get; private set; }
        public bool IsContentLoaded => AnimData != null;
        public override bool IsLoaded => IsBundleLoaded && IsContentLoaded;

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
            if (Bundle is null) return;
            try { SetAnimData(Bundle.Get<AnimData>(AnimDataName)); }
            catch (Exception error) { Fail("Error during Async_LoadAnimData : " + error.Message); }
        }

        public IEnumerator<Wait> Async_LoadAnimData()
        {
            if (Bundle is null) yield break;
            var reading = Bundle.GetOverFrames<AnimData>(AnimDataName);
            yield return Wait.For(reading);
            if (reading.Error is null) SetAnimData(reading.Result);
            else Fail("Error during Async_LoadAnimData : " + reading.Error.Message);
        }

        void SetAnimData(AnimData found)
        {
            AnimData = found;
            if (IsContentLoaded)
            {
                TavikDebug.LogAssetBundle("Success to load AnimData : URL:" + BundlePath);
                return;
            }
            HasError = true;
            TavikDebug.LogAssetBundleError("Fail to load AnimData : URL:" + BundlePath);
        }
    }
}
