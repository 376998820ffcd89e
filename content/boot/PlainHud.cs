namespace Brondelix.Content;

/// What a scene has of the HUD when it is opened by itself: the heroes' lanterns, messages, and a bare pause.
public sealed class PlainHud : ContentPart
{
    public override void Add(Pack pack)
    {
        var ui = Template(OpenedAlone.HudName).With<Canvas>(c => c.sortingLayer = 10).With<CanvasScaler>().Add<PlayerUI>();
        HeroPanels.Hang(ui);
        LevelTags.Pause(ui, ui.Object.Part("Menus"));
        ui.pauseMenu.Hanger("UI_MENU/Pause", 256).Tag("UI_MENU/Continue").Calls(ui, nameof(ui.PauseUnPause));
        ui.Object.AsksEveryone();
        HudMenus.Fit(ui);
        pack.Resource(OpenedAlone.HudName, ui.Object);
    }
}
