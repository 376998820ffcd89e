/*
 * Sets up stations that show lines and the meshes made from lines or pictures. Each station asks
 * Station for its left edge and places its things at offsets from it. Plain lines go through
 * SizedLine, smoothed ones through a PolyLine2D that a LineRenderer then reads. The mesh stations
 * start with AddMesh or GroundBands.Bough and add deformers or animators to the object returned.
 */
using Tavik.Visual;

namespace Brondelix.Content;

// Lines, and the meshes that the game builds from lines.
public sealed partial class ArtWalk
{
    const float LineZ = 1.2f;                   // the lines lie behind what is made from them

    static readonly (float x, float y)[] wave = [(0, 3), (6, 8), (12, 2), (18, 9), (24, 3)];

    Action[] LineStations => [LinesAlone, Meshes, BentGrids, Boughs, LivingBough];

    /// The control points as dots and the line through them, without any smoothing.
    void PlainLine(float x, float y, bool closed, params (float x, float y)[] points) => SizedLine(x, y, 1, closed, points);

    /// A plain line at another size.
    void SizedLine(float x, float y, float size, bool closed, (float x, float y)[] points)
    {
        // Points are scaled about the line's own start and then shifted: with x = 10 and size = 2,
        // a point at x = 6 lands on 22.
        var corners = Array.ConvertAll(points, point => (x: x + point.x * size, y: y + point.y * size));
        // The dots grow more slowly than the line: 0.3 at size 1, but only 0.45 at size 2.
        foreach (var corner in corners) back.Put("things/pip", X(corner.x), Y(corner.y), 0.15f + 0.15f * size);
        Place("Plain line").With<LineRenderer>(line =>
        {
            line.SetPoints([.. corners.Select(corner => World(corner).WithZ(LineZ))]);
            (line.isClosed, line.width, line.color) = (closed, 0.25f, Gradient.Between(Color.Hex("#fff6b0"), Color.Hex("#fff6b0")));
        });
    }

    void SmoothLine(float x, float y, int smoothing, bool closed, params (float x, float y)[] points)
    {
        var at = At("Smooth line", x, y, LineZ)
            .With<PolyLine2D>(line =>
                (line.closed, line.points, line.smoothingLevel) =
                    (closed, [.. points.Select(point => new Polyline2DPoint(new(point.x, point.y)))], smoothing));
        // A second step, because it needs the finished object: the smoothed points can be read
        // only once the PolyLine2D has its points and level.
        at.With<LineRenderer>(line =>
        {
            line.SetPoints(at.Get<PolyLine2D>().GetSmoothPointsWorldSpace());
            (line.isClosed, line.width, line.color) = (closed, 0.5f, Gradient.Between(Color.Hex("#ff9240"), Color.Hex("#f09cff")));
        });
    }

    void LinesAlone()
    {
        float x = Station(74, "Lines", "plain and smooth");
        PlainLine(x + 4, 0, false, wave);
        // The same wave, 9 higher. The plain one reaches up to 9 and this one's lowest control
        // point is at 11, so the two stay apart.
        SmoothLine(x + 4, 9, 8, false, wave);
        (float, float)[] ring = [(0, 2), (2, 10), (12, 12), (16, 4)];
        PlainLine(x + 34, 2, true, ring);
        SmoothLine(x + 54, 2, 8, true, ring);
    }

    /// <summary>
    /// The object is named after the creator type, and it is returned so that callers can tint or
    /// bend it.
    /// </summary>
    static SceneObject AddMesh<T>(float x, float y, string art, Action<T> set) where T : MeshCreator, new() =>
        GroundBands.AddMesh(At(typeof(T).Name, x, y, 0.3f), art, set);

    void Meshes()
    {
        const string lantern = "orchard/things/lantern";
        float x = Station(52, "Meshes", "copy, sprite, grid");
        back.Put("things/lantern", X(x + 5), Y(12));
        AddMesh<MeshCreator_FromMeshParameter>(x + 15, 12, lantern, c => c.meshLinked = Drawings.Art(lantern).mesh);
        AddMesh<MeshCreator_Sprite>(x + 25, 12, lantern, c => c.sprite = Drawings.Art(lantern)).Get<MeshBuilderV3>().myColor = Color.Hex("#9fd0ff");
        AddMesh<MeshCreator_ProceduralGrid>(x + 35, 12, lantern, c => c.sprite = Drawings.Art(lantern));
    }

    void BentGrids()
    {
        const string sign = "orchard/things/sign";
        float x = Station(46, "Bent grids", "by curves");
        AddMesh<MeshCreator_ProceduralGrid>(x + 6, 4, sign, c => c.sprite = Drawings.Art(sign));
        // A curve can only move vertices that exist, so the bent grids ask for 9 each way.
        AddMesh<MeshCreator_ProceduralGrid>(x + 19, 4, sign, c => (c.sprite, c.resolutionX, c.resolutionY) = (Drawings.Art(sign), 9, 9))
            .With<MeshDeformerV2>(d => d.x = Curve.Through(new(0.5f, 0), new(1, 1.6f), new(1.5f, -1.2f)));
        AddMesh<MeshCreator_ProceduralGrid>(x + 32, 4, sign, c => (c.sprite, c.resolutionX, c.resolutionY) = (Drawings.Art(sign), 9, 9))
            .With<MeshDeformerV2>(d => d.y = Curve.Through(new(0, 0), new(0.5f, 2.5f), new(1, 0)));
    }

    void Boughs()
    {
        (float, float)[] bent = [(-4, 0), (0, 0), (8, 2), (18, -1), (26, 1), (30, 1)];
        float x = Station(78, "Boughs", "jump up through");
        PlainLine(x + 6, 6, false, bent);
        GroundBands.Bough(At("Bough", x + 6, 6, 0.3f), 1.4f, 6, bent);
        var tapered = GroundBands.Bough(At("Tapered bough", x + 42, 9, 0.3f), 1.8f, 6, bent);
        PlainLine(x + 42, 9, false, bent);
        float size = 1.4f;
        // The size shrinks before it is assigned, so the six points get 1.22, 1.04, 0.86, 0.68,
        // 0.5 and 0.32. With eight points the last would fall below zero, so a longer line needs a
        // smaller step.
        foreach (var point in tapered.Get<PolyLine2D>().points) point.data = new ColorSizePoint { size = size -= 0.18f, color = Color.White };
    }

    void LivingBough()
    {
        float x = Station(48, "A living bough", "its line moves");
        // All six points are level, so the movement comes from the animator and the swaying Handle
        // that it is given.
        var bough = GroundBands.Bough(At("Living bough", x + 8, 8, 0.3f), 1.4f, 6, [(-4, 0), (0, 0), (8, 0), (16, 0), (24, 0), (28, 0)])
            .With<Polyline2DAnimator>(a => a.prefabPoint = Template("Handle").With<Sway>(s => (s.bobHeight, s.seconds) = (1.4f, 3)));
        bough.Get<MeshCreator_SnakeFreize>().lockUv = true;
    }
}
