// Bundles out of which code takes assets.
public partial class AssetBundleCustomManager      // later: the lists of open bundles, and the lines about their use
{
    public static string GetFolderName(AssetBundleType _Type) => _Type switch
    {
        AssetBundleType.Fx => "allfxs",
        AssetBundleType.Sounds => "allsounds",
        AssetBundleType.animData => "anim_data",
        AssetBundleType.Scene => "allscenes",
        AssetBundleType.AudioMiddleware => "allsounds/banks",
        AssetBundleType.MultiPlayerPrefab => "allskeletons/multiplayer",
        AssetBundleType.Enemy or AssetBundleType.PvpControllable => "enemies",
        AssetBundleType.Video => "videos",
        AssetBundleType.Main => "alwaysloaded",
        AssetBundleType.Skin => "skins",
        AssetBundleType.Specific => "specific",
        AssetBundleType.Gpe => "gpes",
        AssetBundleType.Pvp => "pvp",
        AssetBundleType.Player => "allskeletons",
        _ => throw new InvalidOperationException("Trying to get folder for invalid AssetBundleType !"),
    };

    public static string CleanBundleName(string _BundleName) => _BundleName.Replace('\\', '/');

    /// The bundle's path; the name may be given with or without its folder.
    public static string EnsureBundlePath(AssetBundleType _Type, string _BundleName)
    {
        string folder = GetFolderName(_Type);
        return _BundleName.StartsWith(folder) ? CleanBundleName(_BundleName) : folder + "/" + CleanBundleName(_BundleName);
    }

    /// Loads it at once when it isn't open yet; none when that fails.
    public static Bundle GetResource(AssetBundleType _Type, string _BundleName)
    {
        try { return Bundle.Load(EnsureBundlePath(_Type, _BundleName)); }
        catch (BundleException error)
        {
            TavikDebug.LogAssetBundleError(error.Message);
            return null;
        }
    }

    public static IEnumerator<Wait> LoadResource(AssetBundleType _Type, string _BundleName)
    {
        yield return Wait.For(Bundle.LoadOverFrames(EnsureBundlePath(_Type, _BundleName)));
    }

    /// Closes it; what was taken out of it stays.
    public static void ReleaseResource(AssetBundleType _Type, string _BundleName)
    {
        string path = EnsureBundlePath(_Type, _BundleName);
        foreach (var bundle in Bundle.Opened)
            if (bundle.Path == path)
            {
                bundle.Close();
                return;
            }
    }
}
