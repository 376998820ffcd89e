using static Hands;

public class ControlTests : GameTest
{
    class Listener : Widget
    {
        public List<string> diary;
        public Action whenSelected;

        public override void OnSelect()
        {
            diary.Add("+" + Name);
            whenSelected?.Invoke();
        }

        public override void OnDeselect() => diary.Add("-" + Name);
    }

    class Poller : Behaviour
    {
        public int validations, jumps;

        public override void OnFrame() => validations += Input.AnyPressed(ActionId.MenuValidate) ? 1 : 0;
        public override void OnPhysicsStep() => jumps += Input.AnyPressed(ActionId.Jump) ? 1 : 0;
    }

    readonly SceneObject canvas = new("Canvas");

    public ControlTests() => canvas.Add<Canvas>();

    T Make<T>(string name, float x = 0, float y = 0, Transform above = null) where T : Component, new()
    {
        var made = new SceneObject(name, above != null ? above : canvas.Transform);
        made.Add<Image>().Box.AnchoredPosition = new(x, y);
        return made.Add<T>();
    }

    static string Selected => Selection.Current != null ? Selection.Current.Name : "";

    [Fact]
    public void Hooks_run_inside_the_call_and_may_not_select()
    {
        var diary = new List<string>();
        Listener a = Make<Listener>("a"), b = Make<Listener>("b");
        a.diary = b.diary = diary;
        b.whenSelected = () => Selection.Select(a.Object);
        Selection.Select(a.Object);
        Selection.Select(a.Object);
        Selection.Select(b.Object);
        Selection.Reselect(b.Object);
        Assert.Equal("+a -a +b -b +b", string.Join(' ', diary));
        Assert.Equal("b", Selected);
    }

    [Fact]
    public void Moves_go_by_place_or_to_a_set_neighbour_and_skip_locked_controls()
    {
        Button top = Make<Button>("top", 0, 300), locked = Make<Button>("locked", 0, 150), low = Make<Button>("low"), side = Make<Button>("side", 300, 20);
        Button hidden = Make<Button>("hidden", 0, -150);
        (locked.interactable, hidden.Object.Active, low.down, hidden.down) = (false, false, hidden, top);
        string Walk(params KeyCode[] keys) => string.Join(' ', keys.Select(key =>
        {
            Tap(key);
            return Selected;
        }));
        Assert.Equal("top low side side low top", Walk(KeyCode.Down, KeyCode.Down, KeyCode.Right, KeyCode.Right, KeyCode.Left, KeyCode.Down));
        top.Object.Active = false;
        Assert.Equal("low", Walk(KeyCode.Up));
        low.navigation = NavigationKind.Explicit;
        Assert.Equal("low", Walk(KeyCode.Right));
    }

    [Fact]
    public void A_held_stick_repeats_after_a_while_even_in_a_pause()
    {
        for (int i = 0; i < 9; i++) Make<Button>($"{i}", 0, -110 * i);
        Selection.Select(canvas.Transform.Child(0).Object);
        Clock.Scale = 0;
        PlugPad();
        PlugPad("Second").Set(PadElement.LeftStickY, -0.8f);
        GameLoop.RunFor(0.3);
        Assert.Equal("1", Selected);
        GameLoop.RunFor(0.4);
        Assert.Equal("4", Selected);
    }

    [Fact]
    public void A_press_used_by_a_button_reaches_nothing_else()
    {
        var (button, poller, clicks) = (Make<Button>("button"), canvas.Add<Poller>(), 0);
        button.Select();
        Tap(KeyCode.Space);
        Assert.Equal((1, 1), (poller.validations, poller.jumps));
        button.Clicked += () => clicks++;
        Together((Input.Keyboard, (int)KeyCode.Space), (PlugPad(), (int)PadElement.South), (PlugPad("Second"), (int)PadElement.South));
        Assert.Equal((1, 1, 1), (clicks, poller.validations, poller.jumps));
        canvas.Add<CanvasGroup>().takesInput = false;
        Tap(KeyCode.Space);
        Stroke(false, On(button));
        Assert.Equal((1, 2), (clicks, poller.validations));
    }

    [Fact]
    public void A_click_must_end_where_it_began_and_reaches_only_the_frontmost_control()
    {
        Toggle back = Make<Toggle>("back"), front = Make<Toggle>("front", 60);
        Stroke(false, On(back, 0.1f), On(front, 0.9f));
        Assert.False(back.IsChecked || front.IsChecked);
        Stroke(true, On(back, 0.9f));
        Assert.Equal((false, true), (back.IsChecked, front.IsChecked));
    }

    [Fact]
    public void A_slider_reports_what_code_writes_to_stored_calls()
    {
        Slider slider = Make<Slider>("slider"), other = Make<Slider>("other");
        (slider.min, slider.max, other.min) = (-40, 0, -100);
        slider.onChanged.Add(new(other, "set_Value"));
        slider.Normalized = 0.25f;
        Assert.Equal(-30, other.Value);
        slider.Value = -500;
        Assert.Equal(-40, other.Value);
    }

    [Fact]
    public void A_scroll_view_follows_wheel_finger_and_selection()
    {
        var view = Make<ScrollView>("view");
        view.Object.Add<Mask>();
        view.Box.Size = new(100, 200);
        view.content = Make<Row>("content", above: view.Transform).Get<CanvasRect>().AnchorAt(0.5f, 1);
        view.content.Get<Row>().isColumn = true;
        var rows = Enumerable.Range(0, 6).Select(i => Make<Toggle>($"{i}", above: view.content.Transform)).ToArray();
        view.content.Rebuild();
        Assert.Equal((1, 600), (view.Vertical, view.ContentArea.Height));
        Stroke(false, On(rows[3]));
        Stroke(true, On(rows[1]), On(rows[1]) + new Vector2(0, 100), On(rows[1]) + new Vector2(0, 100));
        Assert.DoesNotContain(rows, row => row.IsChecked);
        Assert.InRange(view.Vertical, 0.5f, 0.75f);
        rows[5].Select();
        GameLoop.RunFor(1);
        Assert.Equal(0, view.Vertical, 3);
        Input.Mouse.Position = On(view);
        Input.Mouse.TurnWheel(2);
        GameLoop.RunFor(1);
        Assert.Equal(2 * view.unitsPerNotch / 400, view.Vertical, 2);
    }

    [Fact]
    public void The_stick_can_leave_a_selected_button_that_is_locked()
    {
        Button first = Make<Button>("first"), locked = Make<Button>("locked", 0, -110);
        (locked.interactable, locked.navigation, locked.up) = (false, NavigationKind.Explicit, first);
        locked.Object.Add<SkipNonInteractable>();
        Input.Keyboard.Press(KeyCode.Down);
        GameLoop.RunFrames(2);
        locked.Select();
        GameLoop.RunFrames(1);
        Assert.Equal("first", Selected);            // nothing lies below, so the selection went back up
    }

    [Fact]
    public void Controls_that_are_switched_off_fade_away_and_cannot_be_used()
    {
        var button = Make<Button>("button");
        button.Object.Add<Afterimage>();
        GameLoop.RunFrames(2);
        foreach (var child in canvas.Transform) child.Object.Active = false;
        GameLoop.RunFrames(3);
        Assert.InRange(CanvasGroup.AlphaOf(canvas.GetBelow<Image>().Object), 0.1f, 0.9f);
        Assert.True(canvas.GetBelow<Button>() == null);
        GameLoop.RunFor(0.3);
        Assert.Equal(1, canvas.Transform.ChildCount);
    }

    [Fact]
    public void A_clip_moves_a_colour_by_its_name_in_a_pause()
    {
        var text = canvas.Add<Text>();
        var player = canvas.Add<ClipPlayer>();
        (player.clip, player.unscaled, Clock.Scale) = (new ObjectClip("Blush", 0.1f).ColorField<Text>("", "outlineColor", (0, Color.Black), (0.1f, Color.Red)), true, 0);
        player.Play();
        GameLoop.RunFor(0.2);
        Assert.Equal(Color.Red, text.outlineColor);
    }
}
