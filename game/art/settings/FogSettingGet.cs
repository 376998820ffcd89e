/// Loads the fog's settings when they are first needed.
public static class FogSettingGet
{
    public const string FOGSETTING_NAME = "FogSettingsParam";

    static FogSettings fogSettingParam;

    public static FogSettings FogSettingParam
    {
        get
        {
            // A successful load is kept for later reads. After a failed one the field stays null,
            // so the next read tries and logs again, and callers get null.
            if (fogSettingParam == null) fogSettingParam = Resources.Load<FogSettings>(FOGSETTING_NAME);
            if (fogSettingParam == null) TavikDebug.DebugLog("Cannot find fogsettingPatam, check file");
            return fogSettingParam;
        }
        set => fogSettingParam = value;
    }
}
