/// Loads the values that all built meshes share, when they are first needed.
public static class MeshBuilderSettingAccess
{
    public const string MeshBuilderSetting_NAME = "MeshBuilderParam";

    static MeshBuilderSetting meshBuilderSetting;

    public static MeshBuilderSetting param
    {
        get
        {
            if (meshBuilderSetting == null) meshBuilderSetting = Resources.Load<MeshBuilderSetting>(MeshBuilderSetting_NAME);
            if (meshBuilderSetting == null) TavikDebug.LogArtSettings($"There is no {MeshBuilderSetting_NAME}");
            return meshBuilderSetting;
        }
        set => meshBuilderSetting = value;
    }
}
