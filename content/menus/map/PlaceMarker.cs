using static AdventureMapSelection;

namespace Brondelix.Content;

/// A place on the map: a bud that springs open when its level is unlocked, and blooms once that level is won. A lantern stands beside it.
static class PlaceMarker
{
    static readonly Color green = Color.Hex("#8a2f62"), gold = Color.Hex("#7a3420"), asleepColor = Color.Hex("#c8bce0");

    // Badges for what was won at a place; rays and a button for the selected place. Nothing on the map hides the button.
    public static readonly SceneObject Badges = MakeBadges(), Light = MakeLight(), ButtonPrompt = Template("Press").With<CanvasRect>().Put(0, -82, 34, 34)
        .With<Canvas>(c => c.order = 2).Glyph(ActionId.MenuValidate);

    public static void Build(LevelInfos level, SceneObject layer, Garden.Place place, int number, float size)
    {
        var o = level.holder = layer.Part(level.Name).PutAt(place.X, place.Y);
        o.Get<CanvasRect>().Size = new Vector2(96, 96) * MathF.Max(size, 0.85f);
        level.button = o.Touchable().With<Button>(b => b.navigation = NavigationKind.Explicit).Get<Button>();
        level.vfxHolder = o.Part("Light").Put(0, 0, 0, 0).Scaled(size, size).Transform;
        var body = o.Part("Body").Put(0, 0, 0, 0).Scaled(size, size);
        if (place.Boss is { } boss) Boss(body, boss);
        else Flower(body, number);
        o.PieceOn("finds/lantern-asleep", -54 * size, 14 * size, 0.22f * size).Name = "Dark";
        var lantern = o.Part("Lantern").Put(-54 * size, 14 * size, 0, 0).Scaled(0, 0);
        lantern.PieceOn("orchard/things/glow", 0, -24 * size, 0.36f * size);
        lantern.PieceOn("finds/lantern-awake", 0, 0, 0.24f * size);

        level.graphicFinished = body.Transform.Find("Bud").Object;
        level.graphicScroll = body.PieceOn("icons/scroll", 38, 30, 0.42f, -12).Off();
        level.graphic = body.PieceOn("hud/light-full", 0, 0, 0.5f);
        level.graphic.Transform.SetAsFirstSibling();
        // in front of all flowers, or the flower of a neighbouring place could cover them
        level.progressionGroup = o.Part("Badges").Put(0, -48 * size, 0, 0).Scaled(size, size).With<Canvas>(c => c.order = 1).With<CanvasGroup>().Get<CanvasGroup>();
        o.With<Animator>(a => (a.graph, a.unscaled) = (MakeGraph(), true));
    }

    static void Flower(SceneObject body, int number)
    {
        body.PieceOn("map/level-locked", 0, 0).Name = "Bud";
        var open = body.Part("Open").Put(0, 0, 0, 0).Scaled(0, 0);
        open.PieceOn("orchard/things/glow", 0, 0, 0.5f);
        open.PieceOn("map/level-open", 0, 0, 1.12f);
        open.Part("Number").Put(0, 1, 60, 40).Words(null, 34, gold).Get<Text>().text = $"{number}";
        var done = body.Part("Done").Put(0, 0, 0, 0).Scaled(0, 0);
        done.PieceOn("map/level-done", 0, 0);
        done.Part("Number").Put(0, 1, 60, 40).Words(null, 31, green).Get<Text>().text = $"{number}";
    }

    // The boss looks out of a ring: asleep at first, then cross, and in the best of moods once he is beaten.
    static void Boss(SceneObject body, string who)
    {
        Ring("Bud", who + "-asleep", asleepColor).PieceOn("icons/lock", 32, -28, 0.66f, -6);
        var open = Ring("Open", who, Color.White);
        open.PieceOn("orchard/things/glow", 0, 0, 0.55f).Transform.SetAsFirstSibling();
        open.Scaled(0, 0);
        Ring("Done", who + "-happy", Color.White).Scaled(0, 0);

        SceneObject Ring(string name, string face, Color tint)
        {
            var ring = body.Part(name).Put(0, 0, 0, 0);
            if (name == "Bud") ring.Drawing("hud/boss-ring", 0.86f);
            else ring.PieceOn("hud/boss-ring", 0, 0, 0.86f);
            ring.PieceOn("map/faces/" + face, 0, 0, 0.86f).Get<Image>().color = tint;
            ring.PieceOn("hud/boss-front", 0, 0, 0.86f);
            return ring;
        }
    }

    static AnimatorGraph MakeGraph()
    {
        var graph = new AnimatorGraph { Name = "Place" }.Bool("Selected");
        var layer = graph.Layer("Place");
        layer.State("Shut");
        layer.State("Open", Shown("Open", "Open"));
        layer.State("Done", Shown("Done", "Done").Scale("Lantern", (0, 1, 1)));
        layer.State("Unlock", new ObjectClip("Unlock", 0.7f)
            .Scale("Body/Bud", (0, 1, 1), (0.16f, 1.16f, 0.8f, Ease.Out), (0.3f, 0.7f, 1.3f, Ease.In), (0.36f, 0, 0))
            .Scale("Body/Open", (0, 0, 0, Ease.Hold), (0.3f, 0, 0, Ease.Out), (0.44f, 1.3f, 1.3f), (0.56f, 0.92f, 0.92f), (0.7f, 1, 1)));
        layer.State("Finish", new ObjectClip("Finish", 0.8f)
            .Scale("Body/Bud", (0, 0, 0))
            .Scale("Body/Open", (0, 1, 1), (0.14f, 1.12f, 0.86f, Ease.Out), (0.26f, 0, 0))
            .Scale("Body/Done", (0, 0, 0, Ease.Hold), (0.2f, 0, 0, Ease.Out), (0.36f, 1.3f, 1.3f), (0.5f, 0.94f, 0.94f), (0.62f, 1, 1))
            .Turn("Body/Done", (0.2f, -50, Ease.Out), (0.5f, 0))
            .Scale("Lantern", (0, 0, 0, Ease.Hold), (0.45f, 0, 0, Ease.Overshoot), (0.7f, 1, 1)));
        return graph;

        static ObjectClip Shown(string name, string look) => new ObjectClip(name, 0.1f).Scale("Body/Bud", (0, 0, 0)).Scale("Body/" + look, (0, 1, 1));
    }

    static SceneObject MakeBadges()
    {
        var row = Template("Badges").With<CanvasRect>().With<Row>(r => r.gap = 1);
        SceneObject Badge(string icon) => row.Part(icon).Put(0, 0, 28, 28).Picture("icons/" + icon).Off();
        return row.With<LevelProgressionUI>(b =>
        {
            (b.coinsCompleteInfo, b.keyCompleteInfo, b.scrollCompleteInfo) = (Badge("coin-5"), Badge("key"), Badge("scroll"));
            b.bestTimeCompleteInfo = Badge("clock");
            b.rankCompleteInfo = row.Part("Rank").Put(0, 0, 34, 34).Picture("end/rank-c").Off().Get<Image>();
        });
    }

    // Rays on the ground around the selected place.
    static SceneObject MakeLight() => Template("Light").With<CanvasRect>().Animated(unscaled: true,
        ("Rest", null),
        ("Start", new ObjectClip("Start", 1.6f, loops: true).Scale("Ring", (0, 1, 1), (0.8f, 1.05f, 1.05f), (1.6f, 1, 1))),
        ("Click", new ObjectClip("Click", 0.3f).Scale("Ring", (0, 1, 1, Ease.Out), (0.12f, 1.25f, 1.25f), (0.3f, 1, 1))))
        .Child("Ring", o => o.Put(0, -10, 0, 0).Drawing("map/level-ring"));
}
