/// Loads the settings of built grounds when they are first needed.
public static class FriezeSettingGet
{
    public const string FRIEZESETTING_NAME = "FriezeSettingParam";

    static FriezeSetting friezeSettingParam;

    public static FriezeSetting FriezeSettingParam
    {
        get
        {
            // Loads only while the field is null, so a value assigned beforehand is used instead
            // of the asset.
            if (friezeSettingParam == null) friezeSettingParam = Resources.Load<FriezeSetting>(FRIEZESETTING_NAME);
            if (friezeSettingParam == null) TavikDebug.DebugLog("Cannot find friezeSettingParam, check file");
            return friezeSettingParam;
        }
        // Assigning null makes the next read load the asset again.
        set => friezeSettingParam = value;
    }
}
