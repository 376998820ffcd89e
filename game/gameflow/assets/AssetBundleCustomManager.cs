// later: the manager.
public partial class AssetBundleCustomManager : SingletonTavik<AssetBundleCustomManager>
{
    public enum AssetBundleType
    {
        BadType = 0, Fx = 1, Sounds = 2, animData = 3, Scene = 4, AudioMiddleware = 5, MultiPlayerPrefab = 6, Enemy = 7, Video = 8,
        Main = 9, Skin = 10, Specific = 11, Gpe = 12, Pvp = 13, PvpControllable = 14, Player = 15,
    }
}
