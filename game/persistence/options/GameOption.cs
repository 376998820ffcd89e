/// Options, saved as soon as they are set: some only for this machine, others in the players' save.
public static class GameOption
{
    public enum AudioLanguage { English = 0, Chinese = 1 }

    const string ShakingKey = "CameraShake";        // percent
    const string TouchKey = "touchControls", MouseActsAsFingerKey = "mouseIsFinger", HeroKey = "lastHero";

    static OptionsSaveValues Options => SaveManager.GetSavedData().optionsGameValues;

    /// How much of the camera's shaking is shown, 0 to 1.
    public static float CameraShake
    {
        get => Math.Clamp(StoredSettings.GetNumber(ShakingKey, 100), 0, 100) / 100f;
        set
        {
            StoredSettings.Set(ShakingKey, (int)MathF.Round(value * 100));
            StoredSettings.Save();
        }
    }

    /// The hero that the first player played last. It is saved together with the players' progress, or when the game ends.
    public static int LastPlayedHero { get => Math.Clamp(StoredSettings.GetNumber(HeroKey), 0, (int)PlayerType.Pellwin); set => StoredSettings.Set(HeroKey, value); }

    /// Whether touch controls, a stick and buttons, are drawn over the game.
    public static bool TouchControls { get => StoredSettings.GetNumber(TouchKey) == 1; set => SaveSwitch(TouchKey, value); }

    /// Lets the mouse act as a finger, to try the touch controls without a touch screen.
    public static bool MouseActsAsFinger
    {
        get => Input.MouseActsAsFinger;
        set => SaveSwitch(MouseActsAsFingerKey, Input.MouseActsAsFinger = value);
    }

    static void SaveSwitch(string key, bool isOn)
    {
        StoredSettings.Set(key, isOn ? 1 : 0);
        StoredSettings.Save();
    }

    public static void LoadAllOptions()
    {
        if (App.Platform != Platform.WindowsDesktop) return;
        Input.MouseActsAsFinger = StoredSettings.GetNumber(MouseActsAsFingerKey) == 1;
    }

    public static IReadOnlyList<Resolution> GetAllPosibleResolutions() => Screen.Resolutions;

    public static void SetNewResolution(int width, int height, bool fullscreen)
    {
        Screen.SetResolution(width, height, fullscreen);
        SaveResolution(width, height, fullscreen);
    }

    public static void SaveResolution(int newResW, int newResH, bool fullScreen) => Save(options => (options.resolutionW, options.resolutionH, options.fullScreen) = (newResW, newResH, fullScreen));
    public static void SetNewTargetFPS(int newTarget) => Save(options => options.fpsTarget = newTarget);
    public static void SetNewMusicVolume(float newVolume) => Save(options => options.musicVolume = newVolume);
    public static void SetNewSFXVolume(float newVolume) => Save(options => options.SFXVolume = newVolume);
    public static void SetNewLanguage(string newLang) => Save(options => options.textLanguage = newLang);
    public static void SetNewAudioLanguage(string newLang) => Save(options => options.AudioLanguage = newLang);

    static void Save(Action<OptionsSaveValues> change)
    {
        change(Options);
        SaveManager.SaveNormalSave();
    }
}
