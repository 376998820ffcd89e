/*
 * Builds four stations whose scripts roll, lead or watch the camera. Each method asks Station for
 * room and gets an x, sets up its things around it, and then chains states on a zone or plate.
 * States are linked by their names alone: the text given to HeroComes, Then or an event must be
 * spelled exactly like the state it leads to.
 */
namespace Brondelix.Content;

// What scripts do with the camera.
public sealed partial class ScriptGallery
{
    Action[] CameraStations => [TheShip, TheHills, TheProcession, TheShyThing];

    // The whole view rolls while somebody is on board.
    void TheShip()
    {
        Station(60, "A ship", "the picture rolls");
        // The noise outlasts the state that sets it, so the way back leads through a state that
        // restores the parameters. Going straight to "On land" would leave the view rolling.
        AddScript(PlateZone("Deck", length - 32, width: 24, height: 20))
            .State("On land", HeroComes("On board"))
            .State("On board", NobodyIsThere("Back on land"), new EditCameraParameters
            {
                editRandomMove = true,
                _enablePositionNoise = true,
                _positionFrequency = 0.5f,
                _positionAmplitude = 9,
                _positionScale = new(1, 0.6f, 0),
                _positionFractalLevel = 1,
                _enableRotationNoise = true,
                _rotationFrequency = 0.4f,
                _rotationAmplitude = 14,
                _rotationScale = Vector3.UnitZ,
                _rotationFractalLevel = 1,
            })
            .State("Back on land", new EditCameraParameters { restoreParameters = true }).Then("On land");
    }

    // As heroes walk along, the view rises and sinks with a rail, however high they jump.
    void TheHills()
    {
        float x = Station(150, "A rail", "the picture climbs") + 10;
        // A trigger, so that heroes walk through the line instead of standing on it.
        var rail = At("Rail", x).OnLayer(Layers.LevelDesign)
            .With<EdgeCollider>(c => (c.points, c.IsTrigger) = ([new(0, 11), new(50, 24), new(80, 24), new(130, 11)], true));
        // Centred at x + 65 and 130 wide, the zone spans x to x + 130, exactly the length of the
        // rail. Change both together.
        AddScript(Zone("Stretch", x + 65, 30, 130, 60)).WhileVisited(new FollowRail { railObject = rail });
    }

    // The view moves on by itself, and waits for nobody.
    void TheProcession()
    {
        float x = Station(150, "A march", "keep up") + 10;
        var rail = At("Way", x).OnLayer(Layers.LevelDesign).With<EdgeCollider>(c => (c.points, c.IsTrigger) = ([new(0, 14), new(125, 14)], true));
        // Nothing here waits for the plate to be left, so stepping off does not stop the march. At
        // speed 16 the 125 units take about 7.8 seconds.
        AddScript(PlateZone("Plate", x, height: 6))
            .State("It waits", HeroComes("It goes on"))
            .State("It goes on", new AutoFollowCam { railObject = rail, speed = 16, toRailTimeTransition = 1, toNormalTimeTransition = 1 }).Then("It waits");
    }

    // Walk far away and come back: the owl has turned around.
    void TheShyThing()
    {
        float x = Station(130, "Shy", "it only moves unseen") + 20;
        var owl = At("Owl", x, 3, 0.4f).Drawn("folk/owl-asleep");
        var perch = AddScript(Zone("Perch", x, 5, 24, 10));
        // The two passes build six states that form one ring. The first goes from "It looks left"
        // through "It is seen to look left" to "It turns right", and ends at "It looks right",
        // which the second pass defines. The scale is 1 for left and -1 for right, which mirrors
        // the owl.
        foreach (var (side, other) in new[] { ("left", "right"), ("right", "left") }) perch
            .State($"It looks {side}", HeroComes($"It is seen to look {side}"))
            .State($"It is seen to look {side}",
                new WaitFarFromCam { watchedObject = owl, CheckType = WaitFarFromCam.CheckFarFromCamType.InsideCamVision, farEvent = $"It turns {other}" })
            .State($"It turns {other}",
                new ChangeTransformOverTime { targetObject = owl, changeScale = true, newScale = new Vector3(other == "left" ? 1 : -1, 1, 1), endEvent = $"It looks {other}" });
    }
}
