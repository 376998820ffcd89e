public partial class AssetBundleCustomManager
{
    /// A bundle that can be loaded and closed without knowing what is in it.
    public interface ICustomAssetBundle
    {
        IEnumerator<Wait> Load();
        void LoadNow();
        void UnloadNow(bool unloadAssets = false);

        /// Whether closing it later frees what was taken out of it too.
        bool NeedUnloadAssets { get; set; }
    }
}
