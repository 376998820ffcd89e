/*
 * Builds a scene in which a lantern travels between two floors while the Lift, SlidingGate and
 * PatrollingLantern components do the moving. Make lays managers, backdrop and ground first, then
 * the machinery, then the camera. Layout is in screen pixels, with y growing downwards, and
 * Machinery turns into world units the positions that the components use while running. The lift
 * and the glow must exist before the lantern is set up, because the lantern keeps references to
 * both.
 */
using Tavik.Visual;

namespace Brondelix.Content;

/// A scene for trying out states, messages and tweens. A lantern moves to and fro between two floors: a lift carries it, and gates open for it.
public sealed class LanternLift : ContentPart
{
    /// <summary>
    /// The lower floor has the larger number because y grows downwards. ShaftX moves the platform,
    /// ropes, pulleys and warm light together, but not the gates or the floors' edge at 740, which
    /// have numbers of their own.
    /// </summary>
    const float LowerFloorY = 860, UpperFloorY = 480, ShaftX = 900; // pixels on the screen

    public override void Add(Pack pack) => pack.Scene("LanternLift", Make);

    static void Make()
    {
        Place("Managers").With<EventManager>().With<DelayableManager>();
        Background();
        var ground = new Ground([(-400, UpperFloorY - 6), (200, UpperFloorY), (740, UpperFloorY)], [(740, LowerFloorY), (1300, LowerFloorY), (2400, LowerFloorY - 8)]);
        var terrain = new Terrain(GroundKit.Orchard);
        terrain.Lay(ground, _ => []);
        foreach (var plane in new[] { terrain.Turf, terrain.Plants }) AddWarmLight(plane);
        foreach (var (art, x, y, size) in new[]
        {
            ("plants/daisies", 130f, UpperFloorY, 0.42f), ("plants/grass", 330f, UpperFloorY, 0.4f), ("plants/clover", 520f, UpperFloorY, 0.3f),
            ("plants/fern", 1290f, LowerFloorY, 0.42f), ("plants/daisies", 1450f, LowerFloorY, 0.42f), ("plants/bellflower", 1800f, LowerFloorY, 0.5f),
        }) terrain.Plants.Put(art, x, y + 6, size).With<Sway>();
        Machinery();
        Place("Camera", 0, 0, Plane.CameraZ).Tagged("MainCamera")
            .With<Camera>(c => (c.fieldOfView, c.near, c.far) = (Plane.FieldOfView, 1, 5000))
            .With<RenderFinalComposition>();
    }

    static void Background()
    {
        FarScenery.Sky(1300, 560);
        var trees = new Plane("Trees", 60);
        trees.AddMist("#e07f94", 300, 900, 0.18f, 0.55f);
        trees.AddRimLight("#ffb98c", 0.5f, -3, -2);
        trees.Put("trees/near-1", 1660, 880, 0.46f);
        trees.Put("trees/near-2", 330, 520, 0.4f, flip: true);
        new Plane("Mist", 40).Put("sky/mist", 0, 760, 1, alpha: 0.6f);
    }

    static void AddWarmLight(Plane plane)
    {
        plane.AddRimLight("#ff9a5a", 0.5f, -2, -2);
        plane.AddLight(ShaftX, 200, 420, "#ff9a40", 0.25f);
    }

    static void Machinery()
    {
        Plane back = new("Gates", 0.2f), front = new("Lift and lantern", -0.4f);
        AddWarmLight(back);
        AddWarmLight(front);
        Gate(back, 1090, LowerFloorY);
        Gate(back, 706, UpperFloorY);

        back.Put("things/pulley", ShaftX - 95, 0);
        back.Put("things/pulley", ShaftX + 95, 0);
        var platform = front.Put("things/swing", ShaftX, UpperFloorY);
        // The ropes are children of the platform, so they travel with it. They start 1200 above
        // the upper stop: at the lower stop, 380 further down, their tops are at 480 - 1200 + 380
        // = -340, still above the pulleys at 0.
        foreach (int side in new[] { -95, 95 })
            front.Band("things/rope", $"M{ShaftX + side} {UpperFloorY - 1200}V{UpperFloorY}", 0.3f).Transform.SetParent(platform.Transform);
        // Only Y is read here, so the x given to ToWorld is just 0.
        platform.With<Lift>(l => (l.low, l.high) = (front.ToWorld(0, LowerFloorY).Y, front.ToWorld(0, UpperFloorY).Y));

        var lantern = front.Put("things/lantern", 1500, LowerFloorY - 190, 0.4f).With<Sway>(s => s.seconds = 2.4f);
        var glow = front.Put("things/glow", 1500, LowerFloorY - 135, 0.9f);
        glow.Transform.SetParent(lantern.Transform);
        lantern.With<PatrollingLantern>(p =>
        {
            (p.lift, p.glow) = (platform.Get<Lift>(), glow.Get<SpriteRenderer>());
            // Both arrays name the lower floor first and the upper floor second, so keep them in
            // step. The lantern starts at 1500, between the turning points.
            p.turningPoints = [front.ToWorld(1780, 0).X, front.ToWorld(120, 0).X];
            // Each position lies on the far side of its gate from the shaft: 1200 for the gate at
            // 1090, and 590 for the one at 706. Move them with the gates.
            p.gatePositions = [front.ToWorld(1200, 0).X, front.ToWorld(590, 0).X];
        });
    }

    static void Gate(Plane plane, float x, float floor)
    {
        var gate = plane.Put("things/gate", x, floor + 6);
        plane.Band("things/rope", $"M{x} {floor - 1400}V{floor - 190}", 0.25f).Transform.SetParent(gate.Transform);
        gate.With<SlidingGate>();
    }
}
