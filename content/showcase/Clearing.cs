using Tavik.Visual;

namespace Brondelix.Content;

/// The smallest level that has everything a level needs: one screen of hills and a swing. For trying out what comes before, after and between levels.
public sealed class Clearing() : Level("Clearing")
{
    public override LevelCard Card => new(97, "The Clearing | La Clairière | Поляна | 空き地 | 빈터 | 林间空地 | 林間空地",
        new(Small: 8, Large: 1, WebPips: 0, Keys: 1, PlaybillColor: PickupCatalogue.Green, Playbills: 0), TargetTime: "02:40", Music: "Meadow", AmbientSound: Sounding.Dusk.InTheOpen);

    public override void Describe(LevelDescriptor level) => level.loadingData = new() { newParams = new(null, "", LoadingAnimation.Stage) };

    protected override Destination Next => CheckPoints.StartOf("Meadow");       // has no effect, because `FinishLayout` below makes the exit lead to the first level

    protected override void MakePlanes() { }        // the clearing has planes of its own

    protected override void Make()
    {
        Managers.Make();
        FirstWorld.SetHeroRules();
        FarScenery.Sky();
        var trees = new Plane("Trees", 60);
        trees.AddMist("#e07f94", 300, 900, 0.18f, 0.55f);
        trees.AddRimLight("#ffb98c", 0.5f, -3, -2);
        trees.Put("trees/near-2", 1330, 900, 0.46f);
        trees.Put("trees/far-1", 300, 880, 0.4f);
        new Plane("Mist", 40).Put("sky/mist", 0, 760, 1, alpha: 0.6f);
        WalkableGround();
        Home(1790, 800);
        Pips();
        EngineObject.Copy(Effects.Fireflies(100, 40)).At(0, -4, -1);
        Heroes.Start((-30, 3.5f));
        Place("Camera", 0, 0, Plane.CameraZ).Tagged("MainCamera")
            .With<AudioListener>().With<PlaylistController>(c => c.playlist = Scene)
            .With<Camera>(c => (c.fieldOfView, c.near, c.far) = (Plane.FieldOfView, 1, 5000))
            .With<KeepWidth>().With<RenderFinalComposition>();
    }

    // The clearing isn't on the map, so no level follows it there.
    protected override void FinishLayout()
    {
        base.FinishLayout();
        Scenes.FindFirst<TransitionPoint>().destination = CheckPoints.StartOf(NewGame.FirstLevel);
    }

    void Pips()
    {
        new PipTrail(Card.Pickups).Arc(4, (-20, 1), (-4, -2)).Arc(4, (14, 4), (32, 3)).Large(-5, 20);
        LevelPart.Put(Pickups.Key(0), -5, 28);
    }

    static void Home(float x, float y)
    {
        var home = new Plane("Home", 0.9f);
        home.AddMist("#e07f94", 300, 900, 0, 0.35f);
        home.AddRimLight("#ffb98c", 0.5f, -3, -2);
        home.Put("trees/near-1", x, y + 25, 0.46f);
        home.Put("things/glow", x, y - 100, 1.6f);
        home.Put("things/door", x, y, 0.8f);
        Heroes.Exit((x - 960) / PixelsPerUnit, (Horizon - y) / PixelsPerUnit);
    }

    static void WalkableGround()
    {
        var play = new Plane("Play", 0.3f);
        play.AddRimLight("#ff9a5a", 0.5f, -2, -2);
        var ground = new Ground([(-900, 900), (200, 880), (500, 820), (760, 900), (1100, 892)], [(1100, 780), (1400, 776), (1700, 800), (2800, 790)]);
        ground.AddColliders();
        new Terrain(GroundKit.Orchard).Lay(ground, _ => ["plants/dandelion", "plants/grass", "plants/daisies", "plants/clover", "plants/bellflower"]);
        play.Put("things/swing", 860, 560)
            .Child("Board", o => o.OnLayer(Layers.Ground).With<BoxCollider>(c => (c.size, c.offset) = (new(5.6f, 0.6f), new(0, -0.4f)))
                .With<PlatformEffector>());
        foreach (int side in new[] { -95, 95 }) play.Band("things/rope", $"M{860 + side} -60V560", 0.3f);
        foreach (int side in new[] { -1, 1 })
            Place("Edge", side * 47.5f, 0).OnLayer(Layers.Ground).With<BoxCollider>(c => c.size = new(4, 200));
    }
}
