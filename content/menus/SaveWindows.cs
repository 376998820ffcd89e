namespace Brondelix.Content;

/// What the start of the game may have to say about saves, and the line about frames for the game's makers.
public static class SaveWindows
{
    const int Levels = 14;

    public static void Hang(PlayerUI ui)
    {
        Conflict(ui.Object);
        ui.Object.Part("Connecting").With<CanvasGroup>(g => g.alpha = 0).With<NetworkAccountConflictHandler>().Part("Text").Put(0, 0, 800, 60).LightWords(null, 32);
        var frames = ui.Object.Part("Frames");
        frames.Part("Text").Put(-330, -34, 640, 56, from: 1, level: 1).LightWords(null, 20, TextSide.Right);
        ui.fpsControl = frames.Add<FPSControl>();
        ui.fpsControl.m_FPSColors = Gradient.Between(Palette.Crimson, Palette.Cream);
    }

    static void Conflict(SceneObject hud)
    {
        var conflict = hud.Part("Save conflict").Add<SaveConflictHandler>();
        var window = conflict.Object.Part("Window").With<CanvasGroup>().With<Modal>().Veil(0.8f).Off();
        var sheet = window.Part("Sheet").Put(0, 0, 820, 420).Falling().Paper();
        sheet.Part("Title").Put(0, -76, 680, 76, level: 1).Words("Save/Conflict", 40, Palette.Crimson);
        (conflict.canvasGroup, conflict.totalLevels) = (window.Get<CanvasGroup>(), Levels);
        (conflict.localSaveTextTerm, conflict.cloudSaveTextTerm) = ("Save/Summary", "Save/Summary");
        conflict.localSaveText = Choice(-190, "Save/Local", nameof(conflict.OnLocalSaveSelect));
        conflict.cloudSaveText = Choice(190, "Save/Cloud", nameof(conflict.OnCloudSaveSelect));

        Text Choice(float x, string term, string method)
        {
            sheet.Tag(term).Put(x, 96, 330, 80, level: 0).Calls(conflict, method);
            var summary = sheet.Part("Summary").Put(x, 10, 330, 110).Words(null, 28).Get<Text>();
            summary.lineHeight = 1.15f;
            return summary;
        }
    }
}
