namespace Brondelix.Content;

/// The controls of menus: buttons, and rows with a switch, a slider or a list of choices.
/// Each control is added as a new child: place it with `Put`, or let a column place it.
public static class MenuWidgets
{
    public const float RowHeight = 56;

    const float FieldShare = 0.52f;             // share of a row's width for its slider, list or chooser

    /// A menu button that looks like a paper tag. With an icon, its words are aligned to the left.
    public static SceneObject TagButton(this SceneObject parent, string term, float width = 352, float height = 66, string icon = null, float size = 30) =>
        parent.Part(term ?? "Button").AsTagButton(term, width, height, icon, size);

    /// Turns the object itself into a button that looks like a paper tag: for the root of a template.
    public static SceneObject AsTagButton(this SceneObject o, string term, float width = 352, float height = 66, string icon = null, float size = 30)
    {
        var look = o.Put(0, 0, width, height).AsSelectable<Button>("Menu_Validate");
        look.glow = look.body.Object.Part("Glow").Inset(-26, -24, -26, -28).Stretched("menu/glow").Get<Image>();
        look.background = look.body.Object.Part("Plate").Inset(0, -6, 0, 0).Stretched("menu/button").Get<Image>();
        if (icon is not null) look.icon = look.body.Object.Part("Icon").Put(68, 0, height * 0.73f, height * 0.73f, from: 0).Picture(icon).Get<Image>();
        look.words = look.body.Object.Part("Words").Inset(icon is null ? 46 : 102, 7, 18, 5)
            .Words(term, size, side: icon is null ? TextAlignment.Center : TextAlignment.Left).Get<Text>();
        look.looks =
        [
            Look("menu/button", Palette.Ink), Look("menu/button-selected", Palette.Ember), Look("menu/button-pressed", Palette.Ember),
            Look("menu/button-disabled", Palette.Faded, Palette.LockedTint),
        ];
        return o;
    }

    /// Turns the object into a button with room for a picture, above a slip of paper that says what a press does. Returns the part that moves.
    public static SceneObject AsPictureButton(this SceneObject o)
    {
        const float Slip = 46;
        var look = o.AsSelectable<Button>("Menu_Validate");
        var body = look.body.Object;
        look.glow = body.Part("Glow").Put(0, 20, 270, 270).Picture("orchard/things/glow").Get<Image>();
        look.background = body.Part("Slip").Put(0, Slip / 2, 158, Slip, level: 0).Stretched("menu/row").Get<Image>();
        look.words = look.background.Object.Part("Words").Inset(10, 5, 10, 5).Words("UI_MENU/Choose", 22).Get<Text>();
        look.looks =
            [Look("menu/row", Palette.Ink), Look("menu/row-selected", Palette.Ember), Look("menu/row-selected", Palette.Ember),
                Look("menu/row", Palette.LockedTint)];
        return body;
    }

    /// A switch with a firefly that is awake while the switch is on.
    public static SceneObject ToggleRow(this SceneObject parent, string term, float width)
    {
        const float Way = 19;                   // from the middle of the slot to where the knob rests
        var row = parent.Row<Toggle>(term, width, 120);
        var slot = BodyOf(row).Part("Switch").Put(-62, 0, 86, 50, from: 1).Picture("menu/toggle-off");
        slot.Part("On").Picture("menu/toggle-on").With<CanvasGroup>();
        slot.Part("Knob").Put(0, 0, 47, 47).Picture("menu/firefly-off").Part("Awake").Picture("menu/firefly-on").With<CanvasGroup>();
        slot.ShowsStateOf(row.Get<Toggle>(), 0.12f, (clip, isOn, time) => clip
            .Place("Knob", (0, isOn ? -Way : Way, 0, Ease.Overshoot), (time, isOn ? Way : -Way, 0))
            .Field<CanvasGroup>("On", "alpha", (0, isOn ? 0 : 1), (time, isOn ? 1 : 0))
            .Field<CanvasGroup>("Knob/Awake", "alpha", (0, isOn ? 0 : 1), (time, isOn ? 1 : 0)));
        return row;
    }

    /// A row with an acorn to push along a glass tube.
    public static SceneObject SliderRow(this SceneObject parent, string term, float width, float min = 0, float max = 1)
    {
        float length = width * FieldShare;
        var row = parent.Row<Slider>(term, width, length + 30);
        var slider = row.Get<Slider>();
        var track = BodyOf(row).Part("Tube").Put(-length / 2 - 20, 0, length, 28, from: 1).Stretched("menu/slider").Part("Track").Inset(20, 0, 16, 0);
        (slider.min, slider.max, slider.track) = (min, max, track.Get<CanvasRect>());
        slider.fill = track.Part("Juice").Inset(-15, 7, -5, 7).Stretched("hud/juice-power").Get<CanvasRect>();
        slider.knob = track.Part("Knob").Put(0, -2, 44, 54).Picture("menu/slider-knob").Get<CanvasRect>();
        return row;
    }

    /// A row whose list unrolls below it.
    public static SceneObject DropdownRow(this SceneObject parent, string term, float width, params string[] options)
    {
        float length = width * FieldShare + 12;
        var row = parent.Row<Dropdown>(term, width, length + 20);
        var dropdown = row.Get<Dropdown>();
        var box = row.Part("Box").Put(-length / 2 - 12, -2, length, 62, from: 1).Stretched("menu/dropdown");
        box.Part("Leaf").Put(-24, 1, 36, 36, from: 1).Picture("menu/leaf");
        box.ShowsStateOf(dropdown, 0.16f, (clip, isOpen, time) => clip.Turn("Leaf", (0, isOpen ? 0 : 180, Ease.Overshoot), (time, isOpen ? 180 : 0)));
        dropdown.caption = box.Part("Choice").Inset(18, 10, 52, 6).Words(null, 25, side: TextAlignment.Left).Get<Text>();
        (dropdown.options, dropdown.optionsAreTerms, dropdown.list) = ([.. options], true, List(row, length - 4));
        return row;
    }

    static SceneObject List(SceneObject row, float width)
    {
        const float Height = 204;
        var list = row.Part("List").Put(-width / 2 - 14, -Height / 2 + 4, width, Height, from: 1, level: 0).With<Afterimage>().Off();
        var sheet = list.Part("Sheet").With<CanvasGroup>().Plays(MenuMotions.Unroll).Stretched("menu/list", stopsPointer: true);
        var entries = sheet.Part("Entries").Inset(6, 14, 4, 6).AsScrollView(gap: 0, margin: 4);
        entries.Row<Button>(null, width - 50, 0, height: 50, restsUnseen: true);
        return list;
    }

    /// A row with a leaf on each side of its value. The stick, the leaves and the confirm button change the value.
    public static SceneObject ChooserRow<TChooser,
        TValue>(this SceneObject parent, string term, float width, params TValue[] values) where TChooser : Chooser<TValue>, new()
    {
        float length = width * FieldShare + 12;
        var row = parent.Row<Button>(term, width, length + 20, usedSound: "");
        var field = BodyOf(row).Part("Chooser").Put(-length / 2 - 12, 0, length, RowHeight, from: 1);
        var chooser = field.Add<TChooser>();
        chooser.textHandler = field.Part("Value").Inset(46, 6, 46, 6).Words("", 25).Get<Text>();
        (chooser.leftArrow, chooser.rightArrow) = (Arrow(field, chooser, -1), Arrow(field, chooser, 1));
        (chooser.allPossibleValues, chooser.currentValue) = ([.. values], values.FirstOrDefault());
        chooser.UpdateDisplay();
        var button = row.Get<Button>();
        (button.left, button.right) = (button, button);         // left and right don't lead to another button, because they change the value
        return row.Calls(chooser, nameof(chooser.SetNextValue))
            .With<ModifyValueChooserWithStick>(m => (m.toModifyHandler, m.buttonToCheck, m.coolDown) = (field, button, 0.25f));
    }

    static Animator Arrow(SceneObject field, Behaviour chooser, int way)
    {
        var graph = new AnimatorGraph { Name = "Arrow" };
        var layer = graph.Layer("Arrow");
        layer.State("Rest");
        layer.State("ArrowMovingSelectionV2", new ObjectClip("Nudge", 0.2f)
            .Place("Leaf", (0, 0, 0, Ease.Out), (0.06f, 7 * way, 0), (0.2f, 0, 0)).Scale("Leaf", (0, 1, 1), (0.06f, 1.25f, 1.25f), (0.2f, 1, 1)));
        var arrow = field.Part(way < 0 ? "Previous" : "Next").Put(-way * 24, 0, 60, RowHeight, from: way < 0 ? 0 : 1).PointerButton();
        arrow.Calls(chooser, way < 0 ? nameof(IValueChooser.SetPreviousValue) : nameof(IValueChooser.SetNextValue));
        arrow.Part("Leaf").Put(0, 0, 42, 42).Turned(90 * way).Picture("menu/leaf");
        return arrow.With<Animator>(a => (a.graph, a.unscaled) = (graph, true)).Get<Animator>();
    }

    /// A button that only a mouse or a finger can press. It has no look of its own.
    public static SceneObject PointerButton(this SceneObject o) => o.Touchable().With<Button>(b => b.navigation = NavigationKind.None);

    /// Turns the object into a scroll view with a bar, and returns the column that scrolls in it.
    public static SceneObject AsScrollView(this SceneObject o, float gap, float margin)
    {
        const float BarWidth = 30;
        var view = o.Part("View").Inset(0, 0, BarWidth, 0).Touchable().With<Mask>().Add<ScrollView>();
        var column = view.Object.Part("Content").Put(0, 0, 0, 0).Column(gap, margin);
        (view.content, view.margin) = (column.Get<CanvasRect>(), margin);
        var bar = o.Part("Bar").Inset(0, 6, 4, 6);
        var box = bar.Get<CanvasRect>();
        (box.AnchorMin, box.OffsetMin) = (new(1, 0), new(-32, 6));
        var knob = bar.Stretched("menu/scrollbar", stopsPointer: true).Part("Knob").Put(0, 0, 36, 64).Stretched("menu/scrollbar-knob", stopsPointer: true);
        bar.With<ScrollBar>(b => (b.view, b.knob) = (view, knob.Get<CanvasRect>()));
        return column;
    }

    /// A row of a list with its name at the left, and room for a field at the right.
    public static SceneObject Row<T>(this SceneObject parent, string term, float width, float fieldWidth, float height = RowHeight,
        string usedSound = "Menu_Validate_Light", bool restsUnseen = false) where T : Selectable, new()
    {
        var row = parent.Part(term ?? "Row").Put(0, 0, width, height);
        var look = row.AsSelectable<T>(usedSound);
        var body = look.body.Object;
        (look.chosenSize, look.pressedDepth) = (1, 1);
        look.background = body.Part("Plate").Stretched("menu/row").Get<Image>();
        look.words = body.Part("Words").Inset(20, 5, fieldWidth + 8, 5).Words(term, 25, side: TextAlignment.Left).Get<Text>();
        if (!restsUnseen)
        {
            look.pointer = body.Part("Pointer").Put(-10, 0, 46, 38, from: 0).Off();
            look.pointer.Part("Seed").Picture("menu/pointer").Plays(MenuMotions.Point);
        }
        string rests = restsUnseen ? null : "menu/row";
        look.looks = [Look(rests, Palette.Ink), Look("menu/row-selected", Palette.Ink), Look("menu/row-selected", Palette.Ember), Look(rests, Palette.LockedTint)];
        return row;
    }

    static SceneObject BodyOf(SceneObject row) => row.Get<SelectableLook>().body.Object;

    // Makes a control that the pointer can select, with sounds, and with a body that can move and holds everything visible.
    static SelectableLook AsSelectable<T>(this SceneObject o, string usedSound) where T : Selectable, new()
    {
        o.Touchable().With<T>().With<SelectHighlightElementUI>()
            .With<SelectableSounds>(s => (s.selected, s.used, s.refused) = ("Menu_Switch", usedSound, "UI_Scroll_Locked"));
        var look = o.Add<SelectableLook>();
        look.body = o.Part("Body").Get<CanvasRect>();
        return look;
    }

    /// Takes away the button's own sound, for an action that has one.
    public static SceneObject WithoutPressSound(this SceneObject o)
    {
        o.Get<SelectableSounds>().used = "";
        return o;
    }

    static SelectableLook.Look Look(string plate, Color words, Color? icon = null) =>
        new() { background = plate is null ? null : Drawings.Art(plate), words = words, icon = icon ?? Color.White };
}
