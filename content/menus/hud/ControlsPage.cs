namespace Brondelix.Content;

/// Shows who plays on which device, and a row for each action with its button.
static class ControlsPage
{
    const float LeftWidth = 352, RowWidth = 330, RowHeight = 70;

    static readonly (int action, string term, AxisPole? way)[] rows =
    [
        (ActionId.Move_Horizontal, "Keys/Left", AxisPole.Negative), (ActionId.Move_Horizontal, "Keys/Right", AxisPole.Positive),
        (ActionId.Move_Vertical, "Keys/Up", AxisPole.Positive), (ActionId.Move_Vertical, "Keys/Down", AxisPole.Negative),
        (ActionId.Jump, "Moves/Jump", null), (ActionId.DashButton, "Moves/Dash", null), (ActionId.Attack, "Moves/Attack", null),
        (ActionId.Heavy_Attack, "Moves/HeavyAttack", null),
        (ActionId.Grab, "Moves/Grab", null), (ActionId.PowerUp, "Moves/Power", null), (ActionId.Controlled_Action, "Keys/Tool", null),
        (ActionId.Change_Player, "Keys/HeroNext", null),
        (ActionId.Change_Player_Left, "Keys/HeroBefore", null), (ActionId.Start, "UI_MENU/Pause", null),
        (ActionId.MenuValidate, "Keys/MenuChoose", null), (ActionId.MenuCancel, "Keys/MenuBack", null),
    ];

    public static void AddTo(OptionTypeSelectionMenu screen, SceneObject options)
    {
        var page = options.Page("Keys");
        var menu = screen.controlsMenu = page.Add<OptionPCControlsMenu>();
        page.With<CanvasGroup>();
        (menu.selectColor, menu.unselectColor) = (Palette.Crimson, Palette.Ink);
        (menu.chooseKeyTerm, menu.chooseKeyRetryTerm, menu.takenTerm) = ("Keys/Press", "Keys/Again", "Keys/Taken");
        var left = page.Part("Left").Put(-390, 0, 500, 720).Sliding(0, 120);
        PlayerTags(menu, left, screen);
        var sheet = page.Part("Sheet").Put(240, -4, 2 * RowWidth + 84, 692).Falling().Paper();
        menu.noControllerAssignedPanel = sheet.Part("Nothing").Put(0, 0, 560, 140).Words("Keys/Nothing", 32, Palette.Brown);
        menu.keyBindingHolder = sheet.Part("Rows");
        foreach (var (i, row) in rows.Index())
            Row(menu.keyBindingHolder, row.action, row.term, row.way)
                .Put((i / 8 - 0.5f) * (RowWidth + 12), 272 - i % 8 * (RowHeight + 8), RowWidth, RowHeight);
        Question(menu, options);
        menu.firstSelectedItem = menu.playersButton[0];
    }

    static void PlayerTags(OptionPCControlsMenu menu, SceneObject left, OptionTypeSelectionMenu screen)
    {
        foreach (float x in new[] { -116f, 116 }) left.Part("Cord").Put(x, 0, 12, 260, level: 1).Stretched("menu/rope");
        left.Part("Board").Put(0, -66, 330, 104, level: 1).Turned(1.2f).Board("Keys/Title");
        var players = left.Part("Players").Put(0, -166, LeftWidth, 66, level: 1);
        menu.playersButton = [.. Enumerable.Range(0, Input.PlayerCount).Select(i =>
        {
            var tag = players.Part("Player").Put(0, 0, 0, 0).AsTagButton(null, 84, 62, size: 32).Put((i - 1.5f) * 92, 0, 84, 62).WithoutPressSound()
                .Calls(menu, nameof(menu.ChangeCurrentPlayer), i);
            tag.GetBelow<Text>(true).text = (i + 1).ToString();
            return tag.Get<Button>();
        })];
        menu.playersButtonOrnement1 = Leaves(menu, -24, 0);
        menu.playersButtonOrnement2 = Leaves(menu, 24, 180);

        var kinds = left.Part("Kinds").Put(0, -214, 0, 0, level: 1).Column(8);
        menu.noControllerButton = Kind(OptionPCControlsMenu.NoController, "UI_MENU/ControlRemapper/None", "icons/cross");
        menu.joystickButton = Kind(OptionPCControlsMenu.Pad, "Keys/Pad", "icons/pad");
        menu.keyboardButton = Kind(OptionPCControlsMenu.Keyboard, "Keys/Keyboard", "glyphs/blank-key");
        menu.controlTypeOrnement =
            [.. new[] { menu.noControllerButton, menu.joystickButton, menu.keyboardButton }.Select(static button => button.Object.Part("Chosen")
                .Put(-26, 0, 40, 40, from: 1).Picture("icons/tick"))];
        menu.joypadNameGameObject = kinds.Part("Which").Put(0, 0, 440, 62);
        menu.joypadCombo = menu.joypadNameGameObject.DropdownRow(null, 440).Put(0, 0, 440, 62).Get<Dropdown>();
        menu.joypadCombo.optionsAreTerms = false;
        menu.joypadCombo.onChanged.Add(new(menu, nameof(menu.JoystickValueChanged)));
        menu.joypadNameText = menu.joypadCombo.Get<SelectableLook>().words;

        left.TagButton("Keys/Touch", 216, 60, size: 25).Put(114, 130, 216, 60, level: 0).WithoutPressSound().Calls(screen, nameof(screen.OpenCustomizableTouchMenu));
        left.TagButton("Keys/Reset", 216, 60, size: 25).Put(-114, 130, 216, 60, level: 0).WithoutPressSound().Calls(menu, nameof(menu.ResetButtonDown));
        left.TagButton("UI_MENU/Back").Put(92, 54, 256, 66, level: 0).WithoutPressSound().Calls(screen, nameof(screen.CancelButtonPressed));
        left.Part("Glyph").Put(-56, 52, 48, 48, level: 0).Glyph(ActionId.MenuCancel).Get<CanvasRect>().Pivot = new(1, 0.5f);

        Button Kind(int type, string term, string icon) => kinds.TagButton(term, LeftWidth, 62, icon).WithoutPressSound()
            .Calls(menu, nameof(menu.ChangeControlType), type).Get<Button>();
    }

    static Image[] Leaves(OptionPCControlsMenu menu, float x, float angle) =>
        [.. menu.playersButton.Select(button => button.Object.Part("Leaf").Put(x, -28, 26, 26).Turned(angle).Picture("menu/leaf").Get<Image>())];

    static SceneObject Row(SceneObject holder, int action, string term, AxisPole? way)
    {
        var row = holder.Row<Button>(term, RowWidth, 130, RowHeight);
        var glyph = row.Get<SelectableLook>().body.Object.Part("Glyph").Put(-72, 0, 46, 46, from: 1)
            .With<Image>(i => (i.takesPointer, i.Enabled) = (false, false));
        var shown = glyph.Add<ChangeImgDependingOnAction>(g =>
        {
            (g.actionNeeded, g.image, g.hideMissingSprite) = (action, glyph.Get<Image>(), true);
            (g.isAxis, g.axisContribution) = (way is not null, way ?? AxisPole.Positive);
            g.glyphType =
                way switch { null => default, AxisPole.Positive => InputVisual.GlyphEntry.GlyphType.Positive, _ => InputVisual.GlyphEntry.GlyphType.Negative };
        });
        var element = row.Add<KeyBindingElement>();
        element.changeImgCmp = shown;
        return row.WithoutPressSound().Calls(element, nameof(element.ChangeInput));
    }

    // Asks for a key. The question isn't part of the page, because the page takes no input meanwhile.
    static void Question(OptionPCControlsMenu menu, SceneObject options)
    {
        menu.chooseKeyDialog = options.Part("Question").Veil(0.6f).Off();
        var sheet = menu.chooseKeyDialog.Part("Sheet").Put(0, 0, 660, 240).Falling().Paper();
        menu.chooseKeyDialogText = sheet.Part("Words").Inset(36, 30, 36, 30).Words("Keys/Press", 36).Get<LocalizedText>();
    }
}
