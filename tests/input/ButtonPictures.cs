using Brondelix.Content;
using static InputVisual.GlyphEntry;

public class ButtonPictures : GameTest
{
    public ButtonPictures() => new SceneObject().With<InputVisual>(ButtonGlyphs.SetUp);

    static string Shown(int action, GlyphType type = GlyphType.Normal, DeviceKind? forced = null, int player = 0)
    {
        InputVisual.GetGlyph(out var glyph, Input.Players[player], action, Input.Action(action).IsAxis, type, forced is not null, forced ?? default);
        return glyph.img == null ? "" : $"{glyph.img.Name["glyphs/".Length..]} {glyph.txt}".Trim();
    }

    [Fact]
    public void Without_a_pad_keys_and_mouse_are_shown_until_touch_controls_are_on()
    {
        Assert.Equal(("blank-key Space", "blank-key A", ""), (Shown(ActionId.Jump), Shown(ActionId.Move_Horizontal, GlyphType.Negative), Shown(ActionId.CrossUp)));
        Input.Players[0].Map(DeviceKind.Mouse).Bindings.Add(new(ActionId.CrossUp, 7));
        Assert.Equal("mouse-wheel 5", Shown(ActionId.CrossUp));
        new SceneObject().Add<TouchButton>();
        Assert.Equal(("touch-tap", "missing"), (Shown(ActionId.Jump), Shown(ActionId.CrossUp)));
    }

    [Fact]
    public void A_pads_bindings_are_shown_unless_keys_are_asked_for()
    {
        Hands.PlugPad();
        Assert.Equal(("pad-a", "pad-stick-left", "pad-left"), (Shown(ActionId.Jump), Shown(ActionId.Move_Horizontal, GlyphType.ForceButton), Shown(ActionId.Move_Horizontal, GlyphType.Negative)));
        Assert.Equal(("blank-key J", "missing", "pad-x"), (Shown(ActionId.Attack, forced: DeviceKind.Keyboard), Shown(ActionId.Go_Down), Shown(ActionId.Attack, player: 2)));
        Input.Players[0].Map(DeviceKind.Joystick).Bindings.Insert(0, new(ActionId.Jump, (int)PadElement.North));
        Assert.Equal("pad-y", Shown(ActionId.Jump));
    }

    [Fact]
    public void A_key_grows_with_its_name()
    {
        var wide = new Sprite { rect = new(0, 0, 100, 50) };
        Image image = new SceneObject().Add<Image>();
        Text text = new SceneObject("Name", image.Transform).Add<Text>();
        InputVisual.ChangeImageSpriteAndSize(new() { img = wide }, image, text, 40);
        Assert.Equal(new(80, 40), image.Box.Size);
        InputVisual.ChangeImageSpriteAndSize(new() { img = wide, txt = "F1" }, image, text, 40);
        Assert.Equal(new(112, 80), image.Box.Size);
    }

    [Fact]
    public void A_glyph_in_the_world_is_made_once_and_fades_away()
    {
        Managers.Make();
        var holder = new SceneObject();
        var glyph = InputVisual.InitInputGlyph(holder);
        Assert.Same(glyph, InputVisual.InitInputGlyph(holder));
        InputVisual.ChangeSpriteAndSize(new() { img = InputVisual.singleton.generickeyboardSprite, txt = "Esc" }, holder);
        var renderer = glyph.Get<SpriteRenderer>();
        Assert.Equal(1.9f, renderer.size.X, 4);
        InputVisual.ChangeImageSpriteAndTextAlpha(default, renderer, glyph.GetBelow<Text>(), 10, 0, clearAfter: true);
        GameLoop.RunFor(0.25);
        Assert.True(InputVisual.IsGlyphActive(holder));
        GameLoop.RunFor(0.15);
        Assert.False(InputVisual.IsGlyphActive(holder));
    }

    [Theory]
    [InlineData("Virtual", true)]
    [InlineData("Pad", false)]
    public void Only_a_real_pad_counts(string name, bool isShown)
    {
        var rule = new SceneObject().Add<DisableDependingOnController>();
        (rule.targets, rule.disableCondition) = ([new()], DisableDependingOnController.DisableCondition.AtLeastOneController);
        Hands.PlugPad(name);
        GameLoop.RunFrames(2);
        Assert.Equal(isShown, rule.targets[0].Active);
    }
}
