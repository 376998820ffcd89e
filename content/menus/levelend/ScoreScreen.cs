namespace Brondelix.Content;

/// The scores of a level, for scenes whose exit asks for them: a tube of juice for each player, and what filled it.
public static class ScoreScreen
{
    const float MaxBarHeight = 190;

    public static void Place()
    {
        var root = SceneBuilding.Place("Scores").With<Canvas>(c => c.sortingLayer = 5).With<CanvasScaler>(s => s.fitsWholePage = true);
        var page = root.Part("Menu").With<CanvasGroup>().Veil(0.7f).Off();
        var menu = page.Add<EndOfLevelScoreMenu>();
        var stats = root.Add<EndOfLevelStats>(s => (s.endOfLevelUI, s.maxGraphicScoreHeight) = (menu, MaxBarHeight));
        menu.fadeAnimator = page.PlaysOnce(MenuMotions.Dim);
        menu.fadeAnimator.graph.layers[0]
            .State("FadeOutMenu", new ObjectClip("FadeOutMenu", 0.6f).Field<CanvasGroup>("", nameof(CanvasGroup.alpha), (0, 1), (0.6f, 0)));

        var sheet = page.Part("Sheet").Put(0, 0, 860, 520).Falling().Paper();
        var board = sheet.Part("Board").Put(0, 14, 440, 100, level: 1).Stretched("menu/board");
        board.Part("Title").Inset(50, 14, 190, 14).LightWords("Results/Score", 48);
        menu.totalScore = board.Part("Total").Inset(250, 14, 40, 14).LightWords(null, 56).Get<Text>();
        (menu.soloOnly, menu.multiplayerOnly) = (sheet.Part("Alone"), sheet.Part("Together"));
        menu.onlyOnePlayer = Items(menu.soloOnly.Part("Items").Put(0, 130, 0, 0).Scaled(2.2f, 2.2f));
        menu.perPlayerData =
            [.. Enumerable.Range(0, PlayerNetSpawner.SlotCount)
                .Select(slot => Player(menu.multiplayerOnly.Part("Player").Put(-291 + 194 * slot, -30, 0, 0), slot))];
        page.Part("Continue").Put(-172, 48, 300, 72, from: 1, level: 0).PointerButton().Calls(stats, nameof(stats.ContinueButtonDown))
            .LitTag("UI_MENU/Continue");
    }

    static EndOfLevelScoreMenu.PerPlayerData Player(SceneObject column, int slot)
    {
        var data = Items(column.Part("Items").Put(0, -62, 0, 0));
        var tube = column.Part("Tube").Put(0, MaxBarHeight / 2 + 8, 96, MaxBarHeight + 20).Stretched("end/drum");
        data.graphic = tube.Part("Juice").Put(0, 10, 74, 0, level: 0).With<Image>()
            .Tuned<CanvasRect>(r => (r.Pivot, r.AnchoredPosition) = (new(0.5f, 0), new(0, 10))).Get<Image>();
        data.score = tube.Part("Score").Put(0, 36, 90, 44, level: 0).LightWords(null, 36).Get<Text>();
        data.title = column.Part("Title").Put(0, -24, 120, 40).LightWords(null, 32).Tuned<Text>(t => t.text = $"P{slot + 1}").Get<Text>();
        return data;
    }

    static EndOfLevelScoreMenu.PerPlayerData Items(SceneObject list)
    {
        return new() { damages = Item(0, "skill-whirl"), kills = Item(1, "foe"), lumes = Item(2, "power"), deaths = Item(3, "fall") };

        Text Item(int row, string icon) => list.Part(icon).Put(-34, -36 * row, 32, 32).Picture("icons/" + icon)
            .Part("Value").Put(68, 0, 84, 32).Words(null, 26, side: TextAlignment.Left).Get<Text>();
    }
}
