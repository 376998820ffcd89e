using static Brondelix.Engine.PadElement;
using static InputVisual;

namespace Brondelix.Content;

/// The pictures of buttons, keys and gestures, and the templates that show them.
public sealed class ButtonGlyphs : ContentPart
{
    /// A key's name on a canvas, a key's name in the level, and a whole glyph in the level.
    public static readonly SceneObject KeyName = Template("inputTextUI").With<CanvasRect>().Words(null, 23),
        KeyNameInWorld = Template("inputText").At(0, 0.06f, -0.01f).With<Text>(t =>
        {
            (t.size, t.color) = (0.42f, Palette.Ink);
            (t.outlineWidth, t.order) = (0, 11);
        }),
        GlyphInWorld = Template("UIButtonControl").With<SpriteRenderer>(s => s.order = 10).Child(KeyNameInWorld);

    public override void Add(Pack pack)
    {
        foreach (var template in new[] { KeyName, KeyNameInWorld, GlyphInWorld }) pack.AddResource(template.Name, template);
    }

    /// The signs are in the order of `labelledButtons`. The first row is also for players without a pad.
    public static ControllerEntry Pads => new()
    {
        name = "Pads",
        ControllerMapFallback =
            [new() { actionId = ActionId.MenuValidate, elementIdentifierId = (int)South },
                new() { actionId = ActionId.MenuCancel, elementIdentifierId = (int)East }],
        allMapping =
        [
            PadGlyphs(PadLabels.Xbox, "a", "b", "x", "y", "menu", "view", "shoulder-left", "shoulder-right", "trigger-left", "trigger-right"),
            PadGlyphs(PadLabels.PlayStation, "cross", "circle", "square", "triangle", "menu", "create", "l1", "r1", "l2", "r2"),
            PadGlyphs(PadLabels.Switch, "b", "a", "y", "x", "plus", "minus", "shoulder-left", "shoulder-right", "zl", "zr"),
            PadGlyphs(PadLabels.GameCube, "a", "x", "b", "y", "menu", "view", "shoulder-left", "shoulder-right", "trigger-left", "trigger-right"),
        ],
    };

    public static void SetUp(InputVisual visual)
    {
        (visual.generickeyboardSprite, visual.missingSprite, visual.mobileControlButtonSprite) = (Art("blank-key"), Art("missing"), Art("touch-hold"));
        visual.mouseSpriteInfo =
            new() { LeftMouse = Art("mouse-left"), RightMouse = Art("mouse-right"), MiddleMouse = Art("mouse-wheel"), DefaultMouse = Art("mouse-wheel") };
        visual.glyphMobile =
        [
            .. Gesture("tap", ActionId.MenuValidate, ActionId.MenuCancel, ActionId.Jump, ActionId.Attack, ActionId.Heavy_Attack,
                ActionId.Special_Attack, ActionId.PowerUp,
                ActionId.Change_Player, ActionId.Change_Player_Left, ActionId.Start, ActionId.Select, ActionId.CloudButton),
            .. Gesture("swipe", ActionId.Move_Horizontal, ActionId.Move_Vertical, ActionId.Dash, ActionId.VerticalDash, ActionId.DashButton,
                ActionId.enterDoor),
            .. Gesture("hold", ActionId.Grab, ActionId.Controlled_Action),
        ];
        foreach (var (action, button) in touchButtons) GlyphOf(action).buttonGlyph = Drawings.Art("touch/" + button);
        var (across, upward) = (GlyphOf(ActionId.Move_Horizontal), GlyphOf(ActionId.Move_Vertical));
        across.negativeGlyph = Art("touch-left");
        (upward.glyph, upward.positiveGlyph, upward.negativeGlyph) = (Art("touch-up"), Art("touch-up"), Art("touch-down"));

        GlyphMobile GlyphOf(int action) => visual.glyphMobile.First(entry => entry.actionId == action);
    }

    static readonly (int action, string button)[] touchButtons =
        [(ActionId.Jump, "jump"), (ActionId.Attack, "attack"), (ActionId.Heavy_Attack, "heavy"), (ActionId.DashButton, "dash"), (ActionId.Grab, "grab"),
            (ActionId.PowerUp, "power"), (ActionId.Controlled_Action, "tool")];

    static Sprite Art(string name) => Drawings.Art("glyphs/" + name);

    static readonly PadElement[] labelledButtons = [South, East, West, North, Start, Back, LeftShoulder, RightShoulder, LeftTrigger, RightTrigger];

    static ControllerMapAndGlyphs PadGlyphs(PadLabels labels, params string[] signs) => new()
    {
        labels = labels,
        glyphs =
        [
            .. signs.Select((sign, place) => PadGlyph(labelledButtons[place], sign)),
            PadGlyph(DpadUp, "up"), PadGlyph(DpadRight, "right"), PadGlyph(DpadDown, "down"), PadGlyph(DpadLeft, "left"),
            PadGlyph(LeftStickX, "stick-left", "right", "left"), PadGlyph(LeftStickY, "stick-left", "up", "down"), PadGlyph(LeftStickButton, "stick-left"),
            PadGlyph(RightStickX, "stick-right"), PadGlyph(RightStickY, "stick-right"), PadGlyph(RightStickButton, "stick-right"),
        ],
    };

    static GlyphEntry PadGlyph(PadElement element, string art, string positive = null, string negative = null) =>
        new() { elementId = (int)element, glyph = Art("pad-" + art), positiveGlyph = Art("pad-" + (positive ?? art)), negativeGlyph = Art("pad-" + (negative ?? art)) };

    static IEnumerable<GlyphMobile> Gesture(string name, params int[] actions) =>
        actions.Select(action =>
            new GlyphMobile { actionId = action, glyph = Art("touch-" + name), positiveGlyph = Art("touch-" + name), negativeGlyph = Art("touch-" + name) });
}

public static class GlyphPieces
{
    /// Shows the button for an action on the device used last. Its height stays; a key with a long name is wider.
    public static SceneObject Glyph(this SceneObject o, int action, bool isAxis = false) =>
        o.With<Image>(i => (i.takesPointer, i.Enabled) = (false, false))
            .With<ChangeImgDependingOnDevice>(g => (g.actionNeeded, g.isAxis, g.image, g.hideMissingSprite) = (action, isAxis, o.Get<Image>(), true));
}
