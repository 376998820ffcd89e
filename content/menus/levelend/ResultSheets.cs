namespace Brondelix.Content;

/// The sheets in front of the podium: the level's name, a card for each player, the rank, the sheet of results and the button to continue.
static class ResultSheets
{
    const float ColumnX = 386;                  // x of the middle of rank and sheet
    const float DrumHeight = 48;

    static readonly string[] ranks = ["s", "a", "b", "c"];
    static readonly string[] counterDrumNames = ["Falls", "Foes", "Time", "Playbills", "Keys"]; // in the order in which they turn

    public static void Build(AdventureEndOfLevel screen, SceneObject page)
    {
        (screen.playerTerm, screen.targetTimeTerm, screen.bestTimeTerm) = ("Results/Player", "Results/Target", "Results/Best");
        (screen.nextRankTerm, screen.noRankTerm) = ("Results/NextRank", "Results/NoRank");
        (screen.timeTerm, screen.livesTerm, screen.diamondTerm) = ("Results/Time", "Results/Falls", "Results/Diamond");
        // no green, because that would look like a target that was met
        screen.rankColor = [Color.Hex("#ffd95e"), Palette.Cream, Color.Hex("#c4ccff"), Color.Hex("#ffb0a0")];
        (screen.mobileStatElementDuration, screen.mobileStatSucessDuration) = (0.012f, 0.5f);
        Cards(screen, page.Part("Cards"));
        var overlay = page.Part("Overlay");
        screen.phase1Ui = overlay.Add<CanvasGroup>();
        foreach (float x in new[] { -570f, -250 }) overlay.Part("Cord").Put(x, 520, 12, 360).Stretched("menu/rope");
        screen.mobileTitleText = overlay.Part("Board").Put(-408, 308, 432, 88).Turned(0.8f).Board(null, 44).GetBelow<Text>(true);
        screen.rankExplanation = overlay.Part("Letters").Put(-360, 242, 540, 46).Turned(0.5f).Stretched("hud/hint");
        screen.rankExplanation.Part("Words").Inset(16, 8, 16, 8).Words("Results/Letters", 20);
        Sums(screen, overlay.Part("Sums").Put(ColumnX, -102, 468, 346).Paper());
        Rank(screen, overlay);
        Prompt(screen, page.Part("Continue").Put(468, -318, 300, 68));
        var aside = overlay.Part("Aside").Put(212, -316, 0, 0);
        screen.shareManager = aside.Add<ShareManager>();
        SideButton(aside, -48, "photo", ActionId.Heavy_Attack).Calls(screen.shareManager, nameof(ShareManager.TakeScreenShotAndShare));
        SideButton(aside, 54, "board", ActionId.Select).Calls(screen, nameof(screen.OpenLeaderboardUI));
    }

    // Makes a small button. The screen has two: one takes a photo of the results, and one shows the best times.
    static SceneObject SideButton(SceneObject row, float x, string icon, int action)
    {
        var button = row.Part(icon).Put(x, 0, 92, 76).PointerButton();
        button.Part("Icon").Put(8, 4, 62, 62).Picture("icons/" + icon);
        button.Part("Glyph").Put(-34, -22, 34, 34).Glyph(action);
        return button;
    }

    /// The result cards appear, and the rank slams down at `slam` seconds. Then the counters roll to their numbers.
    public static void AddReveal(ObjectClip clip, string page, float slam)
    {
        string rank = page + "Overlay/Rank", alpha = nameof(CanvasGroup.alpha);
        clip.Scale(rank + "/Badge", (0, 2.2f, 2.2f, Ease.Hold), (slam - 0.18f, 2.2f, 2.2f, Ease.In), (slam, 0.9f, 0.9f), (slam + 0.1f, 1.06f, 1.06f),
            (slam + 0.22f, 1, 1))
            .Field<CanvasGroup>(rank + "/Badge", alpha, (0, 0, Ease.Hold), (slam - 0.18f, 0), (slam - 0.08f, 1))
            .Scale(rank + "/Light", (0, 0, 0, Ease.Hold), (slam, 0, 0, Ease.Overshoot), (slam + 0.3f, 1, 1))
            .Field<CanvasGroup>(page + "Overlay/Ladder", alpha, (0, 0, Ease.Hold), (slam, 0), (slam + 0.25f, 1))
            .Field<CanvasGroup>(page + "Cards/Shown", alpha, (0, 0, Ease.Hold), (slam - 0.3f, 0), (slam, 1));
        foreach (var (turn, drum) in counterDrumNames.Index())
        {
            float start = slam + 0.15f + 0.15f * turn;
            clip.Place($"{page}Overlay/Sums/{drum}/Drum/Window/Number", (0, 0, -DrumHeight, Ease.Hold), (start, 0, -DrumHeight, Ease.Overshoot),
                (start + 0.3f, 0, 0));
        }
    }

    static void Rank(AdventureEndOfLevel screen, SceneObject overlay)
    {
        (screen.rankImage, screen.diamondRankImage) = (Array.ConvertAll(ranks, rank => Drawings.Art("end/rank-" + rank)), Drawings.Art("end/rank-diamond"));
        var rank = overlay.Part("Rank").Put(ColumnX, 252, 200, 200);
        rank.Part("Light").Part("Rays").Put(0, 0, 370, 370).Picture("hud/light-full")
            .Plays(new ObjectClip("Turn", 24, loops: true).Turn("", (0, 0, Ease.Linear), (24, -360)));
        screen.globalRankImage = rank.Part("Badge").With<CanvasGroup>().Turned(5).Picture("end/rank-s").Get<Image>();

        var ladder = overlay.Part("Ladder").Put(ColumnX, 126, 0, 0).With<CanvasGroup>();
        string[] rungs = [.. Enumerable.Reverse(ranks), "diamond"];
        screen.rankLadder = [.. rungs.Select((name, i) => ladder.Part(name).Put((i - 2) * 78, 0, 54, 54).Picture("end/rank-" + name).Get<Image>())];
        screen.nextRankText = ladder.Part("Next").Put(0, -40, 460, 28).LightWords(null, 22).Get<Text>();
        (screen.unreachedRankColor, screen.reachedRankScale) = (Color.Hex("#7a68b0").WithAlpha(0.8f), 1.2f);
    }

    static void Sums(AdventureEndOfLevel screen, SceneObject sheet)
    {
        const float Left = -88, Right = 124, Wide = 168, Narrow = 104;
        (screen.mobileCoinTextV2, screen.mobileCoinAnimator) = Sum(sheet.Part("Pips"), Left, Row(0), Wide, "coin-5");
        (screen.mobileTimeText, screen.mobileTimeAnimator) = Sum(sheet.Part("Time"), Left, Row(1), Wide, "clock");
        screen.mobileTargetTimeText = sheet.Part("Target").Put(Left, -10, 220, 28).Words(null, 23, Palette.Brown, TextAlignment.Right).Get<Text>();
        screen.mobileBestTimeText = sheet.Part("Best").Put(Left, -38, 220, 28).Words(null, 23, side: TextAlignment.Right).Get<Text>();
        sheet.Part("Rule").Put(Left, -62, 220, 4).With<Image>(i => i.color = Color.Hex("#e2b98a"));
        Purse(screen, sheet.Part("Purse").Put(-174, Row(3) + 6, 64, 64));

        (screen.mobileKeyCountText, screen.mobileKeyAnimator) = Sum(sheet.Part("Keys"), Right, Row(0), Narrow, "key");
        var playbills = sheet.Part("Playbills");
        (screen.scrollCountText, screen.scrollAnimator) = Sum(playbills, Right, Row(1), Narrow, "scroll");
        screen.mobileScrollLock = playbills.Part("Lock").Put(42, -12, 28, 28, from: 0).Picture("icons/lock");
        screen.globalKillText = Sum(sheet.Part("Foes"), Right, Row(2), Narrow, "foe").number;
        screen.globalDeathText = Sum(sheet.Part("Falls"), Right, Row(3), Narrow, "fall").number;

        static float Row(int row) => 108 - 75 * row;
    }

    // Adds an icon, the name of the result, and below the name a drum: the frame that shows the number.
    // Playing `success` makes a tick appear at the corner.
    static (Text number, Animator success) Sum(SceneObject sum, float x, float y, float width, string icon)
    {
        sum.Put(x, y, width + 62, DrumHeight).Part("Icon").Put(29, 4, 54, 54, from: 0).Picture("icons/" + icon);
        sum.Part("Name").Put(66 + width / 2, 12, width, 26, from: 0, level: 1).Caption("Results/" + sum.Name);
        var drum = sum.Part("Drum").Inset(62, 0, 0, 0).Stretched("end/drum");
        var number = drum.Part("Window").Inset(8, 4, 8, 4).With<Mask>().Part("Number").Words(null, 30, Palette.Cream).Get<Text>();
        number.wraps = false;
        sum.Part("Tick").Put(-6, -6, 40, 40, from: 1, level: 1).Picture("icons/tick").Scaled(0, 0);
        var success = sum.PlaysOnce(new ObjectClip("Success", 0.4f)
            .Scale("Tick", (0, 0, 0, Ease.Out), (0.18f, 1.5f, 1.5f), (0.4f, 1, 1)).Scale("Icon", (0, 1, 1), (0.12f, 1.3f, 1.3f), (0.4f, 1, 1)));
        success.Enabled = false;
        return (number, success);
    }

    static void Caption(this SceneObject o, string term) => o.Words(term, 21, Palette.Brown, TextAlignment.Left).Tuned<Text>(t => t.wraps = false);

    // New savings show beside the sum, and shrink into it without covering it.
    static void Purse(AdventureEndOfLevel screen, SceneObject purse)
    {
        purse.Part("Icon").Turned(8).Picture("icons/purse");
        purse.Part("Name").Put(124, 30, 176, 26).Caption("Results/Savings");
        screen.purseText = purse.Part("Count").Put(84, -8, 96, 52).Words(null, 42, side: TextAlignment.Left).Get<Text>();
        var gain = purse.Part("Gain").Put(172, -8, 80, 48).Part("Flies");
        screen.purseGainText = gain.Words(null, 34, Palette.Gain).Get<Text>();
        gain.Scaled(0, 0);
        screen.purseAnimator = purse.PlaysOnce(new ObjectClip("Fill", 1)
            .Scale("Gain/Flies", (0, 0, 0, Ease.Overshoot), (0.2f, 1, 1), (0.55f, 1, 1), (0.7f, 0, 0))
            .Place("Gain/Flies", (0, 0, 0, Ease.Hold), (0.55f, 0, 0), (0.7f, -56, 0))
            .Scale("Icon", (0, 1, 1, Ease.Hold), (0.68f, 1, 1), (0.78f, 1.3f, 1.3f), (1, 1, 1)));
    }

    static void Prompt(AdventureEndOfLevel screen, SceneObject tag)
    {
        screen.continuePanel = tag.PointerButton().Calls(screen, nameof(screen.ContinueButtonDown)).Add<CanvasGroup>();
        tag.LitTag("UI_MENU/Continue");
    }

    /// Makes the object look like a selected menu button, with the sign of the confirm button.
    public static SceneObject LitTag(this SceneObject tag, string term)
    {
        tag.Part("Glow").Inset(-26, -24, -26, -28).Stretched("menu/glow");
        tag.Part("Plate").Inset(0, -6, 0, 0).Stretched("menu/button-selected");
        tag.Part("Glyph").Put(78, 0, 46, 46, from: 0).Glyph(ActionId.MenuValidate);
        tag.Part("Words").Inset(133, 7, 16, 5).Words(term, 34, Palette.Ember);
        return tag;
    }

    // The cards lie on the earth, each below its hero.
    static void Cards(AdventureEndOfLevel screen, SceneObject cards)
    {
        screen.levelStatsCanvas = cards.Add<CanvasGroup>();
        var shown = cards.Part("Shown").With<CanvasGroup>();
        (screen.levelStatUIParent, screen.levelStatUIPrefab) = (shown.Transform, Card());
        screen.LevelStatRankingPos = [.. HarvestStage.Places.Select(place => shown.Part("Place").Put(place.x / 1.5f - 640, -284, 0, 0).Transform)];
    }

    static SceneObject Card()
    {
        var card = Template("Stat line").Put(0, 0, 178, 130).Stretched("end/drum");
        var line = card.Add<EndOfLevelStatUI>();
        var plate = card.Part("Plate").Put(-20, 67, 128, 38).Stretched("end/plate");
        (line.playerPlate, line.playerNameRef) = (plate.Get<Image>(), plate.Part("Name").Inset(12, 4, 12, 4).Words(null, 23, Palette.Plum).Get<Text>());
        line.playerRankRef = card.Part("Rank").Put(64, 69, 52, 52).Picture("end/rank-s").Get<Image>();
        line.playerCoinsRef = Count("coin-5", -65, 27, 64);
        line.playerKillRef = Count("foe", 32, 27, 36);
        line.playerTimeRef = Count("clock", -65, -8, 64);
        line.playerDeathRef = Count("fall", 32, -8, 36);
        line.playerKillHandler = line.playerKillRef.Transform.Parent.Object;
        line.nextRank = card.Part("Next").Put(0, -44, 170, 34);
        line.nextRankImage = line.nextRank.Part("Rank").Put(-70, 0, 32, 32).Picture("end/rank-a").Get<Image>();
        line.coinsToNextRank = Wish("coin-5", -43);
        line.killsToNextRank = Wish("foe", 32);
        return card;

        Text Wish(string icon, float x) => line.nextRank.Part(icon).Put(x, 0, 24, 24).Picture("icons/" + icon)
            .Part("Number").Put(34, 0, 42, 28).Words(null, 19, Palette.Cream, TextAlignment.Left).Tuned<Text>(t => t.wraps = false).Get<Text>();

        Text Count(string icon, float x, float y, float width) => card.Part(icon).Put(x, y, 30, 30).Picture("icons/" + icon)
            .Part("Number").Put(18 + width / 2, 0, width, 30).Words(null, 22, Palette.Cream, TextAlignment.Left).Tuned<Text>(t => t.wraps = false).Get<Text>();
    }
}
