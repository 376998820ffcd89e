/// What players chose in the options.
public class OptionsSaveValues
{
    public class MobileCustomTouchControllerElement
    {
        public float xPos, yPos, size;
    }

    public float exposureLevel;
    public int fpsTarget = 45;
    public int qualityPreset = -1;                      // -1 until the first start has chosen one
    public bool benchmarkDone;
    public float musicVolume = -1, SFXVolume = -1;      // decibels
    public string audioLanguage = "English";
    public string textLanguage = " ";                   // a blank means that none was chosen
    public int resolutionW = Screen.Width, resolutionH = Screen.Height;
    public bool fullScreen = true;
    public bool vibration = true;
    public bool autoCombo;                              // keeps attacking while the button is held
    public List<MobileCustomTouchControllerElement> customTouchControllerInfo = new();

    public string AudioLanguage
    {
        get => audioLanguage is null or "" or " " ? "English" : audioLanguage;
        set => audioLanguage = value;
    }

    public void LoadAllOptions()
    {
        TavikDebug.DebugLog("load, Option music : " + musicVolume + " Fx : " + SFXVolume);
        GlobalAudioManager.SetMusicVolume(LimitVolume(musicVolume));
        GlobalAudioManager.SetSFXVolume(LimitVolume(SFXVolume));
        if (Languages.Find(textLanguage) is { } language) Languages.Current = language;
        if (PlayerUI.Current.Is(out var hud) && hud.fpsControl != null) hud.fpsControl.ChangeTargetFPS(fpsTarget);
        if (SaveManager.singleton.Is(out var saves)) saves.Run(PlaceTouchControls());
    }

    static IEnumerator<Wait> PlaceTouchControls()
    {
        while (PlayerUI.Current == null) yield return Wait.NextFrame;
        if (PlayerUI.Current.customizableTouchManager.Is(out var controls)) controls.LoadElementValuesFromSave();
    }

    // A damaged save could contain a volume that hurts the players' ears.
    static float LimitVolume(float decibels) => Math.Clamp(decibels, -80, 20);
}
