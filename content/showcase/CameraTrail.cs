using static Brondelix.Content.CameraMarks;
using static InfluenceCameraTrigger;

namespace Brondelix.Content;

/// A walk past everything that a level can do with the camera.
/// Plates that move the camera away from the heroes lie on ledges, so that only heroes who jump up set them off.
public sealed partial class CameraTrail() : Yard("CameraTrail")
{
    const float EyeHeight = LevelCamera.HeightOverHeroes, LedgeHeight = 8.5f;

    protected override Action[] Stations => [TrailStart, Frames, TallScreens, Hill, Sights, Shifts, OnRail, InBox, Shake, Pit, Lock, Steps, FarScene, Cutscenes];

    void TrailStart()
    {
        Station(40, "Camera trail", "page down leads on");
        var wiper = Place("Wiper").Add<Camera>(c => (c.depth, c.mask, c.Enabled) = (-10, LayerMask.None, false));
        wiper.Object.With<OnCameraRatioChange>(r => r.cameraToEnable = wiper);
    }

    void Frames()
    {
        float x = Station(100, "Frame", "the picture stands") + 45;
        When(TeamIsAt(x, 0, 60)).Then(ArenaFrame(x, 0));
        Lanterns(x - 30, x + 30);
        x = Station(90, "Narrow frame", "its right side holds") + 40;
        When(TeamIsAt(x - 8, 0, 36)).Then(Frame(x, 0, 70).Object.SwitchedOn());
        Lanterns(x - 35, x + 35);
    }

    void TallScreens()
    {
        float x = Station(110, "Only on 4:3", "less earth, more sky");
        FloorFrame(x + 55, 10).allPossibleRatiosMask = ScreenShapes.TallMask;
    }

    static CameraFrame FloorFrame(float x, float width) => Frame(x, 0, width).Tuned(f => f.blockLeft = f.blockRight = f.blockUp = false);

    void Hill()
    {
        const float run = 90, rise = 24, below = 14;
        float x = Station(2 * run + 40, "Slanted blocker", "then close on the slope") + 10, top = x + run;
        land[^1].AddRange([(x, 0), (top, rise), (top + 10, rise), (top + 10 + run, 0)]);
        Vector2 slope = new(run, rise);
        At("Blocker", x + run / 2, rise / 2 - below)
            .With<CameraSegmentBlocker>(b => (b.width, b.rotation, b.reverseNormal) = (slope.Length(), Angles.OfDirection(slope), true));
        CameraMarks.Zone("Slope", top + run / 2, 0, run).With<GroundedPlayerCameraFollowTrigger>();
    }

    void Sights()
    {
        foreach (var (type, hint) in new[]
        {
            (InfluenceType.small, "draws the eye halfway"), (InfluenceType.medium, "draws it nearly there"),
            (InfluenceType.infinite, "takes it all"),
        })
        {
            float x = Station(80, "Sight", hint) + 35;
            PointOfInterest(x, 17, 40, type).target = At("Lantern", x + 15, 17).Transform;
            Lantern(x + 15, 22);
        }
    }

    void Shifts()
    {
        float x = Station(170, "Far, then near", "the later zone counts");
        Shift(x + 55, 0, 90, new(0, 5, -18));
        Shift(x + 110, 0, 80, new(0, -2, 14));
    }

    void OnRail()
    {
        float x = Station(140, "Rail", "from lantern to lantern") + 15;
        (float x, float y)[] way = [(x, EyeHeight), (x + 35, 19), (x + 70, 4), (x + 105, EyeHeight)];
        When(TeamIsAt(x + 52, 0, 100)).Then(Rail(way));
        foreach (var point in way) Lantern(point.x, point.y + 12);
    }

    void InBox()
    {
        float x = Station(100, "Box", "little room to move") + 45;
        When(TeamIsAt(x, 0, 60)).Then(CameraMarks.Zone("Box", x, 14, 16, 6).Add<BoxCamera>());
        Lanterns(x - 8, x + 8);
    }

    void Shake()
    {
        float x = Station(50, "Shake", "step on the plate");
        When(Plate(x + 20, "Shake plate")).Then(Place("Shake").With<ShakeCamOnEnable>(s => s.preset = ShakeCam.ShakeCamPreset.heavy).SwitchedOn());
    }

    void Pit()
    {
        const float width = 11, depth = 26;
        float x = Station(130, "Pit", "the frame's floor opens") + 60;
        land[^1].Add((x, 0));
        land.AddRange([[(x, -depth), (x + width, -depth)], [(x + width, 0)]]);
        var frame = FloorFrame(x, 60);
        frame.Object.With<DisableCameraFrameSideIfCameraIn>(d =>
            (d.targetCameraFrame, d.triggerPosition, d.triggerSize) = (frame, At("Pit", x + width / 2, -depth).Transform, 14));
    }

    void Lock()
    {
        float x = Station(50, "Lock", "jump up for a tour") + 18;
        (float x, float y)[] stops = [(x + 30, 22), (x + 5, 32), (x - 25, 16)];
        var tour = Place("Lock").Add<LockCameraActivable>(l => (l.useMultiTargets, l.unlockWhenTransitionFinished, l.timeToUnLock) = (true, true, 1.5f));
        tour.allTargets = [.. stops.Select(stop => new LockCameraTarget { target = Viewpoint(stop.x, stop.y), speed = 1.2f, timeToStayIn = 0.4f })];
        tour.target = tour.allTargets[0].target;
        foreach (var stop in stops) Lantern(stop.x, stop.y + 4);
        When(HighPlate(x, "Lock plate")).Then(tour);
    }

    void FarScene()
    {
        var home = Template("Far home").Child("Viewpoint", o => o.At(0, 0, Plane.CameraZ).With<CameraTargetEditor>());
        (string art, float x, float y, float size)[] backToFront =
        [
            ("sky/1-sky", -60, 38, 2.5f), ("sky/2-clouds", -60, 34, 2.5f), ("sky/moon", -28, 13, 1.6f), ("sky/3-hills-far", -60, 8, 2.5f),
            ("sky/5-hills-near", -60, 1, 2.5f),
            ("trees/far-1", -30, -13, 0.8f), ("trees/far-2", 36, -13, 0.9f), ("sky/6-meadow", -60, -9, 2.5f), ("trees/near-1", 6, -19, 1.1f),
            ("trees/canopy", 6, 36, 2.2f),
            ("things/glow", 6, -13, 2), ("things/door", 6, -17, 1), ("sky/6-meadow", -64, -12.5f, 2.7f),
        ];
        foreach (var (i, piece) in backToFront.Index())
            home.Child(piece.art, o => o.At(piece.x, piece.y, -0.01f * i).Scaled(piece.size, piece.size).Drawn("orchard/" + piece.art));
        float x = Station(45, "Far away", "stand up there") + 18;
        When(HighPlate(x, "Far plate")).Then(Place("Far scene").With<SpawnScenePrefabAndSetCamera>(s => s.toSpawn = home).SwitchedOn());
    }

    void Cutscenes()
    {
        Cutscene("Lent camera", "the game's own flies", useMainCamera: true, cutOut: false);
        Cutscene("Cut back", "it returns in the dark", useMainCamera: true, cutOut: true);
        Cutscene("Second camera", "another one flies", useMainCamera: false, cutOut: false);
        Cutscene("Hard cuts", "there and back at once", useMainCamera: false, cutOut: true, cutIn: true);
    }

    void Cutscene(string title, string hint, bool useMainCamera, bool cutOut, bool cutIn = false)
    {
        float x = Station(45, title, hint) + 18;
        var flight = new Storyboard(title, 3);
        flight.At(0).MoveCamera(World(x, EyeHeight), width: 78);
        flight.At(0, 1.6f).MoveCamera(World(x - 20, EyeHeight + 4), width: 78);
        flight.At(1.6f, 3).MoveCamera(World(x + 8, EyeHeight + 1), width: 78);
        When(HighPlate(x, title + " plate"))
            .Then(flight.Trigger().Tuned(t => (t.useMainCamera, t.cutTransitionsIn, t.cutTransitionsOut) = (useMainCamera, cutIn, cutOut)));
    }

    ContactSwitchCondition HighPlate(float x, string name)
    {
        WithArt(Shelf("Ledge", x, LedgeHeight, 10), "things/swing", x, LedgeHeight);
        foreach (float side in new[] { -3.4f, 3.4f }) back.Band("things/rope", $"M{X(x + side)} {Y(70)}V{Y(LedgeHeight)}", 0.3f);
        return Plate(x, name, y: LedgeHeight);
    }

    void Lanterns(float left, float right)
    {
        Lantern(left, 20);
        Lantern(right, 20);
    }
}
