namespace Brondelix.Content;

/// The options: all settings on one sheet, and beside it a list of what the buttons do.
static class OptionsPage
{
    const float RowWidth = 660, LeftX = 250;
    const float MinVolume = -40;                // decibels

    static readonly SceneObject moveList = MoveListRows.AddBasicMoves(Template("Moves"));

    public static void AddTo(PlayerUI ui)
    {
        var page = ui.optionMenu = ui.Object.Page(BackButtonOverrideAndroid.OptionsMenuName);
        var screen = page.Add<OptionTypeSelectionMenu>();
        screen.backgroundImage = page.Part("Veil").Veil(0).Get<Image>();
        (screen.pauseBackgroundColor, screen.mainMenuBackgroundColor) = (Color.Clear, Palette.Dusk.WithAlpha(0.7f));
        var left = page.Part("Left").Put(-390, 0, 2 * LeftX, 720).Sliding(0, 120);
        screen.movesSheet = left;
        Controls(left, screen);
        screen.backButton = left.TagButton("UI_MENU/Back").Put(92, 54, 256, 66, level: 0).WithoutPressSound().Calls(screen, nameof(screen.CancelButtonPressed));
        left.Part("Glyph").Put(-56, 52, 48, 48, level: 0).Glyph(ActionId.MenuCancel).Get<CanvasRect>().Pivot = new(1, 0.5f);

        var sheet = page.Part("Settings").Put(240, -4, RowWidth + 84, 692).Falling().Paper();
        screen.settingsMenu = sheet.Add<OptionSettingsMenu>();
        var rows = sheet.Part("Rows").Put(0, -28, 0, 0).Column(-2);
        Sound(rows);
        Play(rows);
        GraphicsRows(rows, sheet);
        Selectable[] ring =
            [.. rows.GetAllBelow<Selectable>(true).Where(control => control.navigation != NavigationKind.None), left.GetBelow<Button>(true),
                screen.backButton.Get<Button>()];
        for (int i = 0; i < ring.Length; i++) (ring[i].up, ring[i].down) = (ring[(i + ring.Length - 1) % ring.Length], ring[(i + 1) % ring.Length]);
        foreach (var control in ring) control.navigation = NavigationKind.Explicit;
        screen.settingsMenu.firstSelectedItem = ring[0];
        ControlsPage.AddTo(screen, page);
    }

    static void Controls(SceneObject left, OptionTypeSelectionMenu screen)
    {
        foreach (float x in new[] { -116f, 116 }) left.Part("Cord").Put(x, 0, 12, 300, level: 1).Stretched("menu/rope");
        var sheet = left.Part("Controls").Put(0, -12, 440, 488).Paper();
        left.Part("Board").Put(0, -66, 350, 104, level: 1).Turned(1.2f).Board("Pause/Options");
        sheet.With<OptionControlsMenu>(m =>
            (m.inputInfoContainer, m.inputInfoByPlatforms) = (sheet, [new() { platform = Platform.WindowsDesktop, inputInfoPrefab = moveList }]));
        sheet.TagButton("Keys/Change", 330, 56, size: 27).Put(0, 8, 330, 56, level: 0).Calls(screen, nameof(screen.OpenControlsMenu));
    }

    static void Sound(SceneObject rows)
    {
        var sound = rows.Add<SoundOptions>();
        sound.musicSlider = Volume("UI_MENU/Music", nameof(sound.OnMusicVolumeChanged));
        sound.sfxSlider = Volume("UI_MENU/Sounds", nameof(sound.OnSoundsVolumeChanged));

        Slider Volume(string term, string method)
        {
            var slider = rows.SliderRow(term, RowWidth, MinVolume, 0).Get<Slider>();
            slider.onChanged.Add(new(sound, method));
            return slider;
        }
    }

    static void Play(SceneObject rows)
    {
        var others = rows.Add<MiscellaneousOptions>();
        others.myLangChooser = Chooser(rows, "UI_MENU/Language", "");
        others.autoComboToggle = rows.ToggleRow("UI_MENU/AutoCombo", RowWidth).Get<Toggle>();
        others.timerToggle = rows.ToggleRow("Options/Timer", RowWidth).Get<Toggle>();
        var felt = rows.Add<ControlsOptions>();
        felt.vibrationToggle = rows.ToggleRow("Options/Vibration", RowWidth).Get<Toggle>();
        var shake = felt.shakeSlider = rows.SliderRow("Options/Shaking", RowWidth).Get<Slider>();
        shake.step = 0.25f;
        shake.onChanged.Add(new(shake.Object.With<SoundSlider>(s => s.slider = shake).Get<SoundSlider>(), nameof(SoundSlider.OnSliderChanged)));
    }

    static void GraphicsRows(SceneObject rows, SceneObject sheet)
    {
        var graphics = rows.Add<GraphicOptions>();
        graphics.fullScreenToggle = rows.ToggleRow("Options/FullScreen", RowWidth).Get<Toggle>();
        graphics.myResChooser = Chooser(rows, "Options/Resolution", "");
        graphics.resolutionRow = graphics.myResChooser.GetAbove<Button>().Object.Add<CanvasGroup>();
        graphics.myQualityChooser = Chooser(rows, "Options/Quality", "480p", "600p", "720p", "900p", "1080p");
        graphics.myFpsChooser = Chooser(rows, "Options/FrameRate", "30", "45", "60");
        graphics.myQualityChooser.SetAsIndex(4);        // 1080p: scenes that are opened without the loader scene are drawn at this quality
        graphics.myFpsChooser.SetAsIndex(2);
        graphics.fpsWarning = sheet.Part("Warning").Put(-10, 52, RowWidth - 90, 34, level: 0).Words("Options/FrameRateWarning", 21, Palette.Brown);
    }

    static StringValueChooser Chooser(SceneObject rows, string term, params string[] values) =>
        rows.ChooserRow<StringValueChooser, string>(term, RowWidth, values).GetBelow<StringValueChooser>(true);
}
