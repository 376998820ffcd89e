/// What players chose on this machine: who has the keyboard, and options that are saved as soon as they are set.
public static class GameOption
{
    public enum AudioLanguage { English = 0, Chinese = 1 }

    const int Players = 4;
    const string ShakingKey = "CameraShake";        // percent
    const string ChosenKey = "keyboardChosen", TouchKey = "touchControls", FingerKey = "mouseIsFinger";

    static OptionsSaveValues Options => SaveManager.GetSavedData().optionsGameValues;

    /// How much of the camera's shaking is shown, 0 to 1.
    public static float Shaking
    {
        get => Math.Clamp(StoredSettings.GetNumber(ShakingKey, 100), 0, 100) / 100f;
        set
        {
            StoredSettings.Set(ShakingKey, (int)MathF.Round(value * 100));
            StoredSettings.Save();
        }
    }

    /// Stick and buttons for fingers lie over the game.
    public static bool TouchControls { get => StoredSettings.GetNumber(TouchKey) == 1; set => Keep(TouchKey, value); }

    /// So that they can be tried without a touch screen.
    public static bool MouseIsFinger
    {
        get => Input.MouseActsAsFinger;
        set => Keep(FingerKey, Input.MouseActsAsFinger = value);
    }

    static void Keep(string key, bool isOn)
    {
        StoredSettings.Set(key, isOn ? 1 : 0);
        StoredSettings.Save();
    }

    /// Players have said who holds the keyboard: it is no longer shared out by itself.
    public static bool IsKeyboardChosen { get; set; }

    static string KeyOf(InputPlayer player) => "keyboardPlayer" + (player.Id + 1);

    public static void LoadAllOptions()
    {
        if (App.Platform != Platform.WindowsDesktop) return;
        Input.MouseActsAsFinger = StoredSettings.GetNumber(FingerKey) == 1;
        IsKeyboardChosen = StoredSettings.GetNumber(ChosenKey) == 1;
        var owner = Input.Players.Take(Players).FirstOrDefault(static player => StoredSettings.GetNumber(KeyOf(player)) == 1);
        if (owner is not null) owner.Take(Input.Keyboard);
        else if (Input.Keyboard.Owner is { } holder && StoredSettings.Has(KeyOf(holder))) holder.Drop(Input.Keyboard);
    }

    public static void SaveControlMapping()
    {
        foreach (var player in Input.Players.Take(Players)) StoredSettings.Set(KeyOf(player), player.HasKeyboard ? 1 : 0);
        StoredSettings.Set(ChosenKey, IsKeyboardChosen ? 1 : 0);
        StoredSettings.Save();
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
