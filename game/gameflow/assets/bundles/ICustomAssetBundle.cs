public partial class AssetBundleCustomManager
{
    /// A bundle that can be loaded and closed without knowing what is in it.
    public interface ICustomAssetBundle
    {
        IEnumerator<Wait> Load();
        void LoadNow();
        void UnloadNow(bool unloadAssets = false);

        /// Whether closing the bundle also unloads the assets taken from it.
        bool NeedUnloadAssets { get; set; }
    }
}
