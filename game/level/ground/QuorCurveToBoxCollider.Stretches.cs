// Builds the ground stretch by stretch. The pieces at corners and ends determine where the next piece and the next box begin.
public partial class QuorCurveToBoxCollider
{
    SceneObject colliderHolder, art;
    Dice currentRandomLevelArt;                 // random numbers for the current stretch
    bool hideNextObjects, skipNextColliders;    // whether the art is left out now; whether the colliders are. Each point that has the same switch on reverses this
    bool skipOnceNextColliders, lastPointIsCorner, thisPointIsCorner;
    Vector2? overrideStartPointForGraphics, overrideEndPointForGraphics, overrideNextStartPointForGraphics, overrideNextStartPointForColliders;

    int StretchCount => Curve.PointsCount < 2 ? 0 : Curve.Closed ? Curve.PointsCount : Curve.PointsCount - 1;

    void ResetBuildState()
    {
        hideNextObjects = skipNextColliders = skipOnceNextColliders = lastPointIsCorner = thisPointIsCorner = false;
        overrideStartPointForGraphics = overrideEndPointForGraphics = overrideNextStartPointForGraphics = overrideNextStartPointForColliders = null;
        lastPointWithPieces = null;
        indexToSkipForMeshGeneration.Clear();
    }

    void BuildStretch(int i)
    {
        var point = Curve[i];
        currentRandomLevelArt = new(point.pointRandomSeed);
        var line = StretchAt(i);
        var solid = line with { From = Consume(ref overrideNextStartPointForColliders) ?? line.From };
        if (Consume(ref overrideNextStartPointForGraphics) is { } start) overrideStartPointForGraphics = start;
        bool hasBox = !Consume(ref skipOnceNextColliders);
        bool isCovered = enablePrefab && (CornerHandling(i, ref solid) || EdgeHandling(i));

        hideNextObjects ^= point.hideNextObjects;
        skipNextColliders ^= point.skipNextColliders;
        if (hasBox && colliderType == ColliderType.MultiBoxes && !skipNextColliders && IsAnythingLeft(solid, line)) AddBox(i, solid);

        var drawn = DrawnPart(line);
        overrideStartPointForGraphics = overrideEndPointForGraphics = null;
        if (enablePrefab && !hideNextObjects && InitLevelArtObject(i, drawn) && !isCovered && IsAnythingLeft(drawn, line)) PlacePieces(i, drawn);
    }

    static Vector2? Consume(ref Vector2? place)
    {
        var taken = place;
        place = null;
        return taken;
    }

    static bool Consume(ref bool flag)
    {
        bool taken = flag;
        flag = false;
        return taken;
    }

    Vector2 PlaceOf(int i) => (Curve[i % Curve.PointsCount].PositionWorldScaled * Transform.WorldScale).Flat();

    Stretch StretchAt(int i) => new(PlaceOf(i), PlaceOf(i + 1));

    // The part of the stretch that corners and caps leave free.
    Stretch DrawnPart(Stretch line) => new(overrideStartPointForGraphics ?? line.From, overrideEndPointForGraphics ?? line.To);

    // Whether corners and caps leave anything of the stretch free. They can take more than the whole stretch.
    static bool IsAnythingLeft(Stretch part, Stretch line) => Vector2.Dot(part.Way, line.Way) > 0;

    void AddBox(int i, Stretch solid)
    {
        var box = solid.Box(invertBoxes ? -thickness : thickness, colliderHolder.Transform, $"{i}-{i + 1}", GroundFXInfo);
        box.Layer = Layers.Find(colliderLayer);
        if (oneWayColliders) box.Add<PlatformEffector>();
    }

    void AddPolygon()
    {
        colliderHolder.Add<PolygonCollider>().points = Array.ConvertAll(Curve.Points, point => point.PositionWorld.Flat());
        if (oneWayColliders) colliderHolder.Add<PlatformEffector>();
    }
}
