// Where a bundle lies, by its type and name.
public partial class AssetBundleCustomManager
{
    /// <summary>
    /// Filled by the first call of GetDirectoryDependingOnPlatform and then kept; a later change of
    /// Bundle.Root has no effect on it.
    /// </summary>
    static string s_AssetBundleFolderRoot;

    /// <summary>
    /// Enemy and PvpControllable share a folder, so a path alone doesn't tell the type, and lookups
    /// compare both. BadType has no folder and throws.
    /// </summary>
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

    /// <summary>
    /// Paths are compared as text, so they must all use the same slash.
    /// </summary>
    public static string CleanBundleName(string _BundleName) => _BundleName.Replace('\\', '/');

    /// The bundle's path; the name may be given with or without its folder.
    public static string EnsureBundlePath(AssetBundleType _Type, string _BundleName)
    {
        // For the type Enemy, "wolf" and "enemies\wolf" both become "enemies/wolf". Passing that
        // result in again changes nothing.
        string folder = GetFolderName(_Type);
        return CleanBundleName(_BundleName.StartsWith(folder) ? _BundleName : Path.Combine(folder, _BundleName));
    }

    public static string GetDirectoryDependingOnPlatform() => s_AssetBundleFolderRoot ??= CleanBundleName(Bundle.Root);
}
