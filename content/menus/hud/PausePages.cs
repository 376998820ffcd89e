namespace Brondelix.Content;

/// The pause: menu buttons on two cords in front of a blurred level, and a strip that shows how far the level is done.
static class PausePages
{
    public const float SheetX = -434;       // units from the right edge
    const float HangerX = 256;
    const int Fireflies = 22;

    public static void AddTo(PlayerUI ui)
    {
        TouchButton(ui);
        ui.pauseBackground = Background(ui.Object.Page("Veil"));
        ui.pauseArtSetting = ui.pauseBackground.WithAmbience(Ambience.Paused);
        var pause = ui.pauseInGameMenu = ui.Object.Part("Pause").With<CanvasGroup>();
        ui.pauseMenu = pause.Page("Pause Menu").With<CanvasGroup>();
        ui.pauseMenuFirstSelectedButton = Tags(ui, ui.pauseMenu, "UI_MENU/Pause",
            ("UI_MENU/Continue", "play", nameof(ui.ResumeButtonDown)),
            ("Pause/Checkpoint", "checkpoint", nameof(ui.OpenRestartConfWindow)),
            ("Pause/Options", "options", nameof(ui.OptionsButtonDone)),
            ("Pause/Extras", "new", nameof(ui.ExtrasButtonDone)),
            ("UI_MENU/Map", "map", nameof(ui.OpenLevelSelectorConfWindow)),
            ("UI_MENU/Leave", "door", nameof(ui.GoBackToMainMenuButtonDone)));
        ui.extraPauseMenu = pause.Page("Extras");
        ui.bonusesMenu = BonusPage.AddTo(ui, pause);
        Tags(ui, ui.extraPauseMenu, "Pause/Extras",
            ("UI_MENU/Skins", "hanger", nameof(ui.SkinSelectorDone)),
            ("UI_MENU/Artworks", "scroll", nameof(ui.ScrollCollectionDone)),
            ("Bonuses/Title", "heart", nameof(ui.BonusesButtonDone)),
            ("Photo/Photo", "photo", nameof(ui.PhotoModeDone)),
            ("UI_MENU/MoveList", "pad", nameof(ui.MoveListButtonDone)),
            ("UI_MENU/Musician", "play", nameof(ui.MusicModeListButtonDone)),
            ("UI_MENU/Lanterns", "checkpoint", nameof(ui.LanternsButtonDone)),
            ("UI_MENU/Back", "again", nameof(ui.CancelPauseButtonDown)));
        ui.extraPauseMenu.Help((ActionId.MenuValidate, "UI_MENU/Choose"), (ActionId.MenuCancel, "UI_MENU/Back"))
            .ClickableHint("UI_MENU/Back", ui, nameof(ui.CancelPauseButtonDown));
        ui.lanternsMenu = Lanterns(ui, pause.Page("Lanterns"));
        ui.inputInfoMenu = pause.Part("Buttons").Off();
        ui.inputInfoMenu.Help((ActionId.Heavy_Attack, "Photo/Photo"), (ActionId.Start, "Pause/Options"), (ActionId.MenuValidate, "UI_MENU/Choose"),
            (ActionId.MenuCancel, "UI_MENU/Back"))
            .ClickableHint("Photo/Photo", ui, nameof(ui.PhotoModeDone)).ClickableHint("Pause/Options", ui, nameof(ui.OptionsButtonDone))
            .ClickableHint("UI_MENU/Back", ui, nameof(ui.CancelPauseButtonDown));
        PlayerSeats(ui, ui.pauseMenu.Part("Seats").Put(SheetX, 176, 0, 0, from: 1).Sliding(0, 460));
        ui.pauseMenuMobile = ui.pauseMenu.Add<PauseMenuMobile>();
        foreach (var page in new[] { ui.pauseMenu, ui.extraPauseMenu }) page.Add<RemembersSelection>();
        ui.pauseCollectibleInfo = pause.Page("Level").Put(SheetX, 116, 700, 122, from: 1, level: 0);
        LevelProgress(ui.pauseCollectibleInfo.Sliding(0, -180).PaperStrip(), ui.pauseMenuMobile);
    }

    static void TouchButton(PlayerUI ui)
    {
        ui.mobilePauseButton = ui.Object.Part("Pause button").Put(-56, 90, 96, 96, from: 1).PointerButton().Calls(ui, nameof(ui.PauseButtonDown)).Off();
        ui.mobilePauseButton.Part("Glyph").Put(0, 0, 72, 72).Picture("glyphs/pad-menu");
    }

    static SceneObject Background(SceneObject veil)
    {
        veil.With<CanvasGroup>().Plays(MenuMotions.Dim).Veil(0.5f).Get<Afterimage>().drift = default;
        veil.Part("Glow").Put(SheetX, 40, 1100, 1100, from: 1).Picture("orchard/things/glow").Get<Image>().color.A = 0.4f;
        var dice = new Random(3);
        for (int i = 0; i < Fireflies; i++)
        {
            float size = Between(22, 52), time = Between(4, 8);
            var flight = new ObjectClip("Flight", time, loops: true)
                .Place("", (0, 0, 0), (time / 3, Between(-30, 30), Between(8, 30)), (time * 2 / 3, Between(-30, 30), Between(-24, 8)));
            var fly = veil.Part("Firefly").Put(0, 0, size, size, Between(0.36f, 0.98f), Between(0.1f, 0.96f)).Part("Flies").Plays(flight)
                .Picture("orchard/things/glow");
            fly.Part("Light").Put(0, 0, size / 3, size / 3).Picture("orchard/things/glow");
        }
        return veil;

        float Between(float least, float most) => Blend(least, most, dice.NextSingle());
    }

    /// Adds the menu buttons, and returns the first one.
    static Button Tags(PlayerUI ui, SceneObject page, string title, params (string term, string icon, string method)[] tags)
    {
        const float Room = 575, Height = 66, WidestGap = 22;
        float gap = MathF.Min(WidestGap, (Room - tags.Length * Height) / (tags.Length - 1));
        var column = page.Hanger(title, HangerX, length: 172 + (Height + gap) * tags.Length);
        column.Get<Row>().gap = gap;
        Button[] buttons =
            [.. tags.Select((tag, i) => column.TagButton(tag.term, icon: "icons/" + tag.icon).Calls(ui, tag.method).Turned(i % 2 == 0 ? -0.6f : 0.5f)
                .Get<Button>())];
        (buttons[0].up, buttons[^1].down) = (buttons[^1], buttons[0]);
        return buttons[0];
    }

    static SceneObject Lanterns(PlayerUI ui, SceneObject page)
    {
        const string All = "UI_MENU/Lanterns";
        page.Hanger(All, HangerX, length: 700);
        var title = page.GetBelow<LocalizedText>(true);
        var list = page.Part("List").Put(HangerX + 14, -16, 420, 420, from: 0);
        list.AsScrollView(gap: 10, margin: 24).Get<CanvasRect>().Width = 380;
        page.Help((ActionId.MenuValidate, "UI_MENU/Choose"), (ActionId.MenuCancel, "UI_MENU/Back"))
            .ClickableHint("UI_MENU/Back", ui, nameof(ui.CancelPauseButtonDown));
        page.TagButton("UI_MENU/Back", 256, icon: "icons/again").Put(HangerX, 86, 256, 66, from: 0, level: 0).WithoutPressSound().Calls(ui, nameof(ui.CancelPauseButtonDown));
        return page.With<LoadMenu>(m =>
        {
            (m.loadButton, m.title, m.titleTerm) = (lanternButton, title, All);
            (m.startTerm, m.lanternTerm) = ("Lanterns/Start", "Lanterns/Lantern");
        });
    }

    static readonly SceneObject lanternButton = Template("Tag").AsTagButton(null, width: 340, icon: "icons/checkpoint", size: 27).WithoutPressSound();

    // Four buttons that look like lanterns on cords, one for each player.
    static void PlayerSeats(PlayerUI ui, SceneObject row)
    {
        const float apart = 170, reach = 620;
        string[] calls = [nameof(ui.PlayerOneButtonDown), nameof(ui.PlayerTwoButtonDown), nameof(ui.PlayerThreeButtonDown), nameof(ui.PlayerFourButtonDown)];
        foreach (var (slot, method) in calls.Index())
        {
            var seat = row.Part("Seat " + (slot + 1)).Put((slot - 1.5f) * apart, slot % 2 * -14, 158, 190);
            seat.Part("Cord").Put(0, reach / 2 + 40, 9, reach).Stretched("menu/rope");
            var body = seat.AsPictureButton();
            var lamp = body.Part("Lamp").Put(0, 96, 0, 0);
            var glass = lamp.Pin("hud/lantern");
            var ring = lamp.Pin("hud/lantern-ring");
            var face = lamp.PartFromTopLeft("Face", 0, HeroPanels.GlassY).Pin("hud/faces/rasko");
            var front = lamp.Pin("hud/lantern-front");
            lamp.Pin("hud/lantern-gloss");
            var number = lamp.PartFromTopLeft("Number", -15, 102, 30, 30).Words(null, 23, Palette.Plum).Get<Text>();
            seat.Calls(ui, method).With<PlayerSeat>(s =>
            {
                (s.slot, s.button, s.glass, s.face, s.number) = (slot, seat.Get<Button>(), glass, face, number);
                (s.lit, s.unlit, s.faces) = (glass.sprite, Drawings.Art("hud/lantern-out"), [.. Puppets.Cast.Heroes.Select(hero => HeroPanels.Faces(hero))]);
                (s.rims, s.words) = ([ring, front], body.GetBelow<LocalizedText>(true));
            });
        }
    }

    static void LevelProgress(SceneObject sheet, PauseMenuMobile menu)
    {
        menu.levelTitle = sheet.Part("Name").Put(0, -32, 520, 40, level: 1).Words(null, 30, Palette.Crimson).Get<Text>();
        Icon("coin-5", 56);
        menu.levelCoins = Count(86, 140, 29, Palette.Ink);
        menu.timeOut = Badge(Icon("clock", 254), "cross");
        menu.levelTime = Count(284, 92, 29, Palette.Ink);
        menu.levelTargetTime = Count(374, 96, 24, Palette.Brown);
        menu.keyUnlocked = Badge(Icon("key", 498), "tick");
        menu.keyText = Count(530, 76, 29, Palette.Ink);
        menu.lockScrollImage = Badge(Icon("scroll", 638), "lock");

        SceneObject Icon(string art, float x) => sheet.Part(art).Put(x, 46, 48, 48, 0, 0).Picture("icons/" + art);
        static SceneObject Badge(SceneObject icon, string art) => icon.Part(art).Put(19, -11, 30, 30).Picture("icons/" + art);
        Text Count(float x, float width, float size, Color color) =>
            sheet.Part("Count").Put(x + width / 2, 46, width, 40, 0, 0).Words(null, size, color, TextAlignment.Left).Get<Text>();
    }
}
