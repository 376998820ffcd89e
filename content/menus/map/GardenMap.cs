/*
 * Builds the garden map as one tree of scene objects under the shared `template`, wires it to an
 * `AdventureMapSelection`, and hands it to the pack as a bundle. `Add` sets the order: background,
 * beds and places first, then the heroes and fireflies, then the pages from `MapPages`, then
 * settings and story script, and the bundle last. Objects made later are drawn over earlier ones,
 * so that order is also the order of depth. `Places` does most of the work: it turns
 * `Garden.Worlds` into the map's level data, and the same `LevelInfos` objects then receive their
 * paths and buttons. Positions in the garden are mostly written from the upper left corner of a
 * 1280 by 720 picture and turned into units from its middle.
 */
using static AdditionalMenuData;
using static AdventureMapSelection;
using static AssetBundleCustomManager;

namespace Brondelix.Content;

/// The map: four raised beds on a lawn at dusk, and everything that players can do there. `Garden` lists its places.
public sealed class GardenMap : ContentPart
{
    const float PanelStep = 0.25f;              // units that the camera moves between two neighbouring places

    /// <summary>
    /// One object for the whole class. `Add` fills it in place, so it must run once: a second run
    /// would stack another camera, canvas and map onto the first.
    /// </summary>
    static readonly SceneObject template = Template(TemplateName);

    /// <summary>
    /// The menu type, bundle type and bundle name tell the game where to find this map. The last
    /// two must match what `Add` passes to `EnsureBundlePath`, or the entry points to a bundle that
    /// isn't there.
    /// </summary>
    public static AdditionalMenuData Entry =>
        new() { menuType = AdditionalMenuType.MapSelector, assetbundletype = AssetBundleType.Specific, bundleName = TemplateName };

    public override void Add(Pack pack)
    {
        var map = template.Add<AdventureMapSelection>();
        var eye = new SceneObject("Camera", template.Transform).At(0, 0, -100).With<CameraTargetEditor>().Add<Camera>();
        (eye.depth, eye.background) = (40, Palette.Dusk);
        map.camTarget = eye.Get<CameraTargetEditor>();
        var canvas = new SceneObject("Canvas", template.Transform)
            .With<Canvas>(c => (c.camera, c.Kind) = (eye, CanvasKind.BeforeCamera)).With<CanvasScaler>(s => s.fitsWholePage = true);
        // Has to come before the garden layer, because sky and lawn would otherwise cover it.
        Distance(canvas);
        var garden = Layer(canvas, "Garden", 16);
        Beds(garden);
        Places(map, garden);
        Heroes(map, garden);
        Fireflies(garden);
        OnceAllIsWon(garden, LitGarden.Fireflies);
        // Sits inside the garden so that it slides along with the watering can. It starts switched
        // off and must exist before `Captions`, which passes it to the component that marks
        // complete totals.
        var harvest = garden.Part("Harvest").Put(0, 0, 1280, 720).Off();
        Bounty(harvest);
        MapPages.Captions(map, canvas.Part("Captions").Put(0, 0, 1280, 720), harvest);
        MapPages.SubLevels(map, canvas.Part("Parts").Put(0, 0, 1280, 720));
        MapPages.Level(map, canvas.Part("Level").Put(0, 0, 1280, 720));
        SetUpMap(map);
        AddStoryScript(map);
        pack.Bundle(EnsureBundlePath(AssetBundleType.Specific, TemplateName), template);
    }

    static void SetUpMap(AdventureMapSelection map)
    {
        (map.displayMode, map.scrollSpeed, map.moveLevelStickTime) = (MenuMode.HorizontalPanel, 5, 1.4f);       // 1.4 is five times the seconds between two moves: five players count it down
        (map.mobileScrollSpeed, map.mobileScrollVelocityFactor) = (7, 2);
        (map.levelProgressionPrefab, map.selectionVFXPrefab, map.selectionInputCallToActionPrefab) = (PlaceMarker.Badges, PlaceMarker.Light, PlaceMarker.ButtonPrompt);
        map.lockColor = Color.Hex("#d8cee8");
        // Five entries in a fixed order: "rank-s" at 0 to "rank-c" at 3, then null at 4, so index
        // 4 yields no picture instead of running past the end.
        map.rankImageRef = [.. new[] { "rank-s", "rank-a", "rank-b", "rank-c" }.Select(rank => Drawings.Art("end/" + rank)), null];
        map.rankDiamondImageRef = Drawings.Art("end/rank-diamond");
        (map.shutTerm, map.notThereTerm) = ("GardenMap/Shut", "GardenMap/NotThere");
        (map.openMenuSound, map.closeMenuSound, map.refusedSound) = ("UI_Menu_PVP_Map_Switch", "", "UI_Scroll_Locked");
        (map.openMapDescriptionSound, map.closeMapDescriptionSound, map.launchMapSound) =
            ("UI_Menu_PVP_Map_Switch", "Menu_Cancel", "CharacterChooserStartGame");
        map.unlockLevelSound = "UI_Scroll_Unlocked";
    }

    // After a level: its lantern burns, a light walks to the next place, the bud there springs open, and players are in control again.
    static void AddStoryScript(AdventureMapSelection map)
    {
        // The step travels as a string. Callers build it with `nameof`, so renaming a method of
        // the map breaks the build here and not the story at run time.
        ScriptAction Do(string step) => new PlayMapSequence { map = map, step = step };
        ScriptAction[] Show(string step) => [Do(step), new WaitForMapShow { map = map }];
        // States are joined by name, so a new name must be changed in each `On` and `Then` that
        // leads to it. "All is quiet" alone listens for the two events, and both branches come
        // back to it. Steps made with `Show` hold the story until the map's show is over; those
        // made with `Do` let it go on at once.
        map.fsmRef = Scripting.AddScript(new("Story", template.Transform))
            .State("All is quiet").On(map.finishLevelFSMEvent, "A lantern burns").On(map.unlockScrollFSMEvent, "A playbill hangs")
            .State("A lantern burns", Show(nameof(map.TriggerFinishCurrentLevel))).Then("A light walks")
            .State("A light walks", Show(nameof(map.EnableTransition))).Then("A bud opens")
            .State("A bud opens", Show(nameof(map.TriggerUnlockNextLevel))).Then("Players choose")
            .State("Players choose", Do(nameof(map.EnableSelectionMenu))).Then("All is quiet")
            .State("A playbill hangs", Show(nameof(map.TriggerUnlockScroll))).Then("It was seen")
            .State("It was seen", Do(nameof(map.TriggerEndUnlockScroll))).Then("All is quiet");
    }

    // ---- the look of the map

    static SceneObject Layer(SceneObject canvas, string name, float slides) =>
        canvas.Part(name).Put(0, 0, 1280, 720).With<SlidesWithPanel>(s => s.distance = slides).Part("Layer").Put(0, 0, 1280, 720);

    // Drawn beyond the edges of the map, because screens have all shapes.
    internal static void Distance(SceneObject canvas)
    {
        canvas.Part("Night").With<Image>(i => (i.color, i.takesPointer) = (Color.Hex("#24466a"), false));
        // Layers slide by different distances when the panel moves: sky 3, lawn 8, garden 16. What
        // is farther away moves less, which gives the picture its depth.
        var sky = Layer(canvas, "Sky", 3);
        // Fills tall screens: centred on 880 and 1000 high, it spans 380 to 1380, all above the
        // page's upper edge at 360.
        sky.Part("Above").Put(0, 880, 4000, 1000).With<Image>(i => (i.color, i.takesPointer) = (Color.Hex("#3c3784"), false));
        // With art that runs 1280 units from its anchor, the middle copy covers 0 to 1280 and the
        // flipped ones -1279 to 1 and 1279 to 2559. They overlap by one unit, so rounding can't
        // open a gap.
        Mirrored(sky, "orchard/sky/1-sky", -220, 2 / 3f);
        Mirrored(sky, "orchard/sky/2-clouds", -166, 2 / 3f);
        Glow(sky, 500, 96, 300, "#fff0a0", 0.9f);
        var lawn = Layer(canvas, "Lawn", 8);
        Mirrored(lawn, "map/lawn", 118);
        // A second lawn, turned upside down, carries the ground on below the first. The scale is
        // multiplied and not set, so that any size or sideways flip already in it survives.
        foreach (var below in Mirrored(lawn, "map/lawn", 1357)) below.Transform.LocalScale *= new Vector3(1, -1, 1);
        Mirrored(lawn, "map/hedge", 138);
        Glow(lawn, 500, 130, 420, "#ffb070", 0.5f);
    }

    // Mirrored on both sides, so that no seam shows.
    static SceneObject[] Mirrored(SceneObject layer, string art, float y, float size = 1) =>
        [layer.Piece(art, 1, y, size, flip: true), layer.Piece(art, 0, y, size), layer.Piece(art, 2559, y, size, flip: true)];

    /// <summary>
    /// Takes picture coordinates with y downwards and converts them to units from the middle with y
    /// upwards: (500, 96) becomes (-140, 264). `Put` wants a full width, hence twice the radius.
    /// </summary>
    static void Glow(SceneObject layer, float x, float y, float radius, string color, float alpha) => layer.Part("Glow")
        .Put(x - 640, 360 - y, 2 * radius, 2 * radius)
        .Picture("orchard/things/glow").Get<Image>().color = Color.Hex(color).WithAlpha(alpha);

    internal static void Beds(SceneObject garden)
    {
        // Later rows lie over earlier ones. The `f` marks in the first row make the whole table
        // float, so the other rows can use plain numbers.
        foreach (var (art, x, y, size, turn) in new[]
        {
            ("bed-glass", 300f, 284f, 1.1f, 0f), ("bed-roots", 756, 280, 1.06f, 0), ("bridge", 554, 306, 0.8f, 4), ("bed-embers", 786, 540, 1.02f, 0),
            ("bridge", 862, 408, 0.74f, -86), ("bed-orchard", 330, 540, 1.06f, 0),
        }) garden.Piece("map/" + art, x, y, size, turn);
    }

    /// Houses and trees, placed by their feet.
    internal static readonly (string art, float x, float y, float size)[] housesAndTrees =
    [
        ("glasshouse", 226f, 268f, 0.86f), ("stump", 758, 262, 0.86f), ("kiln", 806, 514, 0.86f), ("can", 492, 462, 0.78f),
        ("tree-3", 40, 520, 0.8f), ("tree-3", 122, 468, 0.9f), ("tree-2", 404, 446, 0.82f), ("tree-1", 560, 452, 0.8f), ("tree-3", 204, 616, 0.9f),
        ("tree-2", 520, 662, 0.7f), ("tree-3", 250, 668, 0.7f),
    ];

    /// <summary>
    /// Collects everything that stands in the garden with the y of its foot, builds it from back to
    /// front, and then joins the places for players who steer up and down.
    /// </summary>
    static void Places(AdventureMapSelection map, SceneObject garden)
    {
        // Made from back to front: dull stones, lit paths, the things standing on them, and lights
        // over all of these.
        SceneObject dull = garden.Part("Stones"), lit = garden.Part("Paths"), things = garden.Part("Things"), lights = garden.Part("Lights");
        map.selectionCursor = things.Part("Cursor").Put(0, 0, 0, 0);
        map.selectionCursor.PieceOn("orchard/things/glow", 0, 0, 0.6f);
        map.selectionVFXParent = things.Transform;
        // Creates one `LevelInfos` for each place. The code below reads these same objects by
        // world and place index, so this has to come first and keep the order of `Garden.Worlds`.
        map.allWorldInfos = [.. Garden.Worlds.Select((world, index) => Describe(world, index, things))];

        // Nothing is drawn when it is added here. The builds wait until all feet are known,
        // because the order of building decides what hides what.
        var standing = new List<(float foot, Action build)>();
        foreach (var each in housesAndTrees)
        {
            var (art, x, y, size) = each;
            // Turns some trees around for variety. Only art starting with 't' qualifies, so houses
            // keep their side: the tree at x 40 is flipped (40 % 4 is 0), the one at 122 isn't
            // (122 % 4 is 2).
            standing.Add((y, () => things.Piece("map/" + art, x, y, size, flip: art[0] == 't' && x % 4 < 2)));
            standing.Add((y, () => OnceAllIsWon(things, feast => LitGarden.HangLanterns(feast, each)))); // sorted in with the rest, so that things in front of a house or tree hide its lanterns too
        }

        // All places of all worlds in one row, in the order of the path. `number` starts again at
        // 1 in each world, while the index in the row runs on, so paths can cross from one world
        // to the next.
        var way =
            Garden.Worlds.SelectMany((world, w) =>
                world.Places.Select((place, n) => (place, number: n + 1, world.Size, level: map.allWorldInfos[w].allLevelsInfos[n])))
            .ToArray();
        foreach (var (i, (place, number, size, level)) in way.Index())
        {
            // The offsets put a joke behind its place and the marker before it. With a place at y
            // 510 and the kiln's foot at 514, the joke sorts at 490, behind the kiln, and the
            // marker at 522, in front.
            standing.Add((place.Y - 20, () => place.Joke(things)));
            standing.Add((place.Y + 12, () => PlaceMarker.Build(level, things, place, number, size)));
            // A path needs a next place, so the last one gets none. `Build` also takes the places
            // before and after the stretch; at the ends the index is clamped and the end place is
            // passed twice. For the first stretch, the place before is place 0 itself.
            if (i + 1 < way.Length)
                level.nextLevelTransitionGraphic =
                    MapWays.Build(dull, lit, lights, way[Math.Max(i - 1, 0)].place, place, way[i + 1].place,
                        way[Math.Min(i + 2, way.Length - 1)].place, way[i + 1].Size);
        }
        // A world whose `LabelPlace` was left at (0, 0) has no sign, and so gets neither stakes
        // here nor a plate below.
        foreach (var (x, y) in Garden.Worlds.Select(world => world.LabelPlace).Where(plate => plate != default))
            standing.Add((y, () => things.Piece("map/stakes", x, y)));
        // `OrderBy` keeps the order of equal feet, so a house is built before its own lanterns,
        // which were added right after it with the same y.
        foreach (var (_, build) in standing.OrderBy(thing => thing.foot)) build();

        foreach (var (world, known) in Garden.Worlds.Zip(map.allWorldInfos))
            if (world.LabelPlace != default) known.shutSign = WorldLabel(things, world);
        Glow(things, 492, 440, 90, "#ffc860", 0.35f);
        Glow(things, 806, 500, 140, "#ff8a3c", 0.4f);
        Glow(things, 758, 238, 110, "#6ee6f0", 0.35f);
        // Must follow the builds above: `Describe` leaves `button` and `holder` empty, and
        // `Towards` compares the holders of all places.
        foreach (var (_, _, _, level) in way)
        {
            level.button.Object.Calls(map, nameof(map.OnLevelSelected), 0);
            (level.button.up, level.button.down) = (Towards(level, 1), Towards(level, -1));
        }

        // Finds the place above or below. Left and right aren't set here: the map itself follows the path.
        Button Towards(LevelInfos from, int up) =>
            way.Select(each => (each.level.button, to: (each.level.holder.Transform.LocalPosition - from.holder.Transform.LocalPosition).Flat()))
            .Where(each => each.to.Y * up > MathF.Abs(each.to.X) * 0.8f).OrderBy(each => each.to.Length()).FirstOrDefault().button;
    }

    /// <summary>
    /// `make` fills a holder that starts switched off. The component that waits for the last stage
    /// sits on a sibling, which stays on, so it can run while the feast is hidden.
    /// </summary>
    static void OnceAllIsWon(SceneObject holder, Action<SceneObject> make)
    {
        var feast = holder.Part("Feast").Put(0, 0, 1280, 720).Off();
        make(feast);
        holder.Part("Once all is won").Put(0, 0, 0, 0).With<AppearsWhenLevelDone>(t => (t.level, t.thing) = (Garden.Stages.Last().Scene, feast));
    }

    /// <summary>
    /// Camera offsets run on through all worlds, since `before` counts the places of earlier ones.
    /// If those hold 4, this world's first place is at 4 * 0.25 = 1 and its second at 1.25.
    /// </summary>
    static WorldInfos Describe(Garden.World world, int index, SceneObject holder)
    {
        int before = Garden.Worlds.Take(index).Sum(other => other.Places.Length);
        return new()
        {
            Name = world.Term,
            index = index,
            displayedName = world.Term,
            allLevelsHolder = holder,
            allLevelsInfos = [.. world.Places.Select(Describe)],
            levelsCamOffset = [.. world.Places.Select((_, i) => (before + i) * PanelStep)],
        };
    }

    /// <summary>
    /// The first stage stands for the whole place: its name, term and destination are used, so
    /// `Levels` must not be empty. A place with one stage gets no `subLevelSet`; from two stages
    /// on, each becomes a `SubLevel` with its own destination.
    /// </summary>
    static LevelInfos Describe(Garden.Place place) => new()
    {
        Name = place.Levels[0].Scene,
        displayedName = place.Levels[0].Term,
        destination = CheckPoints.StartOf(place.Levels[0].Scene),
        isABoss = place.Boss is not null,
        selectLevelSound = "Menu_Switch",
        pictures = [.. place.Levels.Select(stage => LevelPictures.Of(stage.Scene, "Orchard"))],
        subLevelSet = place.Levels.Length < 2 ? null : new()
        {
            Name = place.Levels[0].Scene,
            subLevels =
                [.. place.Levels.Select(stage =>
                    new SubLevel { subLevelDestination = CheckPoints.StartOf(stage.Scene), subLevelType = stage.IsMidBoss ? SubLevelType.MidBoss : SubLevelType.Classic })],
        },
    };

    /// A world's name on a wooden label. Returns the lock on it.
    static SceneObject WorldLabel(SceneObject things, Garden.World world)
    {
        var plate = things.Part("Plate").Put(world.LabelPlace.x - 640, 360 - world.LabelPlace.y, 216, 48).Stretched("map/plate");
        plate.Part("Words").Inset(30, 8, 26, 8).Words(world.Term, 22);
        return plate.Part("Shut").Put(14, 2, 34, 34, from: 0).Picture("icons/lock").Turned(6);
    }

    // For players who have found everything: pips, keys and playbills spring out of the spout of the watering can.
    static void Bounty(SceneObject garden)
    {
        const int Drops = 36;
        const float Falls = 1.8f, Loop = 3.6f;              // seconds
        (float x, float y) = (424, 374);
        garden.Piece("orchard/things/glow", x, y, 1.4f);
        var dice = new Random(81);
        for (int i = 0; i < Drops; i++)
        {
            // Spreads the starts so that each drop lands before the loop ends: they lie 0.05
            // seconds apart, the last begins at 1.75 and is down at 3.55 of 3.6. `aside` runs from
            // -170 to 170, `up` from 130 to 260.
            float starts = (Loop - Falls) * i / Drops, aside = 340 * dice.NextSingle() - 170, up = 130 + 130 * dice.NextSingle();
            // In each nine drops there is one key, one playbill, three "coin-5" and four "coin-1".
            // The checks for 4 and 8 never meet a multiple of 3, so they take nothing from the
            // "coin-5".
            string art = i % 9 == 4 ? "key" : i % 9 == 8 ? "scroll" : i % 3 == 0 ? "coin-5" : "coin-1";
            int size = art[0] == 'c' ? 30 : 44;
            // The drop rises for 40% of its fall time, slowing down, then speeds up to 40 units
            // below the spout. Scale 0 hides it before its start and after its landing, so the
            // jump back at the loop's end isn't seen.
            var springs = new ObjectClip("Springs", Loop, loops: true)
                .Place("", (0, 0, 0), (starts, 0, 0, Ease.Out), (starts + 0.4f * Falls, 0.5f * aside, up, Ease.In), (starts + Falls, aside, -40),
                    (Loop, aside, -40))
                .Scale("", (0, 0, 0), (starts, 0, 0), (starts + 0.1f, 1, 1), (starts + 0.85f * Falls, 1, 1), (starts + Falls, 0, 0), (Loop, 0, 0))
                .Turn("", (0, 0), (starts, 0), (starts + Falls, aside), (Loop, aside));
            garden.Part("Drop").PutAt(x, y).Part("Springs").Put(0, 0, size, size).Plays(springs).Picture("icons/" + art);
        }
    }

    // Fireflies that keep clear of the worlds' names.
    static void Fireflies(SceneObject garden)
    {
        // A fixed seed gives the same garden on each build. The numbers are drawn in sequence, so
        // another draw in the loop moves all later fireflies.
        var dice = new Random(5);
        for (int i = 0; i < 24; i++)
        {
            float time = 5 + 4 * dice.NextSingle(), far = 14 + 22 * dice.NextSingle();
            // In picture coordinates this is x 0 to 940 and y 170 to 660. The outer part holds the
            // place, because the clip on "Flies" sets positions of its own around it.
            var fly = garden.Part("Firefly").Put(940 * dice.NextSingle() - 640, 490 * dice.NextSingle() - 300, 0, 0).Part("Flies");
            fly.PieceOn("orchard/things/glow", 0, 0, 0.05f + 0.05f * dice.NextSingle());
            fly.Plays(new ObjectClip("Flight", time, loops: true).Place("", (0, 0, 0), (time / 3, far, far), (time * 2 / 3, -far, far / 2)));
        }
    }

    static void Heroes(AdventureMapSelection map, SceneObject garden)
    {
        var heroes = garden.Part("Heroes").Put(0, 0, 0, 0).With<Canvas>(c => c.order = 1);         // in front of the medals of all places
        var shell = heroes.Part("Shell").Put(0, 0, 0, 0).Scaled(0.82f, 0.82f).Turned(-4);
        shell.PieceOn("map/shell", 0, 0);
        // The faces go between "shell" and "shell-front", so the heroes sit inside. The order of
        // the rows decides which face covers which.
        foreach (var (face, x, y, turn) in new[]
        {
            ("pellwin", -14f, 76f, 4f), ("yestin", 24, 78, -6), ("borrak", 48, 58, -8), ("rasko-happy", -44, 58, 8),
        }) shell.PieceOn("hud/faces/" + face, x, y, 0.62f, turn);
        shell.PieceOn("map/shell-front", 0, 0);
        (map.selectionFollowSphere, map.selectionFollowSpherePosOffset, map.selectionFollowSphereSpeed) = (heroes.Transform, 40, 9);
        // The map moves `heroes`, while the clip moves the child "Shell". The two never write to
        // the same object, and the path in the clip must match the child's name. First and last
        // keys are equal, so the floating has no jerk.
        var graph = new AnimatorGraph { Name = "Shell" }.Bool("Move");
        var layer = graph.Layer("Shell");
        layer.State("Floats", new ObjectClip("Floats", 2.6f, loops: true).Place("Shell", (0, 0, -3), (1.3f, 0, 3), (2.6f, 0, -3))
            .Turn("Shell", (0, -4), (1.3f, -1), (2.6f, -4)));
        heroes.With<Animator>(a => (a.graph, a.unscaled) = (graph, true));
        map.selectionFollowSphereAnimator = heroes.Get<Animator>();
    }
}
