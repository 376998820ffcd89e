/*
 * Builds the pages that lie over the garden map and stores their texts, pictures and buttons in
 * the fields of the `AdventureMapSelection` it is given. `GardenMap.Add` calls `Captions`,
 * `SubLevels` and `Level` once each, with a separate page object for each. Nothing here reacts to
 * players: buttons are tied by name to methods of the map or of a `SubLevelUI`, and the texts that
 * change are left for later. The cards of all three pages share `CardX` and `CardWidth`, so they
 * appear in the same column at the right.
 */
namespace Brondelix.Content;

/// The pages over the map: one for looking around, one with the parts of a level, and one from which players start a level.
static class MapPages
{
    const float CardX = 459, CardWidth = 330;           // units: middle of the card, from the middle of the screen; its width

    /// <summary>
    /// Brings the `Image` along if the object has none yet; `AddPicture` relies on that.
    /// </summary>
    static SceneObject IgnoresPointer(this SceneObject o) => o.With<Image>(i => i.takesPointer = false);

    // ---- signs

    public static void Captions(AdventureMapSelection map, SceneObject page, SceneObject harvest)
    {
        // The cords hang 130 units to either side of the board's middle at -440. They are made
        // first, so the board covers their lower ends.
        foreach (float x in new[] { -570f, -310 }) page.Part("Cord").Put(x, 400, 12, 160).Stretched("menu/rope");
        map.worldNameTextInfo = page.Part("Board").Put(-440, 312, 350, 84).Turned(1).Board("", 44).GetBelow<LocalizedText>(true);
        // Runs while `page` is still the whole page. From the next line on, `page` is the "Look
        // around" group, so hiding or fading that group leaves the board and the totals alone.
        Totals(map, page, harvest);
        page = map.menuGameObject = page.Part("Look around").With<CanvasGroup>();

        // A group of its own inside the page, so that the card can fade while the menu tags, which
        // are added to `page`, stay.
        var about = page.Part("About").Put(0, 0, 0, 0).With<CanvasGroup>();
        map.worldInfos = about.Get<CanvasGroup>();
        // The whole card is a button for the pointer. Without navigation, the stick can't wander
        // onto it.
        var card = about.Part("Card").Put(CardX, 116, CardWidth, 306).Stretched("menu/paper", stopsPointer: true)
            .With<Button>(b => b.navigation = NavigationKind.None).Calls(map, nameof(map.OnCardClicked));
        // `level: 1` measures y from the upper edge, so -40 is 40 units below it; `level: 0`
        // measures from the lower edge. `from` does the same sideways, with 0 for the left and 1
        // for the right.
        map.levelNameTextInfo = card.Part("Name").Put(26, -40, 242, 48, level: 1).Words("", 32).Tuned<Text>(t => t.wraps = false).Get<LocalizedText>();
        map.levelPicture = AddPicture(card, -146);
        map.rankCompleteInfo = card.Part("Rank").Put(-46, -206, 92, 92, from: 1, level: 1).Turned(-8).Picture("end/rank-c").Get<Image>();
        var badges = card.Part("Badges").Put(0, 40, 0, 0, level: 0).With<Row>(r => r.gap = 4);
        map.coinsCompleteInfo = badges.Part("Pips").Put(0, 0, 42, 42).Picture("icons/coin-5");
        map.scrollCompleteInfo = badges.Part("Playbills").Put(0, 0, 42, 42).Picture("icons/scroll");
        map.shutText = card.Part("Shut").Put(0, 0, 260, 150).Words("", 28).Get<LocalizedText>();

        map.scrollLeftArrow = Arrow(card, -1).Calls(map, nameof(map.SelectPreviousLevel));
        map.scrollRightArrow = Arrow(card, 1).Calls(map, nameof(map.SelectNextLevel), false);
        MenuTags(map, page);
    }

    /// <summary>
    /// Builds three counters and gives each a hidden tick. `MarksCompleteTotals` goes on the parent
    /// of `harvest`, because `harvest` starts switched off and a component on it wouldn't run.
    /// </summary>
    static void Totals(AdventureMapSelection map, SceneObject page, SceneObject harvest)
    {
        map.totalStyle = "<size=22><color=#8a4f3a>";
        // The strips stand side by side: 79 to 293, 305 to 463 and 473 to 631, just inside the
        // page's edge at 640. A wider strip means moving its neighbours.
        map.TotalCoinsRef = Total("coin-5", 186, 214);
        map.TotalScrollRef = Total("scroll", 384, 158);
        map.TotalKeyRef = Total("key", 552, 158);
        harvest.Transform.Parent.Object.With<MarksCompleteTotals>(t =>
            (t.allPips, t.allPlaybills, t.allKeys, t.everything) =
                (Whole(map.TotalCoinsRef), Whole(map.TotalScrollRef), Whole(map.TotalKeyRef), harvest));

        // Climbs from the count to its strip and hangs the tick there, so `Total` must keep
        // "Count" directly below the strip.
        static SceneObject Whole(Text count) => count.Transform.Parent.Object.Part("Whole").Put(-8, 16, 44, 44, from: 1, level: 0)
            .Picture("icons/tick").Turned(6).Off();

        Text Total(string icon, float x, float width)
        {
            var strip = page.Part(icon).Put(x, 322, width, 64).Stretched("hud/hint");
            strip.Part("Icon").Put(34, 2, 48, 48, from: 0).Picture("icons/" + icon).Turned(6);
            return strip.Part("Count").Inset(64, 8, 14, 6).Words(null, 34, side: TextAlignment.Left).Tuned<Text>(t => t.wraps = false).Get<Text>();
        }
    }

    /// <summary>
    /// The picture has no art yet; the map receives the `Image` to fill in. The frame reaches 10
    /// units beyond it on all sides.
    /// </summary>
    static Image AddPicture(SceneObject card, float y)
    {
        var picture = card.Part("Picture").Put(0, y, 262, 148, level: 1).IgnoresPointer();
        picture.Part("Frame").Inset(-10, -10, -10, -10).Stretched("map/print");
        return picture.Get<Image>();
    }

    /// <summary>
    /// `way` is -1 or 1 and decides name, side and turn, so both arrows share one leaf: -1 gives x
    /// -100 and a turn of -90 degrees.
    /// </summary>
    static SceneObject Arrow(SceneObject card, int way)
    {
        var arrow = card.Part(way < 0 ? "Previous" : "Next").Put(way * 100, 42, 60, 60, level: 0).PointerButton();
        arrow.Part("Leaf").Put(0, 0, 44, 44).Turned(90 * way).Picture("menu/leaf");
        return arrow;
    }

    // Buttons to the other menus. Each shows only where its menu can be opened.
    static void MenuTags(AdventureMapSelection map, SceneObject page)
    {
        // The column places the tags, so their own positions stay 0 and the order of the `Way`
        // calls is the order on the page.
        var ways = page.Part("Ways").Put(CardX, -408, 0, 0).Column(5);
        (map.skillShopButton, map.skillShopNotification, map.skillShopNewAvailableNotification) =
            Way("GardenMap/Skills", "power", ActionId.Attack, nameof(map.EnableSKillMenu));
        (map.skinShopButton, map.skinShopNotification, map.skinShopNewAvailableNotification) =
            Way("GardenMap/Skins", "hanger", ActionId.PowerUp_Double_Input_1, nameof(map.EnableSkinMenu));
        (map.skillShopPurse, map.skinShopPurse) = (Purse(map.skillShopButton, "key"), Purse(map.skinShopButton, "coin-5"));
        (map.scrollShopButton, map.scrollShopNotification, map.scrollShopNewAvailableNotification) =
            Way("GardenMap/Playbills", "scroll", ActionId.PowerUp_Double_Input_2, nameof(map.EnableScrollMenu));
        map.scrollShopOpenableCount = Purse(map.scrollShopButton.Part("Openable"), "lock");
        (map.leaderboardButton, _, _) = Way("GardenMap/Boards", "clock", ActionId.Heavy_Attack, nameof(map.ShowSpecificLeaderboard));
        Way("Pause/Options", "options", ActionId.Start, nameof(map.OpenOptionsMenu));
        Way("UI_MENU/Back", "door", ActionId.MenuCancel, nameof(map.OnCancelButtonDown));

        // Fits between words and button glyph. Counted from the right edge, the number takes 142
        // to 82, the icon 80 to 52 and a square glyph 45 to 10.
        static Text Purse(SceneObject way, string icon)
        {
            way.Part(icon).Put(-66, 1, 28, 28, from: 1).Picture("icons/" + icon);
            return way.Part("Purse").Put(-112, 1, 60, 30, from: 1).Words(null, 21, Palette.Brown, TextAlignment.Right).Get<Text>();
        }

        (SceneObject, SceneObject, SceneObject) Way(string term, string icon, int action, string method)
        {
            // Builds one tag and returns it with its two hidden signs, in the order button,
            // notification, new. Callers that need no signs drop them, and those signs stay off.
            var way = ways.Part(term).Put(0, 0, 300, 44).PointerButton().Calls(map, method);
            way.Part("Plate").Stretched("menu/row");
            way.Part("Icon").Put(32, 1, 34, 34, from: 0).Picture("icons/" + icon);
            way.Part("Words").Inset(60, 3, 62, 3).Words(term, 23, side: TextAlignment.Left);
            // The pivot is on the right, so a glyph wider than 35 grows towards the words and
            // keeps its 10 units from the edge.
            var glyph = way.Part("Glyph").Put(-10, 1, 35, 35, from: 1).Glyph(action);
            glyph.Get<CanvasRect>().Pivot = new(1, 0.5f);
            glyph.Get<ChangeImgDependingOnDevice>().gesture = Drawings.Art("glyphs/touch-tap");
            return (way, Sign("tick", 30), Sign("new", 40));

            SceneObject Sign(string art, float size)
            {
                var sign = way.Part(art).Put(8, -8, size, size, from: 0, level: 1).Off();
                // The clip sets the position of "Hops" and not of the sign, which would otherwise
                // lose its place in the corner. One hop takes 0.4 seconds, then it rests until
                // 1.4.
                sign.Part("Hops").Plays(new ObjectClip("Hop", 1.4f, loops: true).Place("", (0, 0, 0), (0.2f, 0, 6), (0.4f, 0, 0), (1.4f, 0, 0)))
                    .Picture("icons/" + art);
                return sign;
            }
        }
    }

    // ---- the parts of a level

    public static void SubLevels(AdventureMapSelection map, SceneObject page)
    {
        // Sets how many buttons are built, with one link fewer. A place with more stages than this
        // would need a higher number and a wider sheet: two buttons already reach from -123 to 123
        // of a card that spans -165 to 165.
        const int Most = 2;
        const float Apart = 136;
        var sheet = page.Off().With<CanvasGroup>().Part("Sheet").Put(CardX, 138, CardWidth, 262).Paper();
        var parts = page.Add<SubLevelUIContainer>();
        (map.subLevelContainer, map.subLevelCanvasGroup, parts.adventureMapSelection) = (parts, page.Get<CanvasGroup>(), map);
        sheet.Part("Title").Put(0, -40, 262, 48, level: 1).Words("GardenMap/Parts", 28);
        // Each link sits halfway between two buttons: with two buttons at -68 and 68, the one link
        // is at 0 and 66 wide. Links and cursor are made before the buttons, so their ends and
        // glow lie beneath them.
        parts.LevelLinks = [.. Enumerable.Range(0, Most - 1).Select(i =>
        {
            var link = sheet.Part("Link " + (i + 1)).Put((i + 1 - Most / 2f) * Apart, 14, Apart - 70, 12)
                .With<Image>(l => (l.sprite, l.kind, l.takesPointer) = (Drawings.Art("hud/juice-power"), ImageKind.Filled, false));
            return link.Get<Image>();
        })];
        parts.selectionCursor = sheet.Part("Cursor").Put(0, 0, 0, 0).Transform;
        parts.selectionCursor.Object.PieceOn("orchard/things/glow", 0, 0, 0.5f);
        parts.selectionCursor.Object.PieceOn("map/level-ring", 0, -8, 0.8f);
        parts.SubLevelUIs =
            [.. Enumerable.Range(0, Most)
                .Select(i => SubLevelButton(map, sheet.Part("Part " + (i + 1)).Put((i - (Most - 1) / 2f) * Apart, 6, 110, 150), i + 1))];
        // "Rest" has no clip, so the cursor stays as it is until "StartLevel" lets it grow from
        // nothing to full size in 0.4 seconds, going a little beyond on the way.
        parts.levelSphereAnimator = parts.selectionCursor.Object.Animated(unscaled: true, ("Rest", null),
            ("StartLevel", new ObjectClip("StartLevel", 0.4f).Scale("", (0, 0, 0, Ease.Overshoot), (0.4f, 1, 1)))).Get<Animator>();
    }

    /// <summary>
    /// Fills an object that the caller has already placed. `number` counts from 1 and is written
    /// straight into the text, since digits need no translation.
    /// </summary>
    static SubLevelUI SubLevelButton(AdventureMapSelection map, SceneObject o, int number)
    {
        var part = o.Touchable().With<Button>(b => (b.navigation, b.takesSubmit) = (NavigationKind.Explicit, false)).Add<SubLevelUI>();
        o.Calls(part, nameof(part.OnButtonPressed));
        (part.AssociatedAdventureMapCmp, part.button) = (map, o.Get<Button>());
        part.currentLevelSphere = o.Part("Stop").Put(0, 8, 0, 0);
        part.SubLevelUnlockVFX = o.PieceOn("orchard/things/glow", 0, 8, 0.4f);
        // The picture shown first is the classic one. The two sprites in the next step match the
        // `SubLevelType` values that `GardenMap.Describe` gives to stages.
        part.SubLevelTypeImage = o.Part("Picture").Put(0, 8, 92, 84).Picture("map/level-open").Get<Image>();
        (part.ClassicLevelSprite, part.MidBossLevelSprite) = (Drawings.Art("map/level-open"), Drawings.Art("hud/boss-ring"));
        part.SubLevelNumber = o.Part("Number").Put(0, 10, 60, 44).Words(null, 32);
        part.SubLevelNumber.Get<Text>().text = $"{number}";
        // Works on a copy, because `PlaceMarker.Badges` is also the map's own prefab and must stay
        // untouched. The fade belongs to the parent, so the group is fetched from there and not
        // from the copy.
        var badges = EngineObject.Copy(PlaceMarker.Badges, o.Part("Badges").Put(0, -50, 0, 0).With<CanvasGroup>().Transform);
        (part.SubLevelProgression, part.SubLevelProgressionCanvasGroup) = (badges.Get<LevelProgressionUI>(), badges.Transform.Parent.Get<CanvasGroup>());
        part.inputCallToAction = o.Part("Press").Put(40, 46, 36, 36).Glyph(ActionId.MenuValidate);
        // A ring that grows from 0.6 to 1.3 and fades out in 0.3 seconds. The clip drives `alpha`,
        // which is why this object needs its own `CanvasGroup`.
        part.onPressButtonVFX = o.Part("Pressed").Put(0, 8, 0, 0).Off()
            .Plays(new ObjectClip("Pressed", 0.3f).Scale("", (0, 0.6f, 0.6f, Ease.Out), (0.3f, 1.3f, 1.3f))
                .Field<CanvasGroup>("", nameof(CanvasGroup.alpha), (0, 1), (0.3f, 0)))
            .With<CanvasGroup>();
        part.onPressButtonVFX.PieceOn("map/level-ring", 0, 0, 0.8f);
        return part;
    }

    // ---- the page of a level

    public static void Level(AdventureMapSelection map, SceneObject page)
    {
        const float Half = 67;                          // units: x of the target time, which stands in the right half of its row
        map.mapDescription = page.Off();
        var card = page.Part("Card").Put(CardX, -38, CardWidth, 612).Paper();
        // The card comes in from 459 + 380 = 839, where its left edge at 674 is still outside the
        // page, runs 8 units too far and settles at `CardX`. The clips find it by the name "Card"
        // and repeat its y of -38, so both must change together.
        page.Animated(unscaled: true, ("Rest", null),
            ("Open", new ObjectClip("Open", 0.3f).Place("Card", (0, CardX + 380, -38, Ease.Out), (0.2f, CardX - 8, -38), (0.3f, CardX, -38))),
            ("Close", new ObjectClip("Close", 0.25f).Place("Card", (0, CardX, -38, Ease.In), (0.25f, CardX + 380, -38))));
        // Needs the graph that `Animated` has just made. The trigger leads to "Close" from any
        // state, so the page can also be closed while it is still opening.
        var graph = page.Get<Animator>().graph.Trigger("Close");
        graph.layers[0].FromAny("Close").When("Close");

        // Stays on one line and may shrink from 32 to 14, so that long names fit.
        map.mapDescriptionMapText = card.Part("Name").Put(18, -40, 222, 48, level: 1).Words(null, 32).Tuned<Text>(t => (t.wraps, t.smallestSize) = (false, 14)).Get<Text>();
        map.mapDescriptionPicture = AddPicture(card, -146);
        // "Known" and "Unknown" use the same space, and the map gets both to show the one that
        // applies. Name and picture belong to neither and stay in both cases.
        var known = map.mapDescriptionOfKnownLevel = card.Part("Known");
        map.mapDescriptionRankImage = known.Part("Rank").Put(-38, -212, 98, 98, from: 1, level: 1).Turned(-8).Picture("end/rank-c").Get<Image>();
        map.mapDescriptionOfUnknownLevel = card.Part("Unknown").Put(0, -320, 250, 150, level: 1).Words("GardenMap/NotThere", 28, Palette.Brown);
        (map.mapDescriptionCoinsText, map.mapDescriptorCoinMedal) = Sum(known, "coin-5", 0, -264, 274);
        (map.mapDescriptionKeyText, map.mapDescriptorKeyMedal) = Sum(known, "key", -70, -320, 134);
        (map.mapDescriptionScrollText, _) = Sum(known, "scroll", 70, -320, 134);
        (map.mapDescriptionTimeText, map.mapDescriptorTimeMedal) = Sum(known, "clock", 0, -376, 274);
        map.mapDescriptionBestTimeText = known.Part("Target").Put(Half, -376, 110, 40, level: 1).Words(null, 24, Palette.Brown, TextAlignment.Right).Get<Text>();

        var play = card.TagButton("GardenMap/Play", 262, 72, size: 38).Put(0, 60, 262, 72, level: 0).WithoutPressSound().Calls(map, nameof(map.OnConfirmButtonDown));
        var look = play.Get<SelectableLook>();
        // Keeps the left part of the button free for the glyph. That starts at 36 and has its
        // pivot on the left, so a wide one grows towards the words, which begin at 122.
        look.words.Object.Inset(122, 7, 18, 5);
        look.body.Object.Part("Glyph").Put(36, 0, 42, 42, from: 0).Glyph(ActionId.MenuValidate).Get<CanvasRect>().Pivot = new(0, 0.5f);
        map.mapDescriptorPlayButton = play.Tuned<Button>(b => (b.navigation, b.takesSubmit) = (NavigationKind.Explicit, false)).Get<Button>();
        Difficulty(map, card);                          // added after "Play", because its words lie on the light around that button
        map.mapDescriptorCancelButton = card.Part("Back").Put(-10, -10, 60, 60, from: 1, level: 1).PointerButton()
            .Calls(map, nameof(map.CloseMapDescriptorButton));
        map.mapDescriptorCancelButton.Part("Cross").Put(0, 0, 44, 44).Picture("icons/cross");
    }

    /// <summary>
    /// Returns the text for the sum and a hidden tick for the medal. Rows are 50 high and 56 apart,
    /// which leaves gaps of 6; the two half rows, 134 wide at -70 and 70, leave the same gap and
    /// together are as wide as a full one.
    /// </summary>
    static (Text, SceneObject) Sum(SceneObject on, string icon, float x, float y, float width)
    {
        var row = on.Part(icon).Put(x, y, width, 50, level: 1).Stretched("menu/row");
        row.Part("Icon").Put(30, 2, 38, 38, from: 0).Picture("icons/" + icon);
        var text = row.Part("Count").Inset(56, 4, 10, 4).Words(null, 28, side: TextAlignment.Left).Tuned<Text>(t => t.wraps = false).Get<Text>();
        return (text, row.Part("Tick").Put(2, -2, 30, 30, from: 1, level: 1).Picture("icons/tick").Off());
    }

    static void Difficulty(AdventureMapSelection map, SceneObject card)
    {
        (map.difficultyEasyTerm, map.difficultyNormalTerm, map.difficultyHardTerm) = ("GardenMap/Easy", "GardenMap/Normal", "GardenMap/Hard");
        (map.difficultyDescriptionEasyTerm, map.difficultyDescriptionNormalTerm, map.difficultyDescriptionHardTerm) =
            ("GardenMap/EasyText", "GardenMap/NormalText", "GardenMap/HardText");
        var row = card.Part("Difficulty").Put(0, -434, 274, 50, level: 1).Stretched("menu/row");
        map.mapDescriptionDifficultyText = row.Part("Name").Inset(46, 4, 46, 4).Words("", 28).Get<LocalizedText>();
        // The sign of `way` serves three ends: it is the step passed to `StepDifficulty`, it turns
        // the leaf, and `-way * 26` moves each button inwards from its own edge, 26 to the right
        // for -1 and 26 to the left for 1.
        foreach (int way in new[] { -1, 1 })
            row.Part(way < 0 ? "Easier" : "Harder").Put(-way * 26, 0, 56, 56, from: way < 0 ? 0 : 1).PointerButton().Calls(map, nameof(map.StepDifficulty), way)
                .Part("Leaf").Put(0, 0, 38, 38).Turned(90 * way).Picture("menu/leaf");
        // The map keeps both the object and its `LocalizedText`, so it can hide the line as well
        // as change its term.
        map.mapDescriptionDifficultyDescriptionText = card.Part("Meaning").Put(0, -484, 268, 50, level: 1).Words("", 21, Palette.Brown);
        map.mapDescriptionDifficultyDescriptionLocalize = map.mapDescriptionDifficultyDescriptionText.Get<LocalizedText>();
    }
}
