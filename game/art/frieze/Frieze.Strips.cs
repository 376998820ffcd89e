namespace Tavik.Visual;

// Extra bands along long runs of edges that face the same way.
public partial class Frieze
{
    public bool enableSnakeFriezes;
    public float minSizeSnakeFrieze = 2;        // units; a shorter run of edges gets no extra band
    public MeshCreator_SnakeFreize horizontalSnakeFrieze, verticalSnakeFrieze, roofSnakeFrieze;     // templates for the strips on ground, on walls and under roofs
    public float horizontalZ, horizontalNormalOffset;
    public float verticalZ = -1, verticalNormalOffset = -1;
    public float roofZ = -0.5f, roofNormalOffset = -0.5f;
    public float horizontalExtension = 0.5f;    // how far a strip reaches into an inner corner
    public SceneObject snakeRoot;
    [NotStored] public float[] distanceSegments; // length of the piece that ends at each point

    public void CreateSnakeFriezes(ContinousFriezeData friezeData)
    {
        debugData = friezeData;
        var points = polyline2D.GetPointsLocalSpace2D();
        int count = points.Length;
        distanceSegments = new float[count];
        for (int k = 0; k < count; k++) distanceSegments[k] = Vector2.Distance(points[k], points[(k + count - 1) % count]);

        // The outline is closed, so the last edges in the list may belong to the same band as the first one.
        var sides = friezeData.pointOrientations;
        int end = sides.FindIndex(side => side != sides[0]), start = sides.FindLastIndex(side => side != sides[0]) + 1;
        if (end < 0) (end, start) = (count - 1, 1);
        if (distanceSegments[start..].Sum() + distanceSegments[1..(end + 1)].Sum() > minSizeSnakeFrieze) CreateSnakeFrieze(friezeData, points, sides[0], start, end);

        int from = end;
        float length = 0;
        for (int j = end; j < start; j++)
        {
            length += distanceSegments[j];
            if (sides[j] == sides[from]) continue;
            if (length > minSizeSnakeFrieze) CreateSnakeFrieze(friezeData, points, sides[from], from, j);
            (from, length) = (j, 0);
        }
        if (length + distanceSegments[0] > minSizeSnakeFrieze) CreateSnakeFrieze(friezeData, points, sides[from], from, start % count);
    }

    public MeshCreator_SnakeFreize GetSnakeFriezeFromOrientation(eFriezeOrientation orientation) => orientation switch
    {
        eFriezeOrientation.verticalLeft or eFriezeOrientation.verticalRight => verticalSnakeFrieze,
        eFriezeOrientation.roof => roofSnakeFrieze,
        _ => horizontalSnakeFrieze,
    };

    public void CreateSnakeFrieze(ContinousFriezeData frieze, Vector2[] polylinePoints, eFriezeOrientation orientation, int startId, int endId)
    {
        var template = GetSnakeFriezeFromOrientation(orientation);
        if (template == null) return;
        if (snakeRoot == null) snakeRoot = new SceneObject("SnakeFriezes", Transform) { Layer = Object.Layer };

        // The strip wakes once everything is set, and builds itself then.
        var strip = new SceneObject("snakeF", snakeRoot.Transform) { Layer = Object.Layer, Active = false };
        strip.Transform.LocalPosition = PlaceOf(orientation);
        strip.Add<MeshRenderer>();
        var line = strip.Add<PolyLine2D>();
        line.SetPointsLocalSpace2D(StripAlong(polylinePoints, frieze.pointOrientations, orientation, startId % polylinePoints.Length, endId));
        line.smoothingLevel = template.Get<PolyLine2D>().smoothingLevel;
        var creator = strip.Add<MeshCreator_SnakeFreize>();
        creator.CopyLookOf(template);
        var (builder, look) = (strip.Add<MeshBuilderV3>(), template.Get<MeshBuilderV3>().meshBuilderGenericParameters);
        (builder.meshBuilderGenericParameters.color, builder.meshBuilderGenericParameters.material) = (look.color, look.material);
        builder.currentMeshCreator = creator;
        strip.Active = true;
    }

    Vector3 PlaceOf(eFriezeOrientation orientation) => orientation switch
    {
        eFriezeOrientation.horizontal => new(0, horizontalNormalOffset, horizontalZ),
        eFriezeOrientation.roof => new(0, -roofNormalOffset, roofZ),
        eFriezeOrientation.verticalRight => new(verticalNormalOffset, 0, verticalZ),
        _ => new(-verticalNormalOffset, 0, verticalZ),
    };

    // A band's first and last point only shape its curve, so one more point is added beyond each end.
    Vector2[] StripAlong(Vector2[] points, List<eFriezeOrientation> sides, eFriezeOrientation own, int start, int end)
    {
        int count = points.Length;
        var strip = new List<Vector2> { 2 * points[start] - points[(start + 1) % count] };
        strip.Add(Blend(points[start], strip[0], ExtensionInto(sides[(start + count - 1) % count], InnerNeighbourBefore(own))));
        for (int k = (start + 1) % count; k != end; k = (k + 1) % count) strip.Add(points[k]);
        if (strip.Count == 2) strip.Add((points[start] + points[end]) / 2);
        var beyond = 2 * points[end] - points[(end + count - 1) % count];
        strip.Add(Blend(points[end], beyond, ExtensionInto(sides[end], InnerNeighbourAfter(own))));
        strip.Add(beyond);
        return strip.ToArray();
    }

    float ExtensionInto(eFriezeOrientation neighbour, eFriezeOrientation? inner) => neighbour == inner ? horizontalExtension : 0;

    // Returns the side that must come just before this one to form an inner corner with it.
    static eFriezeOrientation? InnerNeighbourBefore(eFriezeOrientation side) => side switch
    {
        eFriezeOrientation.horizontal => eFriezeOrientation.verticalRight,
        eFriezeOrientation.verticalLeft => eFriezeOrientation.horizontal,
        eFriezeOrientation.roof => eFriezeOrientation.verticalLeft,
        _ => null,
    };

    static eFriezeOrientation? InnerNeighbourAfter(eFriezeOrientation side) => side switch
    {
        eFriezeOrientation.horizontal => eFriezeOrientation.verticalLeft,
        eFriezeOrientation.roof => eFriezeOrientation.verticalRight,
        eFriezeOrientation.verticalRight => eFriezeOrientation.horizontal,
        _ => null,
    };
}
