namespace Brondelix.Content;

/// Parts for the corners of menus that fill the screen.
public static class MenuCorners
{
    /// Shows how much the player can spend. `trigger` makes the icon shake when that isn't enough.
    public static (Text count, Animator signs) AddPurse(SceneObject page, string currency, string trigger)
    {
        var purse = page.Part("Purse").Put(530, 312, 176, 74);
        purse.Part("Strip").Stretched("hud/hint");
        purse.Part("Icon").Put(44, 2, 62, 62, from: 0).Turned(6).Picture("icons/" + currency);
        var count = purse.Part("Count").Inset(80, 8, 16, 6).Words(null, 40, side: TextAlignment.Left).Get<Text>();
        var graph = new AnimatorGraph { Name = "Purse" }.Trigger(trigger);
        var layer = graph.Layer("Base");
        var calm = layer.State("Calm", new ObjectClip("Calm", 1, loops: true).Scale("Icon", (0, 1, 1)));
        layer.State("Empty", new ObjectClip("Empty", 0.5f).Scale("Icon", (0, 1, 1), (0.12f, 1.35f, 1.35f), (0.5f, 1, 1))
            .Turn("Icon", (0, 6), (0.1f, -14), (0.2f, 18), (0.3f, -8), (0.5f, 6))).To(calm.name).AtEnd();
        calm.To("Empty").When(trigger);
        return (count, purse.With<Animator>(a => (a.graph, a.unscaled) = (graph, true)).Get<Animator>());
    }

    /// A button that goes back, for mouse and fingers. It shows which key or pad button does the same.
    public static SceneObject AddBackButton(SceneObject page, Component menu, string method)
    {
        var tag = page.Part("Back").Put(114, 42, 190, 60, 0, 0).PointerButton().Calls(menu, method);
        tag.Part("Plate").Inset(0, -6, 0, 0).Stretched("menu/button");
        tag.Part("Words").Inset(44, 7, 16, 5).Words("UI_MENU/Back", 28);
        tag.Part("Glyph").Put(12, 0, 48, 48, from: 1).Glyph(ActionId.MenuCancel).Get<CanvasRect>().Pivot = new(0, 0.5f);
        return tag;
    }
}
