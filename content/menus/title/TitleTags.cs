/*
 * Puts together the whole title menu on one canvas and returns its GameModeMenu. AddTo creates the
 * component first, and the other methods fill its fields and wire buttons to its methods by name.
 * FirstPress makes the page that asks for a press, which leads on to the main page. An animator
 * graph with a single parameter then swaps the main column for the extras and back.
 */
using static AdditionalMenuData;

namespace Brondelix.Content;

/// Everything in front of the title: the words that ask for a press, the menu buttons with a second page of extras, and the news.
static class TitleTags
{
    const float Width = 372;

    /// <summary>
    /// Lower left corner of the columns. The demo levels use it too, so the three lists start at
    /// the same spot.
    /// </summary>
    static readonly Vector2 corner = new(64, 56);

    /// <summary>
    /// The order matters here. The main page has to exist before the extras, the legal lines and
    /// the first press, which all use it, and the video launcher before Extras, which wires a
    /// button to it. Each hero needs an Animator.
    /// </summary>
    public static GameModeMenu AddTo(SceneObject logo, SceneObject[] heroes)
    {
        var canvas = Place("Title menu").With<Canvas>(c => c.sortingLayer = 9).With<CanvasScaler>(s => s.fitsWholePage = true);
        var menu = canvas.Add<GameModeMenu>();
        menu.videoLauncher = canvas.Add<LoadVideoAndPlayIfNeeded>(v => (v.path, v.toLoadIfAlreadyDisplayed) = (FilmScreens.Opening, menu));
        menu.cameraTarget = Place("Camera's place", 0, 0, Plane.CameraZ).Add<CameraTargetEditor>(_ => { });
        (menu.titleUI, menu.characterAnimator) = (logo, [.. heroes.Select(hero => hero.Get<Animator>())]);
        menu.gameModeMenuObject = canvas.Page(BackButtonOverrideAndroid.TitleMenuName).With<CanvasGroup>();
        MainTags(menu, TagColumn(menu.gameModeMenuObject, "Tags").With<RemembersSelection>()); // keeps the selected button while the options are open, because they pause the title
        menu.extraMenu = menu.gameModeMenuObject.Part("Extras").With<CanvasGroup>().Off();
        Extras(menu, TagColumn(menu.extraMenu, "Sides"));
        menu.mapSelectionMenu = canvas.Page("Demo").Column(12);
        menu.mapSelectionMenu.Get<CanvasRect>().AnchorAt(0, 0, corner);
        menu.loadLevelButtonPrefab = levelButton;
        // The animator sits on the canvas, so the paths in its clips start with the name of a
        // page.
        menu.menuAnimator = canvas.With<Animator>(a => (a.graph, a.unscaled) = (MakeGraph(), true)).Get<Animator>();
        menu.gameModeMenuObject.Help((ActionId.MenuValidate, "UI_MENU/Choose"));
        menu.userInfoUI = LegalLines.AddTo(menu.gameModeMenuObject, new(corner.X + 12, 10));
        Windows(menu);
        FirstPress(canvas, menu);
        TitleNews.AddTo(canvas, menu);
        return menu;
    }

    // A column of menu buttons, from the lower left corner up.
    static SceneObject TagColumn(SceneObject page, string name)
    {
        // The outer part slides in, and the column inside it holds the buttons. Callers get the
        // inner one, while the graph switches the outer one by its name.
        var tags = page.Part(name).Sliding(-440, 0).Part("Column").Column(12);
        tags.Get<CanvasRect>().AnchorAt(0, 0, corner);
        return tags;
    }

    static void MainTags(GameModeMenu menu, SceneObject tags)
    {
        menu.continueButton = Tag("Title/GoOn", "play", nameof(menu.ContinueButtonDone)).Get<Button>();
        menu.AdventureButton = Tag("Title/Adventure", "map", nameof(menu.AdventureButtonDone)).Get<Button>();
        // Hangs on the moving body of the button and not on the button itself, so it has to come
        // after the adventure button is made.
        menu.shortcutLabel = menu.AdventureButton.Get<SelectableLook>().body.Object.Part("Short cut").Put(-38, 0, 44, 44, from: 1).Glyph(ActionId.MenuTriggerRight);
        menu.AdventureDemoButton = Tag("Title/Demo", "play", nameof(menu.GoToConventionMapSelection)).Off().Get<Button>();
        Tag("Pause/Extras", "new", nameof(menu.GoToExtraMenu));
        menu.optionsButton = Tag("Pause/Options", "options", nameof(menu.OpenOptionMenu)).WithoutPressSound();
        Tag("UI_MENU/Quit", "door", nameof(menu.ExitGame)).WithoutPressSound();
        // Stays last: a button added after this call would be left out of the ring.
        WrapNavigation(tags);

        SceneObject Tag(string term, string icon, string method) => tags.TagButton(term, Width, icon: "icons/" + icon).Calls(menu, method);
    }

    /// <summary>
    /// Six buttons have five gaps between them. At 4 units each instead of 12, the column becomes
    /// 40 units shorter.
    /// </summary>
    static void Extras(GameModeMenu menu, SceneObject tags)
    {
        tags.Get<Row>().gap = 4;            // so that six buttons fit below the logo
        Menu("UI_MENU/Skills", "key", nameof(menu.LoadSkillTree), AdditionalMenuType.SkillTree);
        Menu("UI_MENU/Skins", "hanger", nameof(menu.LoadSkinSelector), AdditionalMenuType.SkinSelector);
        Menu("UI_MENU/Artworks", "scroll", nameof(menu.LoadScrollViewer), AdditionalMenuType.ScrollViewer);
        Menu("UI_MENU/Credits", "heart", nameof(menu.LoadCredits), AdditionalMenuType.Credits);
        // This one calls the video launcher and not the menu.
        tags.TagButton("Videos/Opening", Width, icon: "icons/play").Calls(menu.videoLauncher, nameof(menu.videoLauncher.WaitForLoadedThenDisplayThenComeBack));
        tags.TagButton("UI_MENU/Back", Width, icon: "icons/again").WithoutPressSound().Calls(menu, nameof(menu.LeaveExtras));
        WrapNavigation(tags);

        // Ties the button to the type of menu it opens. ScrollViewer and Credits are the types in
        // the entries of PlaybillWall and CreditsScreen.
        void Menu(string term, string icon, string method, AdditionalMenuType type) => tags.TagButton(term, Width, icon: "icons/" + icon)
            .Calls(menu, method).With<HiddenWithoutMenu>(w => w.menu = type);
    }

    /// <summary>
    /// Built once and used as a prefab. It runs while the static fields are being set, so it may
    /// only use constants or fields declared above it.
    /// </summary>
    static readonly SceneObject levelButton = MakeLevelButton();

    static SceneObject MakeLevelButton()
    {
        // The component that loads the level sits on the button itself, so each copy calls its
        // own. The label has no term yet.
        var tag = Template("Demo tag").AsTagButton(null, Width, icon: "icons/play");
        return tag.Calls(tag.Add<LoadLevelButton>(), nameof(LoadLevelButton.OnClick));
    }

    // Links the buttons of the column into a ring: up from the first one leads to the last.
    static void WrapNavigation(SceneObject tags)
    {
        Button[] ring = [.. tags.GetAllBelow<Button>(true)];
        // With six buttons, up from number 0 gives (0 + 5) % 6 = 5, and down from number 5 gives 6
        // % 6 = 0.
        for (int i = 0; i < ring.Length; i++) (ring[i].up, ring[i].down) = (ring[(i + ring.Length - 1) % ring.Length], ring[(i + 1) % ring.Length]);
    }

    static AnimatorGraph MakeGraph()
    {
        var graph = new AnimatorGraph { Name = "Title menu" }.Bool("ExtrasMenu");
        var layer = graph.Layer("Sides");
        // Transitions go by the name of the state, so Title can point to Extras before that one is
        // added.
        layer.State("Title", Shows("Title", extras: false)).To("Extras").When("ExtrasMenu");
        layer.State("Extras", Shows("Extras", extras: true)).To("Title").When("ExtrasMenu", false);
        return graph;

        // Each state sets both parts, one on and the other off, so the two columns don't show
        // together whichever state comes next. The paths must match the names given in AddTo. The
        // keys lie at 0, so the change comes at once.
        static Clip Shows(string name, bool extras) => new ObjectClip(name, 0.1f)
            .Switch(BackButtonOverrideAndroid.TitleMenuName + "/Tags", (0, !extras)).Switch(BackButtonOverrideAndroid.TitleMenuName + "/Extras", (0, extras));
    }

    static void Windows(GameModeMenu menu)
    {
        // The same question window serves for leaving the game, for the performance notice and for
        // the reset. Only the terms differ, and the notice has a single button.
        menu.confirmationWindowPrefab = Popups.Question;
        (menu.confirmExitGameTitleTerm, menu.confirmExitGameDescTerm) = ("UI_MENU/ExitGame", "UI_MENU/ExitGameDesc");
        (menu.confirmExitGameYesButtonTerm, menu.confirmExitGameNoButtonTerm) = ("UI_MENU/ControlRemapper/Yes", "UI_MENU/ControlRemapper/No");
        (menu.confirmPerformanceTitleTerm, menu.confirmPerformanceDescTerm, menu.confirmPerformanceButtonTerm) =
            ("Title/Performance", "Title/PerformanceDesc", "UI_MENU/ControlRemapper/Ok");
        (menu.confirmResetTitleTerm, menu.confirmResetDescTerm) = ("Title/Reset", "Title/ResetDesc");
    }

    static void FirstPress(SceneObject canvas, GameModeMenu menu)
    {
        var page = canvas.Page(BackButtonOverrideAndroid.FirstPageName);
        var welcome = canvas.Add<MainMenu>();
        // The whole page is the button, so a press anywhere on it dismisses the prompt.
        page.Touchable().With<Button>().With<EngagementPrompt>().Calls(welcome, nameof(welcome.DismissPrompt));
        // Fades from 1 to 0.6 and back to 1, so that the loop closes smoothly.
        var breath = new ObjectClip("Breath", 1.8f, loops: true).Field<CanvasGroup>("", nameof(CanvasGroup.alpha), (0, 1), (0.9f, 0.6f), (1.8f, 1));
        page.Part("Asks").Put(0, 60, 900, 70, level: 0).With<CanvasGroup>().Plays(breath).LightWords("Title/AnyButton", 44);
        // Lies outside the canvas and holds the main page, which must be set by now. The first
        // input activates it.
        var opens = Place("Opens the menu").Add<ShowMenuActivable>(a => a.menu = menu.gameModeMenuObject);
        (welcome.prompt, welcome.toActivateOnFirstInput) = (page, [opens]);
    }
}
