namespace Brondelix.Content;

/// Messages about saves that may appear when the game starts.
public static class SaveWindows
{
    public static void AddTo(PlayerUI ui)
    {
        Conflict(ui.Object);
        ui.Object.Part("Connecting").With<CanvasGroup>(g => g.alpha = 0).With<NetworkAccountConflictHandler>().Part("Text").Put(0, 0, 800, 60)
            .LightWords(null, 32);
    }

    static void Conflict(SceneObject hud)
    {
        var conflict = hud.Part("Save conflict").Add<SaveConflictHandler>();
        var window = conflict.Object.Part("Window").With<CanvasGroup>().With<Modal>().Veil(0.8f).Off();
        var sheet = window.Part("Sheet").Put(0, 0, 880, 520).Falling().Paper();
        conflict.question = sheet.Part("Question").Put(0, -74, 740, 80, level: 1).Words("Save/Conflict", 40, Palette.Crimson).Get<LocalizedText>();
        (conflict.canvasGroup, conflict.totalLevels) = (window.Get<CanvasGroup>(), Garden.Stages.Count());
        (conflict.localSaveTextTerm, conflict.cloudSaveTextTerm) = ("Save/Summary", "Save/Summary");
        (conflict.localButton, conflict.localAge, conflict.localSaveText) = Choice(-200, nameof(conflict.OnLocalSaveSelect));
        (conflict.cloudButton, conflict.cloudAge, conflict.cloudSaveText) = Choice(200, nameof(conflict.OnCloudSaveSelect));
        sheet.Part("Other").Put(0, 50, 740, 40, level: 0).Words("Save/KeptToo", 24, Palette.Faded);

        (Button, LocalizedText, Text) Choice(float x, string method)
        {
            var age = sheet.Part("Age").Put(x, 104, 350, 40).Words("Save/Newer", 28, Palette.Gain).Get<LocalizedText>();
            var summary = sheet.Part("Summary").Put(x, 20, 350, 124).Words(null, 28).Get<Text>();
            summary.lineHeight = 1.15f;
            return (sheet.TagButton("Save/Local").Put(x, 130, 350, 84, level: 0).Calls(conflict, method).Get<Button>(), age, summary);
        }
    }
}
