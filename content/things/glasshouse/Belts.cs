using Tavik.Visual;

namespace Brondelix.Content;

/// Conveyor belts on a floor, with chevrons that run along them.
/// Each can run both ways. With `TurnsWith`, a switch chooses the direction.
public sealed class Belt
{
    public const float Height = 0.4f;                   // units over the floor
    const float PieceLength = 8, DrawnHeight = 3.1f;    // units: length and height of one drawn piece of the belt
    const float FramesASecond = 60;

    readonly EnableActivable forth, back;

    public SceneObject Object { get; }

    /// Lies between two places, given as in `LevelPart`. `way` is 1 to the right, -1 to the left; speeds are units a second. Heroes who run against the
    /// belt are slowed down by its speed.
    public Belt(float from, float to, float floor, int way, float speed = 12, bool runs = true, bool oneWay = false)
    {
        float width = to - from;
        Object = LevelPart.At("Belt", (from + to) / 2, floor).OnLayer(Layers.Ground)
            .With<BoxCollider>(c => (c.size, c.offset) = (new(width, Height), new(0, Height / 2)))
            .With<GroundFXInfo>(g => g.type = "Wood").With<RegisterControllers>();
        (forth, back) = (OneWayBelt(width, way, speed, runs, isSeenAtRest: !runs), OneWayBelt(width, -way, speed, runs: false, isSeenAtRest: false));
        if (oneWay) Object.With<PlatformEffector>(p => p.arc = 150);
        foreach (float end in new[] { -width / 2, width / 2 })
            Object.Child("Wheel", o => o.At(end, Height - 1.1f, 0.28f).Scaled(0.7f, 0.7f).Drawn("glasshouse/things/belt-wheel"));
    }

    /// While the switch is on, the belt runs the other way.
    public Belt TurnsWith(Switch pulled)
    {
        pulled.Then(back).ThenOff(forth);
        return this;
    }

    /// For a belt that stands still at first: it runs while the switch is on.
    public Belt RunsWith(Switch pulled)
    {
        pulled.Then(forth);
        return this;
    }

    // With `isSeenAtRest`, the belt is also drawn while it stands still.
    EnableActivable OneWayBelt(float width, int way, float speed, bool runs, bool isSeenAtRest)
    {
        var belt = Object.Add<ConveyorBelt>(b => (b.side, b.noMoveVel, b.moveForces) = (way, speed, 10 * speed));
        var paint =
            new Material("Flow") { Name = "Belt", Texture = Drawings.Art(speed > 15 ? "glasshouse/things/belt-fast" : "glasshouse/things/belt").texture };
        var drawn = new SceneObject(way > 0 ? "To the right" : "To the left", Object.Transform).At(0, Height, 0.3f).Scaled(way, 1)
            .With<MeshRenderer>(m => (m.SharedMesh, m.SharedMaterial) = (Surface(width), paint))
            .With<LavaScroller>(l => l.speed = -speed / PieceLength / FramesASecond);
        return Place("Belt runs").Add<EnableActivable>(e => (e.references, e.startActive) = ([belt, isSeenAtRest ? drawn.Get<LavaScroller>() : drawn], runs));
    }

    static Mesh Surface(float width)
    {
        var mesh = new Mesh { Name = "Belt" };
        mesh.SetVertices([new(-width / 2, 0.1f - DrawnHeight, 0), new(width / 2, 0.1f - DrawnHeight, 0), new(width / 2, 0.1f, 0), new(-width / 2, 0.1f, 0)]);
        mesh.SetUv([new(0, 0), new(width / PieceLength, 0), new(width / PieceLength, 1), new(0, 1)]);
        mesh.SetTriangles([0, 3, 1, 3, 2, 1]);
        mesh.FitBounds();
        return mesh;
    }
}
