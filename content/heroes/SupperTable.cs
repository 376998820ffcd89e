using Tavik.Visual;
using Brondelix.Content.Puppets;

namespace Brondelix.Content;

/// Supper in the dark: the four heroes stand on the table. Each player chooses a hero, who goes to fetch a light.
public sealed class SupperTable() : Showground("SupperTable")
{
    const float SeatSpacing = 9.5f, TableHeight = 4.6f; // units
    const float ViewZ = -40, CloseViewZ = -24;          // depth of the camera, in units

    static float SeatX(int hero) => (hero - 1.5f) * SeatSpacing;

    protected override bool IsDark => true;

    protected override void Make()
    {
        Managers.Make();
        FarScenery.Distance(0);
        foreach (var light in FarScenery.Sunlight) light.Active = false;
        FarScenery.AddDarkSheet("Night behind", 900, 0.3f);
        FarScenery.AddDarkSheet("Night", 0.6f, 0.6f);
        Lawn([[(-90, 0), (90, 0)]]);
        GrowTree(-27, 0, flip: true);
        GrowTree(28, 0, twisted: true);
        var top = World(0, TableHeight);
        Place("Table", top.X, top.Y, 0.3f).Scaled(1, 0.85f).Drawn("supper/table");
        var lamps = new Plane("Taken lights", 0.5f, world: "opening");
        foreach (float x in new[] { -19, -9.5f, 0, 9.5f, 19 })
        {
            float y = 22 - MathF.Abs(x) * 0.06f;
            back.Band("things/rope", $"M{X(x)} {Y(y + 40)}V{Y(y - 0.3f)}", 0.25f);
            lamps.Put("lantern-out", X(x), Y(y), 0.42f).With<Sway>();
        }
        EngineObject.Copy(Effects.Fireflies(60, 24)).At(0, top.Y + 6, -1);

        var camera = Place("Camera").Tagged("CameraHandler").With<AudioListener>().With<PlaylistController>(m => m.playlist = "Lanterns")
            .Child("Eye", o => o.Tagged("MainCamera").With<Camera>(c => (c.fieldOfView, c.near, c.far) = (Plane.FieldOfView, 1, 5000))
                .With<KeepWidth>().With<RenderFinalComposition>());
        var heroes = Cast.Heroes.Select(Guest).ToArray();
        Place("Chooser").With<CharacterChooser>(c =>
        {
            (c.characterCount, c.destination) = (heroes.Length, new() { scene = "Orchard" });
            c.charactersAnimator = [.. heroes.Select(hero => hero.Get<Animator>())];
            c.selectorTargets = [.. heroes.Select(hero => hero.Transform)];
            c.selectorPrefabs = [.. Enumerable.Range(0, PlayerNetSpawner.SlotCount).Select(Selector)];
            c.zoomLockTarget = [.. heroes.Select((_, hero) => View(camera, SeatX(hero), TableHeight + 3.1f, CloseViewZ))];
            c.noZoomLockTarget = View(camera, 0, TableHeight + 5.5f, ViewZ);
            c.initialCamPosition = c.noZoomLockTarget.Transform;
            AddPrompts(c, heroes);
        });
    }

    static SceneObject Guest(string name, int hero)
    {
        var at = World(SeatX(hero), TableHeight);
        var guest = Place(name, at.X, at.Y).Scaled(hero < 2 ? 1 : -1, 1).Shows(name)
            .With<SkinChanger>(s =>
            {
                (s.playerprefabIndex, s.allSkinData) = (hero, Skins.Of(name));
                (s.autoAssignColorWhenEnable, s.autoUpdateOnPauseLeave) = (true, true);
            });
        var layer = guest.Get<Animator>().graph.layers[0];
        Clip ClipOf(string motion) => layer.states.Find(state => state.name == motion).clips[0].clip;
        layer.State("CharacterWaitingToBeChosen", ClipOf("Idle"));
        layer.State("CharacterChosen", ClipOf("CallNewPlayer")).To("Idle", 0.1f).AtEnd();
        layer.State("CharacterCancelChoose", ClipOf("NoPowerUp")).To("Idle", 0.1f).AtEnd();
        return guest;
    }

    static Activable View(SceneObject camera, float x, float y, float z) =>
        Place("View", x, World(x, y).Y, z).With<CameraViewActivable>(v => v.camera = camera.Transform).Get<Activable>();

    // Each player's marker has its own place over a head, so that all four can point at one hero.
    static SceneObject Selector(int slot)
    {
        var graph = new AnimatorGraph { Name = "Selector " + slot };
        var layer = graph.Layer("Base");
        layer.State("Idle", new ObjectClip("Idle", 0.9f, loops: true).Place("Marker", (0, 0, 0), (0.45f, 0, 0.5f), (0.9f, 0, 0))
            .Scale("Marker", (0, 1, 1)).Switch("Marker/Light", (0, false)));
        layer.State("Selected", new ObjectClip("Selected", 0.4f).Place("Marker", (0, 0, 0), (0.12f, 0, 1.2f), (0.3f, 0, -0.2f))
            .Scale("Marker", (0, 1, 1), (0.12f, 1.5f, 1.5f), (0.4f, 1.2f, 1.2f)).Switch("Marker/Light", (0, true)));
        layer.State("FadeOut", new ObjectClip("FadeOut", 0.12f).Scale("Marker", (0, 1, 1), (0.12f, 0, 0)));
        var selector = Template("Selector " + slot).Child("Over", over => over.At((slot - 1.5f) * 1.7f, 8.4f, -0.5f).Scaled(1.4f, 1.4f)
            .Child("Marker", marker => marker.Drawn("hud/marker", GameTuning.Game.playersColor[slot])
                .Child("Light", o => o.At(0, 0.8f, 0.05f).Scaled(0.7f, 0.7f).Drawn("hud/light-full").Off())
                .Child("Number", o => o.At(0, 0.82f, -0.02f).With<Text>(t =>
                {
                    (t.text, t.size) = ($"{slot + 1}", 0.75f);
                    (t.color, t.outlineWidth) = (Palette.Plum, 0);
                })))
            .With<Animator>(a => a.graph = graph));
        return selector.With<HeroChoiceMarker>(s => s.animator = selector.GetBelow<Animator>());
    }

    static void AddPrompts(CharacterChooser chooser, SceneObject[] heroes)
    {
        var screen = Place("Prompts").With<Canvas>().With<CanvasScaler>(s => s.fitsWholePage = true);
        chooser.question = screen.Part("Question").Put(0, -62, 1000, 70, level: 1).LightWords("Heroes/WhoGoes", 50);
        for (int hero = 0; hero < heroes.Length; hero++) AddHeroBoard(screen, chooser, heroes[hero], hero);
        chooser.chooseUI = Prompt(screen, -435, ActionId.Move_Horizontal, "Heroes/Who", chooser, nameof(chooser.OnNextHeroClicked));
        chooser.validateUI = Prompt(screen, -145, ActionId.MenuValidate, "Heroes/Go", chooser, nameof(chooser.OnConfirmClicked));
        chooser.cancelUI = Prompt(screen, 145, ActionId.MenuCancel, "UI_MENU/Back", chooser, nameof(chooser.OnBackClicked));
        chooser.zoomUI = Prompt(screen, 435, ActionId.Zoom, "Heroes/Look", chooser, nameof(chooser.OnZoomClicked));
    }

    // The board that says who a hero is and what he can do. A click on the board or on the hero chooses him.
    static void AddHeroBoard(SceneObject screen, CharacterChooser chooser, SceneObject hero, int index)
    {
        const float Width = 226, Height = 92, Below = 92;       // canvas units
        var place = screen.Part(hero.Name).Put(0, 0, 0, 0).With<StaysAtFeet>(b => b.character = hero.Transform);
        var board = place.Part("Board").Put(0, -Below, Width, Height).Stretched("menu/row");
        board.Part("Name").Put(0, -22, Width - 36, 34, level: 1).Words("Speakers/" + hero.Name, 27, Palette.Crimson);
        board.Part("What").Inset(16, 9, 16, 36).Words("Heroes/" + hero.Name, 20);
        place.Part("Touch").Put(0, 50, Width, 370).PointerButton().Calls(chooser, nameof(chooser.OnHeroClicked), index);
    }

    static SceneObject Prompt(SceneObject screen, float x, int action, string term, CharacterChooser chooser, string whenPointed)
    {
        var label = screen.Part(term).Put(x, 46, 270, 66, level: 0).Stretched("hud/label");
        if (action == ActionId.Move_Horizontal) MoveListRows.AxisGlyphs(label, 62, 42);
        else label.Part("Button").Put(62, 2, 42, 42, from: 0).Glyph(action);
        if (action is not (ActionId.MenuValidate or ActionId.MenuCancel))
            label.Part("Tap").Put(62, 2, 42, 42, from: 0).Glyph(ActionId.MenuValidate)
                .Tuned<ChangeImgDependingOnDevice>(g => g.controllerDisplayType = ChangeImgDependingOnDevice.DisplayType.Touch);
        label.Part("Words").Inset(108, 12, 22, 8).Words(term, 26);
        label.Part("Touch").PointerButton().Calls(chooser, whenPointed);
        return label;
    }
}
