namespace Brondelix.Content;

/// The menu gallery's second page: buttons that are greyed out or hidden, depending on where the game runs, who plays it, and which button is held.
static class ConditionalButtonsPage
{
    public static SceneObject AddTo(PlayerUI ui, MenuGallery gallery)
    {
        var page = ui.Object.Page(BackButtonOverrideAndroid.OptionsMenuName);
        page.Part("Veil").Veil(0.5f);
        var tags = page.Hanger("Gallery/More", 236);
        var fold = tags.TagButton("Gallery/Fold", icon: "icons/scroll");
        SceneObject[] folded = [.. Enumerable.Range(0, 2).Select(_ => tags.TagButton("Gallery/Leaf").Calls(gallery, nameof(gallery.Toast)))];
        fold.Calls(tags.Add<ToggleButtonGroup>(g => g.m_Buttons = folded), nameof(ToggleButtonGroup.ToggleButtons));
        ConditionalTags(tags, gallery);

        var screen = page.Add<AllOptionsMenu>(s => s.firstSelectedObjets = [fold]);
        var back = tags.TagButton("UI_MENU/Back", icon: "icons/door").WithoutPressSound().Calls(screen, nameof(screen.CancelButtonPressed));
        AddSecretButton(page, tags, back.Get<Button>(), gallery);
        page.Help((ActionId.Select, "Gallery/Hold"), (ActionId.MenuCancel, "UI_MENU/Back"));
        return page;
    }

    static void ConditionalTags(SceneObject tags, MenuGallery gallery)
    {
        var phones = tags.TagButton("Gallery/Phones").Get<Button>();
        tags.With<DisableButtonDependingOnPlatform>(d =>
            (d.disableButtonTextColor, d.disableOnThisPlatform) = (Palette.Faded, [new() { platform = Platform.WindowsDesktop, buttonToDisable = [phones] }]));
        var makers = tags.TagButton("Gallery/Makers", icon: "icons/tick").Calls(gallery, nameof(gallery.Toast));
        tags.With<ToggleWithSettings>(t =>
            (t.target, t.settingsToTest, t.stateIfSettingsMatch, t.invertIfSettingDontMatch) =
                (makers, ToggleWithSettings.ToggleCheck.Debug, true, true));
    }

    // Holding the select button shows a hidden button above the back button.
    static void AddSecretButton(SceneObject page, SceneObject tags, Button back, MenuGallery gallery)
    {
        var hidden = page.TagButton("Gallery/Secret", icon: "icons/scroll").Calls(gallery, nameof(gallery.Toast)).Get<Button>();
        tags.With<SecretMenuCommand>(s =>
            (s.platform, s.triggerButton, s.secretButton, s.hiddenButton, s.referenceButton) = (Platform.WindowsDesktop, ActionId.Select, true, hidden, back));
    }
}
