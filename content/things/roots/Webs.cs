namespace Brondelix.Content;

/// Webs carry the lights from which heroes hang, but the heroes themselves fall through. Places are level coordinates in units.
public static class Webs
{
    const float KnotHeight = 6, KnotThickness = 1.4f;       // units: height and width of the knot at the far end, which keeps lights from slipping off
    const float RescueDelay = 15, RescueTime = 8;           // seconds of dangling until the warm bell wakes; seconds that it stays awake

    /// Makes a web. Put it 12 units above the near bank, and let it reach 5 units into the far bank.
    /// `bellAt` is the height of the ground where a warm bell wakes and lifts heroes who dangle from the web for long.
    public static SceneObject At(float from, float to, float y, float? bellAt = null)
    {
        float middle = (from + to) / 2, width = to - from;
        var web = LevelPart.Shelf("Web", middle, y, width).OnLayer(Layers.SoulGround);
        LevelPart.At("Knot", to, y + KnotHeight / 2).OnLayer(Layers.SoulGround).With<BoxCollider>(c => c.size = new(KnotThickness, KnotHeight));
        AddScenery(from, to, y);
        if (bellAt is { } ground)
        {
            var air = WarmBells.At(middle, ground, high: y - ground + 34).Off();
            var waits = Wiring.HeldFor(Wiring.When(Wiring.AnybodyIn(LevelPart.Zone("Dangling", middle, y - 18, width, 12))), RescueDelay);
            Wiring.When(Wiring.TimerAfter(waits, RescueTime).IsOn()).Then(Place("Bell wakes").Add<EnableActivable>(e => e.references = [air]));
        }
        return web;
    }

    static void AddScenery(float from, float to, float y)
    {
        Plane behind = new("Web posts", 1.05f, true, ThirdWorld.World), web = new("Webs", 0.24f, true, ThirdWorld.World);
        (float left, float right, float high) = (LevelPart.X(from), LevelPart.X(to), LevelPart.Y(y + 0.6f));
        web.Band("things/web", $"M{left} {high}Q{(left + right) / 2} {LevelPart.Y(y - 1)} {right} {high}");
        behind.Put("things/root-post", left - 80, LevelPart.Y(y - 12), 0.4f);
        web.Put("things/web-knot", left, high, 0.6f);
        web.Put("things/web-knot", right + 8, high, 0.8f, flip: true);
    }

    /// A pod that carries the heroes' lights to and fro, while the heroes hang below.
    /// It waits at each end, long enough for them to see the next pod and step over.
    public static SceneObject Boat(float x, float y, float width, float way, float seconds = 3)
    {
        const float meets = 2;                  // seconds that it waits at each end
        var boat = LevelPart.Shelf("PodBoat", x, y, width).OnLayer(Layers.SoulGround).Tagged(GroundTags.MovingPlatform)
            .With<RegisterControllers>().With<ApplySimilarForces>(a => a.preventsSlipping = true)
            .With<RigidBody>(b => (b.Kind, b.Interpolated) = (BodyKind.Kinematic, true))
            .With<Shuttle>(s => (s.way, s.outwardTime, s.back, s.waitAtEnd, s.waitAtStart) = (new(way, 0), seconds, seconds, meets, meets));
        const float rim = 2.5f;                 // units: height of the stern, which keeps lights from sliding off the back of the boat
        boat.Child("Stern", o => o.At(-width / 2, rim / 2).OnLayer(Layers.SoulGround).Tagged(GroundTags.NotWall).With<BoxCollider>(c => c.size = new(0.6f, rim)));
        return boat.Child("Art", o => o.At(0, 0.5f, 0.25f).Scaled(width / 13, 1).Drawn("roots/things/pod-boat"));
    }
}
