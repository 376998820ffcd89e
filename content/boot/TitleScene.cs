using Tavik.Visual;

namespace Brondelix.Content;

/// The title: the four heroes on their hill at dusk, and the game's name in the sky.
public sealed class TitleScene : ContentPart
{
    const float SunX = 1180, SunY = 540;
    const float HillTopY = 908;                 // the hill's top, in pixels of the picture

    public override void Add(Pack pack) => pack.Scene(CustomSceneManager.c_MainMenuSceneName, Make);

    static void Make()
    {
        Sky();
        PaintBackground();
        Hill();
        var heroes = Heroes();
        PaintForeground();
        Air();
        Managers.Make();
        LevelCamera.PlaceFixed("Lanterns");
        FilmScreens.AddIdleFilm();
        TitleTags.AddTo(Name(), heroes);
    }

    // Mirrored, unlike elsewhere, so that the sun is behind the heroes.
    static void Sky()
    {
        var sky = new Plane("Sky", 3500);
        FarScenery.ExtendSky(sky);
        sky.Put("sky/1-sky", 1920, 0, 1, flip: true);
        sky.Put("sky/sun", SunX, SunY, 1.1f);
        foreach (var (art, z, y) in new[] { ("sky/2-clouds", 2000f, 0f), ("sky/3-hills-far", 1500f, 500f), ("sky/5-hills-near", 600f, 610f) })
        {
            var plane = new Plane(art, z);
            for (float x = 0; x <= 3840; x += 1920) plane.Put(art, x, y, 1, flip: true);
        }
    }

    static void PaintBackground()
    {
        new Plane("Can town", 1000).Put("sky/4-can-town", 560, 700, 0.6f);
        var trees = new Plane("Far trees", 200);
        trees.AddMist("#ffb48c", 500, 830, 0.05f, 0.4f);
        trees.Put("trees/far-1", 240, 850, 0.5f);
        trees.Put("trees/far-2", 1700, 850, 0.5f, flip: true);
        trees.Put("trees/far-2", 820, 840, 0.26f);
        foreach (float x in new[] { -1920f, 0, 1920 }) trees.Put("sky/6-meadow", x, 770, 1);
        var beams = new Plane("Sunbeams", 160);
        var shine = new Material("Shine") { Name = "Sunbeams", Color = Color.White.WithAlpha(0.45f) };
        beams.Put("sky/rays", SunX, SunY, 1.1f, own: shine);
        new Plane("Mist", 60).Put("sky/mist", 0, 720, 1, alpha: 0.8f);
    }

    static void Hill()
    {
        var ground = new Ground([(-500, 1010), (300, 990), (820, HillTopY + 12), (1240, HillTopY), (1640, HillTopY + 8), (2500, 980)]);
        var terrain = new Terrain(GroundKit.Orchard);
        var plants = terrain.Plants;
        foreach (var plane in new[] { plants, terrain.Turf }) plane.AddLight(1240, 820, 560, "#ffb050", 0.22f);
        terrain.Lay(ground, _ => ["plants/clover", "plants/grass", "plants/daisies", "plants/grass"]);
        plants.Put("plants/dandelion", 700, 938, 0.7f).With<Sway>();
        plants.Put("plants/bellflower", 1850, 934, 0.8f, flip: true).With<Sway>();
        plants.Put("plants/fern", 1790, 926, 0.6f);
        plants.Put("plants/mushrooms", 800, 930, 0.6f);
        plants.Put("plants/daisies", 1420, 914, 0.5f).With<Sway>();
    }

    static SceneObject[] Heroes()
    {
        var folk = new Plane("Heroes", 0);
        folk.AddRimLight("#ffd08a", 0.7f, -2, -3);
        return [.. new[] { ("Pellwin", 1690f, 6f, 2.25f), ("Borrak", 1430f, 2f, 2.35f), ("Yestin", 1225f, 2f, 2.2f), ("Rasko", 1000f, 6f, 2.35f) }.Select(Stand)];

        SceneObject Stand((string name, float x, float y, float size) who)
        {
            folk.Put("things/shadow", who.x, HillTopY + who.y + 2, who.size * 0.5f);
            var hero = folk.PutCharacter(who.name, "Idle", who.x, HillTopY + who.y, who.size)
                .With<SkinChanger>(s =>
                    (s.playerprefabIndex, s.allSkinData, s.autoAssignColorWhenEnable) =
                        (Array.IndexOf(Puppets.Cast.Heroes, who.name), Skins.Of(who.name), true));
            var layer = hero.Get<Animator>().graph.layers[0];
            layer.State("Homescreen", layer.states.Find(state => state.name == "Idle").clips[0].clip);
            return hero;
        }
    }

    static void PaintForeground()
    {
        var trees = new Plane("Old tree", 3);
        trees.AddRimLight("#ffb98c", 0.6f, 3, -2);
        trees.AddMist("#e07f94", 450, 900, 0, 0.35f);
        trees.Put("trees/near-1", 30, 1010, 0.56f);
        trees.AddLight(30, 400, 300, "#ffb347", 0.5f);

        var crown = new Plane("Crown", 2.2f);
        crown.AddRimLight("#ffb07a", 0.8f, 1, 3);
        crown.AddMist("#18134a", 0, 230, 0.8f, 0);
        FarScenery.ExtendWithColour(crown, "#181546", -FarScenery.TallWindowMargin, -420);
        // visible only in a tall window
        for (int i = 0; i < 8; i++) crown.Put("trees/canopy", 640 * (i % 4), i < 4 ? -500 : -330, 0.62f, flip: i % 3 == 0);
        foreach (var (x, y, size) in new[] { (150f, -80f, 0.62f), (960f, -240f, 0.66f), (1750f, -110f, 0.64f) })
            crown.Put("trees/canopy", x, y, size, flip: x > 1000);
        crown.Put("trees/sprig", 1560, 60, 0.5f).With<Sway>(s => (s.degrees, s.seconds) = (4, 6));
        crown.AddLight(1750, 190, 260, "#ff7a32", 0.8f, covers: true);
        var lanterns = new Plane("Lanterns", 1.8f);
        foreach (var (x, y, size) in new[] { (1750f, 110f, 0.62f), (1880f, 60f, 0.46f) })
        {
            lanterns.Put("things/glow", x, y + 140 * size, size * 2.2f);
            lanterns.Put("things/lantern", x, y, size).With<Sway>();
        }

        var front = new Plane("Foreground", -20);
        front.Put("plants/front-blades", 1960, 1180, 0.6f, flip: true).With<Sway>(s => (s.degrees, s.seconds) = (1.5f, 5));
        front.Put("plants/front-blades", -60, 1200, 0.56f).With<Sway>(s => (s.degrees, s.seconds) = (1.5f, 5));
    }

    static void Air()
    {
        EngineObject.Copy(Effects.Leaves(110)).At(0, 28, -1);
        EngineObject.Copy(Effects.Fireflies(100, 40, 0, 40)).At(0, -4, -1.5f);
    }

    // The game's name, which drops in whenever the title comes back.
    static SceneObject Name()
    {
        var sign = new SceneObject("Sign", new Plane("Name", -2).Root.Transform).At(-17.5f, 15.5f, -2).With<StaysBelowPanels>(b => b.height = 8.3f)
            .Child("Drops", drops => drops
            .Child("Brondelix", o => o.Scaled(1.42f, 1.42f).With<SpriteRenderer>(s => s.sprite = Drawings.Art("title/name"))
                .With<Sway>(s =>
                {
                    (s.degrees, s.seconds) = (0.6f, 7);
                    (s.bobHeight, s.phase) = (0.25f, 0);
                })));
        return sign.Animated(unscaled: true,
            ("TitleIdle", new ObjectClip("TitleIdle", 0.1f).Place("Drops", (0, 0, 0))),
            ("TitleStart", new ObjectClip("TitleStart", 0.6f)
                .Place("Drops", (0, 0, 16, Ease.In), (0.28f, 0, -0.9f, Ease.Out), (0.42f, 0, 0.35f), (0.6f, 0, 0))));
    }
}
