namespace Brondelix.Content;

/// Shows in cutscenes which button makes them run faster. Its arrowheads move at the speed of the scene.
public static class FastForwardPrompt
{
    public static SceneObject WithFastForward(this SceneObject managers)
    {
        var manager = managers.Add<CinematicManager>();
        var canvas = new SceneObject("Fast forward", managers.Transform).With<Canvas>(c => c.sortingLayer = 10).With<CanvasScaler>(s => s.fitsWholePage = true);
        var prompt = canvas.Part("Prompt").Put(-110, 46, 220, 80, from: 1, level: 0).PointerButton().Off();
        prompt.Calls(manager, nameof(manager.OnSkipCineButtonDown));
        (manager.skipButtonRoot, manager.skipButtonCanvasGroup) = (prompt, prompt.Add<CanvasGroup>(g => g.alpha = 0));
        // a key with a long name grows to the left
        prompt.Part("Button").Put(-86, 0, 50, 50, from: 1).Glyph(ActionId.MenuCancel).Get<CanvasRect>().Pivot = new(1, 0.5f);
        var arrows = prompt.Part("Arrows").Put(-48, 0, 60, 44, from: 1)
            .With<ClipPlayer>(p => p.clip = new ObjectClip("Run", 1.6f, loops: true)
                .Place("Run", (0, 0, 0), (0.25f, 8, 0, Ease.Out), (0.8f, 0, 0), (1.6f, 0, 0)));
        var run = arrows.Part("Run");
        foreach (float x in new[] { -10f, 12 }) run.Part("Arrow").Put(x, 0, 38, 38).Picture("icons/play");
        return managers;
    }
}
