using Tavik.Visual;

// The panel for the photo's brightness, its filter, and the logo and frame over it.
public partial class PhotoMode
{
    public ArtSetting exposureArtSettings;
    public Slider exposureSlider, filterBlendSlider;
    public List<ArtSetting> artsettingFilters = new();
    public StringValueChooser filterValueChooser, logoValueChooser, frameValueChooser;
    [I2Term] public string filterTerm = "", noFilterTerm = "", logoTerm = "", noLogoTerm = "", frameTerm = "", noFrameTerm = "";
    public List<SceneObject> logoList = new(), frameList = new();

    float filterBlendValue = 1;
    int currentFilterIndex, currentLogoIndex, currentFrameIndex;
    ArtSetting currentFilter;

    public void ShowHidePanel()
    {
        Audio.Fire(Sounds.menu_validateLightSoundEvent);
        panelOpen = !panelOpen;
        settingPanel.SetActive(panelOpen);
        if (panelAnimator != null) panelAnimator.SetBool(openPanelAnimParam, panelOpen);
        if (panelOpen && advancedSettingsFirstItem != null) Selection.Reselect(advancedSettingsFirstItem.Object);
        else if (!panelOpen) Selection.Clear();
    }

    void InitAdvancedSettings()
    {
        exposureArtSettings.exposure = exposureSlider.Value = filterBlendSlider.Value = filterBlendValue = 1;
        foreach (var filter in artsettingFilters) filter.Object.Active = false;
        ResetChooser(filterValueChooser, noFilterTerm, filterTerm, artsettingFilters.Count);
        (currentFilterIndex, currentFilter) = (0, null);
        ResetChooser(logoValueChooser, noLogoTerm, logoTerm, logoList);
        ResetChooser(frameValueChooser, noFrameTerm, frameTerm, frameList);
        currentLogoIndex = currentFrameIndex = 0;
    }

    static void ResetChooser(StringValueChooser chooser, string none, string one, List<SceneObject> shown)
    {
        foreach (var each in shown) each.Active = false;
        if (chooser != null) ResetChooser(chooser, none, one, shown.Count);
    }

    static void ResetChooser(StringValueChooser chooser, string none, string one, int count)
    {
        chooser.allPossibleValues = [Languages.Translate(none)];
        for (int number = 1; number <= count; number++) chooser.allPossibleValues.Add($"{Languages.Translate(one)} {number}");
        chooser.SetAsIndex(0);
    }

    void UpdateAdvancedSetting()
    {
        exposureArtSettings.exposure = exposureSlider.Value;
        filterBlendValue = filterBlendSlider.Value;
        if (filterValueChooser.currentIndex != currentFilterIndex)
        {
            if (currentFilter != null) currentFilter.Object.Active = false;
            currentFilterIndex = filterValueChooser.currentIndex;
            currentFilter = currentFilterIndex > 0 ? artsettingFilters[currentFilterIndex - 1] : null;
            if (currentFilter != null) currentFilter.Object.Active = true;
        }
        if (currentFilter != null) currentFilter.blendFactor = filterBlendValue;
        Follow(logoValueChooser, logoList, ref currentLogoIndex);
        Follow(frameValueChooser, frameList, ref currentFrameIndex);
    }

    static void Follow(StringValueChooser chooser, List<SceneObject> shown, ref int current)
    {
        if (chooser == null || chooser.currentIndex == current) return;
        if (current > 0) shown[current - 1].Active = false;
        current = chooser.currentIndex;
        if (current > 0) shown[current - 1].Active = true;
    }

    /// Resets both the camera and the settings.
    public void ResetToDefault()
    {
        ReinitPreviousCameraParameters();
        ResetOffsets();
        InitAdvancedSettings();
    }

    public void ResetCameraButton()
    {
        Audio.Fire(Sounds.menu_switchLightSoundEvent);
        ResetOffsets();
    }

    public void ResetSettingsButton()
    {
        Audio.Fire(Sounds.menu_switchLightSoundEvent);
        InitAdvancedSettings();
    }
}
