/// The page for the language, automatic combos and the clock in levels.
public class MiscellaneousOptions : OptionMenu
{
    public StringValueChooser myLangChooser;
    public string languagesTermCategorie = "Languages/";
    public Toggle autoComboToggle, timerToggle;

    string[] allLanguage;

    public override void OnEnabled()
    {
        if (myLangChooser != null)
        {
            allLanguage = [.. Languages.All.Distinct().Select(language => (languagesTermCategorie + language).TrimEnd())];
            (myLangChooser.useTerm, myLangChooser.allPossibleValues) = (true, [.. allLanguage]);
            myLangChooser.SetClosestValueIndex(languagesTermCategorie + Languages.Current);
        }
        if (autoComboToggle != null) autoComboToggle.IsChecked = Options.autoCombo;
        if (timerToggle != null) timerToggle.IsChecked = SaveManager.GetSavedData().displayTimerInGame;
    }

    public override void ApplyAllChanges()
    {
        if (allLanguage is not null && myLangChooser != null && Languages.Find(myLangChooser.GetCurrentValue()) is { } language)
            Languages.Current = Options.textLanguage = language;
        if (autoComboToggle != null) Options.autoCombo = autoComboToggle.IsChecked;
        if (timerToggle != null) SaveManager.GetSavedData().displayTimerInGame = timerToggle.IsChecked;
    }

    public static void SetDefaultSystemLanguage() => Languages.Current = SystemLanguageToLanguageName(Languages.OfSystem);

    public static string SystemLanguageToLanguageName(SystemLanguage language) => language switch
    {
        SystemLanguage.Chinese or SystemLanguage.ChineseSimplified => "Chinese (Simplified)",
        SystemLanguage.ChineseTraditional => "Chinese (Traditional)",
        SystemLanguage.French or SystemLanguage.German or SystemLanguage.Italian or SystemLanguage.Japanese or SystemLanguage.Korean
            or SystemLanguage.Portuguese or SystemLanguage.Russian or SystemLanguage.Spanish => language.ToString(),
        _ => "English",
    };

    /// Returns the language for a console's language code, which may end in null characters.
    public static SystemLanguage GetSwitchSystemLanguage(string switchLanguage) => switchLanguage.ToLowerInvariant().Trim().Split('\0')[0] switch
    {
        "zh-cn" or "zh-tw" => SystemLanguage.Chinese,
        "zh-hans" => SystemLanguage.ChineseSimplified,
        "zh-hant" => SystemLanguage.ChineseTraditional,
        "ko" => SystemLanguage.Korean,
        "fr" or "fr-ca" => SystemLanguage.French,
        "es" or "es-419" => SystemLanguage.Spanish,
        "it" => SystemLanguage.Italian,
        "ru" => SystemLanguage.Russian,
        "de" => SystemLanguage.German,
        "pt" => SystemLanguage.Portuguese,
        "nl" => SystemLanguage.Dutch,
        "ja" => SystemLanguage.Japanese,
        _ => SystemLanguage.English,
    };
}
