/*
 * Shows filled shapes drawn from a line of points, and two older ways to make a grid from a
 * sprite. SoftShape builds the line, renderer, mesh creator and builder on one object, and the
 * station then sets the colour on the builder. OlderGrids makes both of its grids from one picture
 * and one material.
 */
using Tavik.Visual;

namespace Brondelix.Content;

// Closed shapes and grids.
public sealed partial class ArtWalk
{
    Action[] ShapeStations => [SoftShapes, OlderGrids];

    /// <summary>
    /// The line comes before the creator, and the builder with its paint comes last. The callback
    /// sets up only the creator, so builder settings such as colour are made on the returned
    /// object.
    /// </summary>
    static SceneObject SoftShape(float x, float y, int smoothing, (float x, float y)[] points, Material paint,
        Action<MeshCreator_ProceduralSmoothMesh> set) =>
        At("Soft shape", x, y, 0.3f)
        .With<PolyLine2D>(line => (line.points, line.smoothingLevel) = ([.. points.Select(point => new Polyline2DPoint(new(point.x, point.y)))], smoothing))
        .With<MeshRenderer>()
        .With(set)
        .With<MeshBuilderV3>(builder => builder.meshBuilderGenericParameters.material = paint);

    void SoftShapes()
    {
        (float, float)[] puff = [(0, 2), (2, 8), (9, 11), (16, 8), (18, 2), (9, 0)];
        // Both puffs share this material, so each gets its tint through its own builder.
        var mist = new Material("Sprite") { Name = "Mist" };
        float x = Station(110, "Soft shapes", "jump onto the last");
        PlainLine(x + 4, 5, true, puff);
        SoftShape(x + 30, 5, 8, puff, mist, shape => shape.featherOffset = 2).Get<MeshBuilderV3>().myColor = Color.Hex("#ffd9b0");

        var drifting = SoftShape(x + 55, 5, 8, puff, mist, shape => shape.featherOffset = 2);
        drifting.Get<MeshBuilderV3>().myColor = Color.Hex("#c9b6ff");
        float size = 0;
        // The size grows before it is assigned: the six points get 0.4, 0.8 and so on up to 2.4.
        foreach (var point in drifting.Get<PolyLine2D>().points) point.data = new SizePointData { size = size += 0.4f };

        var clod = SoftShape(x + 80, 7, 8, [(0, 0), (2, 3), (9, 3.4f), (16, 3), (18, 0), (9, -2)], GroundBands.MaterialOf("orchard/ground/fill"), shape =>
        {
            (shape.featherOffset, shape.uvScale) = (0.3f, 0.04f);
            (shape.isCollider, shape.isOneWay) = (true, true);
        });
        // Heroes are meant to stand on this one, so besides its one-way collider it gets the
        // ground layer and a ground type.
        clod.OnLayer(Layers.Ground).With<GroundFXInfo>(g => g.type = "Grass").Get<MeshBuilderV3>().myColor = new(2.6f, 2.2f, 1.9f, 1);
    }

    void OlderGrids()
    {
        var art = Drawings.Art("orchard/things/sign");
        var paint = new Material("Sprite") { Name = "Sign", Texture = art.texture };
        float x = Station(50, "Older grids", "fading, and bent");
        At("Fading grid", x + 12, 0, 0.3f).With<MeshRenderer>()
            .With<ProceduralGridMesh>(grid => (grid.sprite, grid.color, grid.material, grid.amplitude) = (art, Color.White, paint, Curve.Line(0, 1, 0.9f, 0)));
        // The mesh must be on the renderer before the deformer is applied, and the curve must be
        // set before the explicit call that bends it.
        At("Bent grid", x + 32, 0, 0.3f)
            .With<MeshRenderer>(shown =>
                (shown.SharedMesh, shown.SharedMaterial) =
                    (new ProceduralGridParameters { sprite = art }.ToMesh(Color.White).ToMesh("Bent grid"), paint))
            .With<MeshDeformer>(bend => bend.y = Curve.Through(new(0, 0), new(0.3f, 1), new(0.7f, -1), new(1, 1))).Get<MeshDeformer>().ApplyDerfomation();
    }
}
