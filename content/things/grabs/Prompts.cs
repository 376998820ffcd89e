namespace Brondelix.Content;

/// Prompts show players where they aim and what to press.
public static class Prompts
{
    const int SortingOrder = 6;                     // drawn in front of all characters and their sparks

    /// An arrow that points up.
    public static SceneObject AimingArrow() => Template("AimingArrow")
        .Child("Art", o => o.With<SpriteRenderer>(s => (s.sprite, s.order) = (Drawings.Art("hud/aim"), SortingOrder)))
        .Plays(new ObjectClip("Beckon", 0.6f, true).Place("Art", (0, 0, 0), (0.3f, 0, 0.45f), (0.6f, 0, 0)));

    /// Tells a player to press left and right in turn. Each hero who needs it gets a copy of this template.
    [KeepOnReset]
    public static readonly SceneObject ShakePrompt = Template("Shake")
        .Child("Left", o => o.At(-1.9f, 0).Turned(180).With<SpriteRenderer>(s => (s.sprite, s.order, s.flipY) = (Drawings.Art("hud/shake"), SortingOrder, true)))
        .Child("Right", o => o.At(1.9f, 0).With<SpriteRenderer>(s => (s.sprite, s.order) = (Drawings.Art("hud/shake"), SortingOrder)))
        .Plays(new ObjectClip("InTurn", 0.36f, true)
            .Scale("Left", (0, 1.3f, 1.3f), (0.18f, 0.8f, 0.8f), (0.36f, 1.3f, 1.3f))
            .Scale("Right", (0, 0.8f, 0.8f), (0.18f, 1.3f, 1.3f), (0.36f, 0.8f, 0.8f)));

    /// Stands on the ground and asks heroes to press a button. The button shows 2 units above the height `glyphAt`.
    public static SceneObject Zone(int action, float width, float glyphAt) => Template("Prompt").OnLayer(Layers.LevelDesign)
        .Child("Glyph", o => o.At(0, glyphAt + 2, -1).Scaled(2.6f, 2.6f))
        .With<BoxCollider>(c => (c.size, c.offset, c.IsTrigger) = (new(width, 6), new(0, 3), true))
        .With<InputNeeded>(p => (p.actionNeeded, p.inputGraphPosition, p.onlyWorkWithPlayer) = (action, p.Transform.Find("Glyph").Object, true));

    /// Gives a canvas the button that all heroes must hammer.
    public static SceneObject AsksEveryone(this SceneObject hud)
    {
        var graph = new AnimatorGraph { Name = "Everyone" }.Trigger("FadeOut");
        var layer = graph.Layer("Base");
        layer.State("Idle", new ObjectClip("Idle", 0.3f, true).Scale("Button", (0, 1.1f, 1.1f), (0.1f, 0.95f, 0.8f), (0.3f, 1.1f, 1.1f)))
            .To("FadeOut").When("FadeOut");
        layer.State("InputDone", new ObjectClip("InputDone", 0.3f).Scale("Button", (0, 1, 1), (0.1f, 1.6f, 1.6f), (0.3f, 0, 0)));
        layer.State("FadeOut", new ObjectClip("FadeOut", 0.2f).Scale("Button", (0, 1, 1), (0.2f, 0, 0)));
        layer.State("Empty", new ObjectClip("Empty", 1).Scale("Button", (0, 0, 0)));
        var icon = new SceneObject("Everyone", hud.Transform).With<CanvasRect>().With<Animator>(a => (a.graph, a.unscaled) = (graph, true))
            .Child("Button", o => o.With<CanvasRect>(r => r.Size = new(110, 110)).With<Image>(i => i.takesPointer = false)
                .Child("How often", often => often.With<CanvasRect>(r => (r.Size, r.AnchoredPosition) = (new(160, 50), new(0, -82)))
                    .With<Text>(t => (t.size, t.outlineColor, t.outlineWidth) = (44, Color.Hex("#2a1b42"), 0.2f)))).Off();
        return hud.With<InputNeededFromEveryOne>(p => (p.iconGameObject, p.missingPressesText) = (icon, icon.GetBelow<Text>(true)));
    }
}
