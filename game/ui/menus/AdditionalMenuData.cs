/// A menu that fills the screen, and where its template lies.
public class AdditionalMenuData
{
    public enum AdditionalMenuType
    {
        MapSelector = 0, LevelEnd = 1, SkinSelector = 2, ScrollViewer = 3, Credits = 4, PVP = 5, PVPEnd = 6, Musician = 7, MoveList = 8, SkillTree = 9,
    }

    public AdditionalMenuType menuType;
    public AssetBundleCustomManager.AssetBundleType assetbundletype;
    public string bundleName = "";
    public string objectName = "", editorPath = "";
}
