/// Holds the pages of the options, and saves all their changes at once.
public class OptionSettingsMenu : OptionGlobalSubMenu
{
    public Platform[] platforms = [];
    public SceneObject[] objectToDisableOnPlatform = [];        // hidden on these platforms
    public Selectable alternativeFirstSelectedItem;             // selected first on these platforms
    public SceneObject[] objectToDisableOnMobile = [];

    OptionMenu[] optionsMenu = [];

    public override void OnWake()
    {
        optionsMenu = [.. Object.GetAllBelow<OptionMenu>()];
        HideUnsupportedOptions();
    }

    public override void OnEnabled()
    {
        HideUnsupportedOptions();
        SelectFirstItem();
    }

    void HideUnsupportedOptions()
    {
        bool isListed = platforms.Contains(App.Platform);
        objectToDisableOnPlatform.SetActive(!isListed);
        if (isListed) firstSelectedItem = alternativeFirstSelectedItem;
        objectToDisableOnMobile.SetActive(false);
    }

    public override void ApplyModification()
    {
        foreach (var page in optionsMenu)
            if (page.Object.ActiveInHierarchy) page.ApplyAllChanges();
        SaveManager.SaveNormalSave();
    }

    public override void ReinitModification()
    {
        foreach (var page in optionsMenu)
            if (page.Object.Active) page.OnEnabled();
    }
}
