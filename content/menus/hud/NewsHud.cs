namespace Brondelix.Content;

/// Parts that come and go by themselves: the cards with names, the banners of finds, the arrow that shows the way on, and the pot that shows saving.
public static class NewsHud
{
    const float BannerWidth = 370, BannerHeight = 74;

    static readonly SceneObject LevelName = Card("LevelName", board => Board(board, null));

    static readonly SceneObject BossName = Card("BossName", board =>
    {
        Board(board, "");
        board.Part("Description").Put(0, -14, 700, 44, level: 0).LightWords("", 30);
    });

    public static void AddTo(PlayerUI ui)
    {
        (ui.levelNamePrefab, ui.bossNamePrefab) = (LevelName, BossName);
        ui.keyUnlockAnimator = Banner(ui, "Banners/Key", "icons/key");
        ui.scrollUnlockAnimator = Banner(ui, "Banners/Playbill", "icons/scroll");
        ui.continueArrow = ui.interfaceGO.Part("Continue").With<CanvasGroup>(g => g.alpha = 0).Off().Add<ContinueArrowUI>();
        (ui.continueArrow.leftArrow, ui.continueArrow.rightArrow) = (Arrow(ui.continueArrow.Object, -1), Arrow(ui.continueArrow.Object, 1));
    }

    // The board with the name of a level or boss. It hangs below the heroes' panels, or it would cover them: heroes are already playing when it appears.
    static void Board(SceneObject board, string term) =>
        board.Put(0, -172, 480, 88, level: 1).Stretched("menu/board").Part("Name").Inset(50, 12, 38, 12).LightWords(term, 44);

    /// A card that is let down on two cords, sways, and is pulled up before its five seconds are over.
    static SceneObject Card(string name, Action<SceneObject> fill)
    {
        var root = Template(name).With<Canvas>(c => c.sortingLayer = 9).With<CanvasScaler>(s => s.fitsWholePage = true)
            .With<CanvasGroup>(g => g.blocksInput = false);
        var hangs = root.Part("Hangs").With<CanvasGroup>().With<ClipPlayer>(p => p.clip = new ObjectClip("Show", 5)
            .Place("", (0, 0, 280, Ease.In), (0.35f, 0, -10, Ease.Out), (0.5f, 0, 6), (0.65f, 0, 0), (3.4f, 0, 0), (3.6f, 0, -10, Ease.In), (3.95f, 0, 300))
            .Turn("Board", (0, 0), (0.4f, 2.4f), (0.9f, -1.6f), (1.6f, 1), (2.5f, -0.6f), (3.5f, 0.4f))
            .Field<CanvasGroup>("", nameof(CanvasGroup.alpha), (0, 0), (0.1f, 1), (3.85f, 1), (3.95f, 0)));
        foreach (float x in new[] { -170f, 170 }) hangs.Part("Cord").Put(x, -60, 12, 200, level: 1).Stretched("menu/rope");
        fill(hangs.Part("Board").FadesNearHeroes());
        return root;
    }

    // A banner appears low on the screen, beside the pot that shows saving. Higher up, it would hide what the heroes run toward.
    static Animator Banner(PlayerUI ui, string term, string icon)
    {
        const float Margin = 100, Away = BannerWidth + Margin + 26;
        var place = ui.interfaceGO.Part(term).Put(-Margin - BannerWidth / 2, StoryHud.Margin + BannerHeight / 2, BannerWidth, BannerHeight, from: 1, level: 0);
        var strip = place.Part("Slides").Stretched("hud/hint").Off();
        place.AsNotice(strip, BannerHeight).topMargin = CornerTags.Height;
        strip.Part("Icon").Put(44, 4, 62, 62, from: 0).Picture(icon);
        strip.Part("Words").Inset(84, 12, 24, 8).Words(term, 27);
        var hide = new ObjectClip("Hide", 0.5f).Place("", (0, 0, 0), (0.1f, -6, 0, Ease.In), (0.35f, Away, 0), (0.5f, 2 * Away, 0));     // the buttons for fingers may have moved it to the left, so it has farther to go
        return strip.Animated(unscaled: true, ("ShowPanel", MenuMotions.Slide(Away, 0)), ("HidePanel", hide)).Get<Animator>();
    }

    static SceneObject Arrow(SceneObject parent, int way)
    {
        var arrow = parent.Part(way < 0 ? "Left" : "Right").Put(-way * 96, 0, 120, 120, from: way < 0 ? 0 : 1).FadesNearHeroes(0, 30, 170, 200);
        var nods = arrow.Part("Nods")
            .With<ClipPlayer>(p => p.clip = new ObjectClip("Nod", 0.7f, loops: true).Place("", (0, -10 * way, 0), (0.35f, 14 * way, 0)));
        nods.Part("Leaf").Scaled(way, 1).Picture("icons/play");
        nods.Part("Words").Put(0, 74, 150, 54).LightWords("Banners/Go", 42);
        return arrow;
    }

    /// Adds the icon that is shown while the game saves: a sprout that grows in a pot. It lies in front of all menus, but behind lines of news, or it would cover their words.
    public static void AddSavingIcon(PlayerUI ui)
    {
        ui.saveIcon = ui.Object.Part("Saving").Put(0, 0, 80, 80).With<CanvasGroup>(g => (g.alpha, g.blocksInput) = (0, false))
            .With<SaveIconPlace>(s => (s.placeInCorner, s.placeAboveButtons, s.placeOverPages) = (new(-54, 100), new(-54, 363), new(-96, 314))).Off();
        ui.saveIcon.Transform.SiblingIndex = ui.Object.GetBelow<UIMessagesManager>(true).Transform.SiblingIndex;
        ui.saveIcon.Part("Stem").Put(0, -6, 0, 0).Part("Sprout").Put(0, 6, 80, 80).Picture("menu/saving-sprout");
        ui.saveIcon.Part("Pot").Picture("menu/saving");
        ui.saveAnimState = ["Nod", "Shiver"];
        ui.saveIcon.Animated(unscaled: true,
            ("Nod", Grows("Nod").Turn("Stem", (0.5f, 0), (0.8f, -14), (1.1f, 8), (1.4f, 0))),
            ("Shiver", Grows("Shiver").Turn("Stem", (0.6f, 0), (0.7f, 9), (0.8f, -9), (0.9f, 7), (1, -5), (1.1f, 0))));

        static ObjectClip Grows(string name) => new ObjectClip(name, 2, loops: true)
            .Scale("Stem", (0, 0.1f, 0.1f, Ease.Overshoot), (0.5f, 1, 1), (1.6f, 1, 1, Ease.In), (1.95f, 0.1f, 0.1f));
    }
}
