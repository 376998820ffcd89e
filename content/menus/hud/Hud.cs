namespace Brondelix.Content;

/// Everything in front of a level, from back to front. Each piece has a builder of its own in this folder.
public static class Hud
{
    public static PlayerUI Build(SceneObject root)
    {
        var ui = root.With<Canvas>(c => c.sortingLayer = 10).With<CanvasScaler>(s => s.fitsWholePage = true).With<MouseHidder>().Add<PlayerUI>();
        ui.interfaceGO = root.Part("Interface");
        Gauges(ui);
        root.AsksEveryone();
        Story(ui);
        PausePages.AddTo(ui);
        OptionsPage.AddTo(ui);
        PhotoPage.AddTo(ui);
        TouchHud.AddTo(ui);
        HudMenus.AddTo(ui);
        NewsHud.AddSavingIcon(ui);
        FrameRate(ui);
        return ui;
    }

    // Gauges for the heroes, the boss and the finds.
    static void Gauges(PlayerUI ui)
    {
        HeroPanels.AddTo(ui);
        CornerTags.AddTo(ui);
        BossBar.AddTo(ui);
    }

    // News, dialogs and hints.
    static void Story(PlayerUI ui)
    {
        NewsHud.AddTo(ui);
        StoryHud.AddTo(ui);
        SkipLevelHud.AddTo(ui);
    }

    // Sets resolution and frame rate, and shows both to developers.
    static void FrameRate(PlayerUI ui)
    {
        var frames = ui.Object.Part("Frames");
        frames.Part("Text").Put(-330, -34, 640, 56, from: 1, level: 1).LightWords(null, 20, TextAlignment.Right);
        ui.fpsControl = frames.Add<FPSControl>();
        ui.fpsControl.m_FPSColors = Gradient.Between(Palette.Crimson, Palette.Cream);
    }
}
