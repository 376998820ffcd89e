namespace Brondelix.Content;

/// The fourteenth and last level: behind the scenery of the Moth's theatre, where painted things are real as long as light is on them.
/// Its land and paths are here; the other parts have its stations, one after the other.
public sealed partial class LastLamp() : Level("MFBoss")
{
    public override LevelCard Card => new(14, "The Last Lamp | La Dernière Lampe | Последняя лампа | さいごのランプ | 마지막 램프 | 最后一盏灯 | 最後一盞燈",
        new(Small: 50, Large: 20, WebPips: 0, Keys: 6, PlaybillColor: PickupCatalogue.Red, Playbills: 3), LanternCount: 4, TargetTime: "05:20", Music: "Backstage",
            AmbientSound: new Sounding.BehindTheScenery());

    const float Start = -20, End = 393;
    const float StageY = 40, GridironY = 100;   // units: height of stage and gridiron above the cellar
    const float HouseEnd = 447;                 // x of the last wall, which goes up to the sky: nothing lies behind it
    const float BoardThickness = 4;             // units: thickness of boards

    Ground ground;
    PipTrail pips;                              // numbers the pips in the order in which the stations place them

    protected override void Make()
    {
        Managers.Make();
        (ground, pips) = (Land(land, straight: true), new(Card.Pickups));
        ground.AddColliders().With<GroundFXInfo>(g => g.type = "Wood");
        Fence(-64, 2);

        Heroes.Start((Start, 1), safePlaces).ShowsLantern();
        LevelCamera.Place(Start, 1 + LevelCamera.HeightOverHeroes, Scene, path);
        House();
        StageDoor();
        PaintedBridge();
        Hampers();
        HotSpots();
        UnderTheBoards();
        BehindTheScenery();
        Gridiron();
        TheEnd();
        Wing();
        MothsStage();
        Scenery();
    }

    // The parts of the house that never move. Heroes can't climb its walls, so that they keep to the planned way.
    void House()
    {
        Boards("Stage", 262, 398, StageY);
        Boards("Gridiron", 250, 408, GridironY);
        Boards("Cardboard", 186, 250 - TrapWidth - TrapOffset, GridironY);
        Boards("Cardboard", 250 - TrapOffset, 250, GridironY);
        Wall(184, 18, 170);
        Wall(260, 62, GridironY - BoardThickness);
        Wall(400, 18, GridironY - BoardThickness);
        Wall(431, 0, GridironY - BoardThickness);
        Wall(HouseEnd, GridironY, 400);
    }

    static void Boards(string name, float from, float to, float top) =>
        Solid(name, (from + to) / 2, top - BoardThickness / 2, to - from, BoardThickness).Tagged(GroundTags.NotWall).With<GroundFXInfo>(g => g.type = "Wood");

    static void Wall(float x, float from, float to) => Solid("Smooth wall", x, (from + to) / 2, 4, to - from).Tagged(GroundTags.NotWall);

    const float SawdustY = -14;

    static readonly (float x, float y)[][] land =
    [
        [(-140, 8), (-80, 4), (-20, 0), (70, 0)], [(70, SawdustY), (104, SawdustY)], [(104, 0), (430, 0)], [(430, GridironY), (540, GridironY)],
    ];

    // Under the stage, up behind it, back above it, and down into the wing. Behind the stage, the path climbs close to the wall, because the path's end is just
    // on the other side. If the path were farther from the wall, a hero who leans on the wall would be nearest to the end, and would count as the leader.
    static readonly (float x, float y)[] path =
        [(-60, 3), (70, 0), (104, 0), (138, 30), (168, 30), (180, 0), (407, 0), (407, GridironY), (220, GridironY), (220, 76), (262, 44), (End, StageY)];

    static readonly (float x, float y)[] safePlaces =
    [
        (20, 1), (60, 1), (110, 1), (146, 31), (176, 1), (236, 1), (272, 1), (310, 1), (330, 1), (350, 1), (410, 1), (436, GridironY + 1), (380, GridironY + 1),
        (330, GridironY + 1), (270, GridironY + 1), (200, GridironY + 1),
        // The stage's first one is there twice, or heroes who are beaten where they land would go back up.
        // None lies farther right than 340, or heroes who are beaten in the cellar or behind the scenery would come back on the stage.
        (270, StageY + 0.9f), (270, StageY + 1), (340, StageY + 1),
    ];
}
