using Tavik.UI;

/// Hands out the tuning assets and lists of the game. They are loaded once, by name, and shared.
public static class GlobalParam
{
    public const string
        GLOBAL_PARAM_GAME_NAME = "GlobalGameParam",
        GLOBAL_SETTINGS_INFO_NAME = "GlobalSettingsInfo",
        FX_LIST_NAME = "FxList",
        ACHIEVEMENTS_LIST_NAME = "AchievementList",
        BUYABLE_LIST_NAME = "BuyableList",
        FX_MANAGER_NAME = "CharacterFXManager",
        CHECKPOINTS_LIST_NAME = "CheckPointsList",
        Collectible_LIST_NAME = "CollectibleList",
        DEAD_SOUL_PARAM_NAME = "DeadSoulParam",
        DIALOG_LIST_NAME = "DialogList",
        POPUP_DIALOG_LIST_NAME = "PopUpDialogList",
        ERRORLIST_NAME = "ErrorList",
        HINT_LIST_NAME = "HintList",
        LEVEL_DESCRIPTOR_NAME = "GlobalLevelDescriptor",
        LOADING_LIST_NAME = "PreLoadingDataPerMap",
        SCROLL_VIEWER_DATAS_NAME = "ScrollViewerDatas",
        MOBILE_INPUTPARAM_NAME = "MobileInputParam",
        SKILL_LIST_NAME = "SkillList",
        SKIPDIALOG_LIST_NAME = "SkipDialogs",
        SHADER_PRESET_LIST_NAME = "ShaderPresetList",
        UNDERWORLD_SOUL_PARAM_NAME = "UnderWorldSoulParams",
        GLOBAL_PARAM_EDITOR_NAME = "GlobalEditorParam",
        GLOBAL_PARAM_NETWORK_NAME = "GlobalNetworkParam",
        PERMANENT_ADVENTURE_BONUSES = "PermanentAdventureBonuses",
        UNLOCKABLE_LIST_NAME = "UnlockableList";

    public static GlobalGameParam GlobalGameParam { get; set; }
    public static GlobalSettingsInfo GlobalSettingsInfo { get; set; }
    public static FxList FxList { get; set; }
    public static AchievementList AchievementList { get; set; }
    public static BuyableList BuyableList { get; set; }
    public static CharacterFXManager CharacterFXManager { get; set; }
    public static CheckPointsList CheckPointsList { get; set; }
    public static CollectibleList CollectibleList { get; set; }
    public static DeadSoulParam DeadSoulParam { get; set; }
    public static DialogList DialogList { get; set; }
    public static PopUpDialogList PopUpDialogList { get; set; }
    public static ErrorLogViewer ErrorList { get; set; }
    public static HintList HintList { get; set; }
    public static GlobalLevelDescriptor LevelDescriptorList { get; set; }
    public static PreLoadingDataPerMap PreLoadingDataPerMap { get; set; }
    public static ScrollViewerDatas ScrollViewerDatas { get; set; }
    public static MobileInputParam MobileInputParam { get; set; }
    public static SkillList SkillList { get; set; }
    public static SkipDialogsDatas SkipDialogsDatas { get; set; }
    public static PixelShaderPresetsData ShaderPresetList { get; set; }
    public static UnderworldSoulParam UnderWorldSoulParam { get; set; }
    public static UnlockableList UnlockableList { get; set; }

    // Loaded when first asked for.
    static GlobalEditorParam globalEditorParam;
    static GlobalNetworkParam globalNetworkParam;
    static PermanentAdventureBonuses permanentAdventureBonuses;

    public static GlobalEditorParam GlobalEditorParam
    {
        get => globalEditorParam = Load(globalEditorParam, GLOBAL_PARAM_EDITOR_NAME, "Cannot find GlobalEditorParam, check path");
        set => globalEditorParam = value;
    }

    public static GlobalNetworkParam GlobalNetworkParam
    {
        get => globalNetworkParam = Load(globalNetworkParam, GLOBAL_PARAM_NETWORK_NAME, "Cannot find GlobalNetworkParam, check path");
        set => globalNetworkParam = value;
    }

    public static PermanentAdventureBonuses PermanentAdventureBonuses
    {
        get => permanentAdventureBonuses = Load(permanentAdventureBonuses, PERMANENT_ADVENTURE_BONUSES, "Cannot find PermanentAdventureBonuses, check path");
        set => permanentAdventureBonuses = value;
    }

    /// Loads in the background what `LoadAll`, the menus and the first levels will need.
    public static void Preload() => Resources.Preload(
        GLOBAL_PARAM_GAME_NAME, GLOBAL_SETTINGS_INFO_NAME, ACHIEVEMENTS_LIST_NAME, BUYABLE_LIST_NAME, FX_MANAGER_NAME, CHECKPOINTS_LIST_NAME, Collectible_LIST_NAME,
        DEAD_SOUL_PARAM_NAME, DIALOG_LIST_NAME, POPUP_DIALOG_LIST_NAME, ERRORLIST_NAME, HINT_LIST_NAME, LEVEL_DESCRIPTOR_NAME, LOADING_LIST_NAME, SCROLL_VIEWER_DATAS_NAME,
        MOBILE_INPUTPARAM_NAME, SKILL_LIST_NAME, SKIPDIALOG_LIST_NAME, SHADER_PRESET_LIST_NAME, UNDERWORLD_SOUL_PARAM_NAME, UNLOCKABLE_LIST_NAME, GLOBAL_PARAM_EDITOR_NAME, GLOBAL_PARAM_NETWORK_NAME, PERMANENT_ADVENTURE_BONUSES);

    /// Call it once at the start; whatever is already loaded stays. Throws a `BundleException` if an asset is damaged or a vital one is missing.
    public static void LoadAll()
    {
        GlobalGameParam = LoadUndamaged(GlobalGameParam, GLOBAL_PARAM_GAME_NAME, "Cannot find GlobalGameParam, check path", isVital: true);
        GlobalSettingsInfo = LoadUndamaged(GlobalSettingsInfo, GLOBAL_SETTINGS_INFO_NAME, "Cannot find GlobalSettingsInfo, check path", isVital: true);
        if (FxList == null && GlobalGameParam != null) FxList = GlobalGameParam.fxList;
        if (FxList == null) TavikDebug.DebugLog("Cannot find fxList, check path");
        AchievementList = LoadUndamaged(AchievementList, ACHIEVEMENTS_LIST_NAME, "Cannot find achievementList, check path");
        BuyableList = LoadUndamaged(BuyableList, BUYABLE_LIST_NAME, "Cannot find buyableList, check path", isError: true);
        CharacterFXManager = LoadUndamaged(CharacterFXManager, FX_MANAGER_NAME, "Cannot find FX Manager, check path");
        CheckPointsList = LoadUndamaged(CheckPointsList, CHECKPOINTS_LIST_NAME, "Cannot find checkpoints list, check path");
        CollectibleList = LoadUndamaged(CollectibleList, Collectible_LIST_NAME, "Cannot find collectibleList, check path");
        DeadSoulParam = LoadUndamaged(DeadSoulParam, DEAD_SOUL_PARAM_NAME, "Cannot find deadSoulParam, check path");
        DialogList = LoadUndamaged(DialogList, DIALOG_LIST_NAME, "Cannot find DialogList, check path", isError: true);
        PopUpDialogList = LoadUndamaged(PopUpDialogList, POPUP_DIALOG_LIST_NAME, "Cannot find PopUpDialogList, check path", isError: true);
        ErrorList = LoadUndamaged(ErrorList, ERRORLIST_NAME, "Cannot find ErrorList, check path");
        HintList = LoadUndamaged(HintList, HINT_LIST_NAME, "Cannot find HintList, check path", isError: true);
        LevelDescriptorList = LoadUndamaged(LevelDescriptorList, LEVEL_DESCRIPTOR_NAME, "Cannot find GlobalLevelDescriptor, check path", isVital: true);
        PreLoadingDataPerMap = LoadUndamaged(PreLoadingDataPerMap, LOADING_LIST_NAME, "Cannot find LoadingScreenPerMap, check path", isVital: true);
        ScrollViewerDatas = LoadUndamaged(ScrollViewerDatas, SCROLL_VIEWER_DATAS_NAME, "Cannot find Scroll viewer datas, check path", isError: true);
        MobileInputParam = LoadUndamaged(MobileInputParam, MOBILE_INPUTPARAM_NAME, "Cannot find MobileInputParam, check path", isError: true);
        SkillList = LoadUndamaged(SkillList, SKILL_LIST_NAME, "Cannot find Skill List, check path", isError: true);
        SkipDialogsDatas = LoadUndamaged(SkipDialogsDatas, SKIPDIALOG_LIST_NAME, "Cannot find SkipDialogs, check path", isError: true);
        ShaderPresetList = LoadUndamaged(ShaderPresetList, SHADER_PRESET_LIST_NAME, "Cannot find PixelShaderPresetsData, check path");
        UnderWorldSoulParam = LoadUndamaged(UnderWorldSoulParam, UNDERWORLD_SOUL_PARAM_NAME, "Cannot find underWorldSoulParam, check path");
    }

    public static void LoadUnlockableList() =>
        UnlockableList = Load(UnlockableList, UNLOCKABLE_LIST_NAME, "Cannot find unlockableList, check path", isError: true);

    static readonly HashSet<string> reportedMissing = new();

    static T Load<T>(T present, string name, string missing, bool isError = false) where T : Asset
    {
        if (present != null) return present;
        var found = Resources.Load<T>(name);
        if (found == null && reportedMissing.Add(name)) ReportMissing(missing, isError);
        return found;
    }

    static T LoadUndamaged<T>(T present, string name, string missing, bool isError = false, bool isVital = false) where T : Asset
    {
        if (present != null) return present;
        if (Resources.Exists(name) || isVital) return Resources.LoadRequired<T>(name);
        ReportMissing(missing, isError);
        return null;
    }

    static void ReportMissing(string line, bool isError)
    {
        if (isError) TavikDebug.DebugLogError(line);
        else TavikDebug.DebugLog(line);
    }
}
