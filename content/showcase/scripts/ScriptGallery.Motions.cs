/*
 * Moves, turns, shakes, scales and pushes things while heroes step on plates or walk through a
 * zone. PlateStation supplies most stations with a plate and its script, and Deck makes the
 * platforms that carry heroes. Where an action needs different values in different states, a local
 * function such as To, Turns or Grow makes a new one for each call. Motions that end report it
 * with an event that names the next state; the others last until the plate sends the script on.
 */
namespace Brondelix.Content;

// What scripts do to things: carry, turn, shake, stretch and push them.
public sealed partial class ScriptGallery
{
    Action[] MotionStations => [TheDrawer, TheWheel, TheFlower, TheShelf, TheRow, TheMushrooms, TheGeyser];

    /// A station with a plate that has a script of its own. Returns the x for the things in that script.
    float PlateStation(string title, string hint, out ScriptMachine plate, float width = 44, float height = 6)
    {
        float x = Station(width, title, hint);
        // The plate lies 10 from the station's x and the things start at 24, which leaves 14
        // between them. Stations add their own offsets to the returned x, so a change here shifts
        // them all.
        plate = AddScript(PlateZone("Plate", x + 10, height: height));
        return x + 24;
    }

    /// A platform that goes where a script takes it, with everybody who stands on it.
    static SceneObject Deck(string name, float x, float y) => At(name, x, y).Carries(Planks.Width, GroundTags.MovingPlatform)
        .Child("Art", o => o.At(0, 0, -0.3f).Drawn("orchard/things/swing")).Movable();

    void TheDrawer()
    {
        float x = PlateStation("A drawer", "a step comes out", out var plate, 56);
        WithArt(Shelf("Ledge", x + 18, 15, 14), "things/swing", x + 18, 15);
        var drawer = Deck("Drawer", x + 18, 7.5f);
        MovePlatformCurve To(SceneObject place, string next) =>
            new() { platform = drawer, target = place, duration = 0.9f, animCurve = Curve.Ease(0, 0, 1, 1), reachTargetEvent = next };
        // While the drawer moves, the script doesn't watch the plate. A hero who leaves early
        // still sees it come out all the way; only "It is out" checks that nobody is there and
        // sends it back.
        plate
            .State("It is shut", HeroComes("It comes out"))
            .State("It comes out", To(At("Out", x + 4, 7.5f), "It is out"))
            .State("It is out", NobodyIsThere("It goes in"))
            .State("It goes in", To(At("In", x + 18, 7.5f), "It is shut"));
    }

    // The gondola hangs on to the rim of a wheel, and stays level.
    void TheWheel()
    {
        const float radius = 10;
        float x = PlateStation("A wheel", "once on, once off", out var plate, 60) + 8;
        var wheel = At("Wheel", x, 15).Movable().Child("Hub", o => o.At(0, 2, 0.5f).Drawn("orchard/things/pulley"))
            .Child("Spoke", o => o.Rope(radius)).Child("Rim", o => o.At(0, radius));
        var gondola = Deck("Gondola", x, 15 + radius);
        // Rim is an empty child that the wheel carries around, and the gondola sticks to it from
        // outside. As a child of the wheel, it would tilt with it. It starts at 15 + 10 = 25, just
        // where Rim is at first, so it doesn't jump when the script begins.
        ScriptAction[] Turns(float speed) =>
            [new LinearRotatePlatform { platform = wheel, speed = speed },
                new StickToTarget { myObject = gondola, target = wheel.Transform.Find("Rim").Object, reachTargetDistance = 0 }];
        // Resting is a turn at speed 0, so the gondola keeps its hold on the rim in both states.
        // Both wait for HeroComes: it takes a new step on the plate to switch, and stepping off
        // does nothing.
        plate
            .State("It rests", [.. Turns(0), HeroComes("It turns")])
            .State("It turns", [.. Turns(-50), HeroComes("It rests")]);
    }

    void TheFlower()
    {
        float x = Station(50, "A flower", "walk around it") + 24;
        var flower = At("Flower", x, 9, 0.4f).Movable().Child("Head", o => o.At(0, 2).Turned(180).Drawn("finds/bluebell"));
        At("Stalk", x, 0, 0.5f).Rope(9);
        var meadow = AddScript(Zone("Meadow", x, 6, 34, 12));
        var guest = meadow.Variable<SceneObject>("guest");
        // The look ends in the event of its own state, so the state starts over and aims at the
        // place the guest has reached by then. Without that, the flower would turn once and stop.
        // An empty meadow breaks the circle.
        meadow
            .State("It dozes", HeroComes("It looks at you", guest))
            .State("It looks at you", new LookAtTarget { platform = flower, target = guest, duration = 0.3f, reachTargetEvent = "It looks at you" },
                NobodyIsThere("It dozes"));
    }

    void TheShelf()
    {
        float x = PlateStation("A shaky shelf", "stay and see", out var plate);
        var shelf = Deck("Shelf", x, 8);
        Put(Props.Apple(), x, 10);
        // The shaking ends by itself after 0.5 and leads back to the start, so this script needn't
        // wait for the plate to empty.
        plate
            .State("It is still", HeroComes("It shakes"))
            .State("It shakes", new ShakePhysic
            {
                targetObject = shelf,
                move = new() { _enablePositionNoise = true, _positionFrequency = 12, _positionAmplitude = 0.9f, _positionFractalLevel = 2 },
                duration = 0.5f,
                eventOnFinish = "It is still",
            });
    }

    void TheRow()
    {
        float x = PlateStation("A row", "they come with you", out var plate, 60);
        List<SceneObject> slices =
            [.. Enumerable.Range(0, 3).Select(i => At("Slice", x + 5 * i, 3, 0.5f).Scaled(0.7f, 0.7f).Drawn("orchard/things/star-slice"))];
        var leader = plate.Variable<SceneObject>("leader");
        // The second step only ends the following. "They wait" moves nothing, so the slices stay
        // where they were left and not at their first places.
        plate
            .State("They wait", HeroComes("They follow", leader))
            .State("They follow",
                new FollowWithTimeOffset { target = leader, followers = slices, movementSpeed = 60, xOffsetPerFollower = 2.5f, yOffsetPerFollower = 0, globalOffset = new Vector3(0, 3, 0) },
                HeroComes("They wait"));
    }

    void TheMushrooms()
    {
        float x = PlateStation("Mushrooms", "they rise for you", out var plate);
        var clump = At("Clump", x, 0, 0.4f).Scaled(0.5f, 0.5f).Drawn("orchard/plants/mushrooms");
        ChangeTransformOverTime Grow(float size, float seconds, string next = null) =>
            new() { targetObject = clump, changeScale = true, newScale = new Vector3(size, size, 1), timeToChangeScale = seconds, endEvent = next };
        // The clump is built at 0.5, the size the first state asks for, so nothing moves before
        // the first visit. Grow gets no next event here: the plate alone changes the state, even
        // before a change of size is complete.
        plate
            .State("They are small", Grow(0.5f, 0.6f), HeroComes("They grow"))
            .State("They grow", Grow(1.6f, 1), NobodyIsThere("They are small"));
    }

    void TheGeyser()
    {
        float x = PlateStation("A gust", "the crate flies up", out var plate);
        var crate = Put(Props.Crate(), x, Props.Radius);
        // The force grows with the mass, so the push is the same for a crate of any weight: with
        // mass 2 it is 600, and 600 / 2 gives an acceleration of 300. The curve lets it fade from
        // full to nothing.
        plate
            .State("It is calm", HeroComes("It blows"))
            .State("It blows",
                new AddForceDuringTime2D { gameObject = crate, vector = new Vector2(0, 300 * crate.Get<RigidBody>().Mass), forceCurve = Curve.Line(0, 1, 1, 0), duration = 0.6f },
                NobodyIsThere("It is calm"));
    }
}
