using Tavik.Visual;
using static QuorCurvePoint;

// Lays pieces of art end to end along each straight stretch of the ground's edge.
// All pieces are scaled alike, so that the last one ends exactly at the end of the stretch.
public partial class QuorCurveToBoxCollider
{
    /// The kinds of places for which a point has art.
    public enum LevelArtPointType
    {
        horizontal = 0, vertical = 1, roof = 2,
        cornerExt = 3, cornerInt = 4, cornerExtRoof = 5, cornerIntRoof = 6,
        horizontalEdge = 7, verticalEdge = 8,
    }

    /// A piece that could lie on the current stretch.
    public class LevelArtObject
    {
        public SceneObject gameObject;          // null for a gap
        public Vector2 span;                    // from its "StartPoint" to its "EndPoint", in units
        public float distanceStartToEnd;        // length of `span`; for a corner piece, only along one axis
        public float scaleDependingOfBox;       // length of the piece, divided by the length of the stretch of ground
        public float ratioRandom;
        public bool excluded;                   // can't be picked any more

        /// The angle at which the piece lies along a stretch.
        internal float AngleOn(Stretch stretch) => stretch.Angle - Angles.OfDirection(span);
    }

    public bool enablePrefab = true;
    public float yStrecht = 1;                  // share of the stretching that also applies to the height
    public float minStretch = 0.5f, maxStretch = 1.5f;
    public bool flipClimbingVerticalPrefabs = true;         // keeps the upper end of a wall piece up

    const string StartPoint = "StartPoint", EndPoint = "EndPoint";      // tags of the two marks on each piece

    readonly List<int> indexToSkipForMeshGeneration = new();            // points that the band leaves out
    QuorCurvePoint lastPointWithPieces;                                 // the last point that had art to lay along the ground; later points without any use the same art
    List<LevelArtObject> artObjectsForThisPoint;

    static LevelArtPointType GetLevelArtPointType(Vector2 way)
    {
        float slope = MathF.Atan2(MathF.Abs(way.Y), MathF.Abs(way.X)) * Angles.ToDegrees;
        if (slope >= GlobalGameParam.singleton.maxSlopeAngle) return LevelArtPointType.vertical;
        return way.X < 0 ? LevelArtPointType.roof : LevelArtPointType.horizontal;
    }

    /// Finds the art for the stretch. Returns false if the stretch stays empty, which is decided by chance.
    bool InitLevelArtObject(int i, Stretch stretch)
    {
        var point = Curve[i];
        if (point is { horizontalLevelArtGameObjects.Count: > 0 } or { verticalLevelArtGameObjects.Count: > 0 } or { roofLevelArtGameObjects.Count: > 0 }) lastPointWithPieces = point;
        artObjectsForThisPoint = Candidates(lastPointWithPieces?.CatalogueOf(GetLevelArtPointType(stretch.Way)), stretch.Length, Vector2.One);
        float gaps = artObjectsForThisPoint.Where(static each => each.gameObject == null).Sum(static each => each.ratioRandom);
        return gaps <= currentRandomLevelArt.Double();
    }

    // `along` has a 1 for each axis that counts towards a piece's length.
    List<LevelArtObject> Candidates(List<GameObjectAndRatio> catalogue, float length, Vector2 along)
    {
        var candidates = new List<LevelArtObject>();
        foreach (var entry in catalogue ?? [])
        {
            var candidate = new LevelArtObject { gameObject = entry.gameObject, ratioRandom = entry.ratio, excluded = entry.gameObject == null };
            candidates.Add(candidate);
            if (candidate.excluded) continue;
            candidate.span = Span(entry.gameObject) * Transform.LocalScale.Flat();
            candidate.distanceStartToEnd = (candidate.span * along).Length();
            candidate.scaleDependingOfBox = candidate.distanceStartToEnd / length;
            if (candidate.distanceStartToEnd > 0) continue;
            candidates.Remove(candidate);
            TavikDebug.DebugLogWarning($"LevelArt object in QuorCurve {Name} has a bad setup. Add a Start , End (with tags) and be sure the distance between them is > 0", entry.gameObject);
        }
        return candidates;
    }

    static Vector2 Span(SceneObject piece) => FindMark(piece, StartPoint).Is(out var start) && FindMark(piece, EndPoint).Is(out var end) ? (end.Position - start.Position).Flat() : default;

    static Transform FindMark(SceneObject piece, string tag) => piece.FindComponentInChildWithTag<Transform>(tag);

    /// Picks a random piece by weight. Returns -1 if none is left.
    int GetRandomLevelArtIndex(List<LevelArtObject> list)
    {
        double draw = currentRandomLevelArt.Double(), sum = 0;
        double left = 1 - list.Where(static each => each.excluded).Sum(static each => each.ratioRandom);
        for (int i = 0; i < list.Count; i++)
        {
            if (list[i].excluded) continue;
            sum += list[i].ratioRandom / left;
            if (draw < sum) return i;
        }
        var weightless = Enumerable.Range(0, list.Count).Where(i => !list[i].excluded && list[i].ratioRandom <= 0).ToArray();
        return weightless.Length > 0 ? weightless[currentRandomLevelArt.Int(0, weightless.Length)] : -1;
    }

    LevelArtObject PickPiece() => GetRandomLevelArtIndex(artObjectsForThisPoint) is >= 0 and var index ? artObjectsForThisPoint[index] : null;

    /// Returns the piece whose share of the stretch is closest to the wanted one, and the shorter one if two are equally close. Null if there is none.
    static LevelArtObject GetBestObject(List<LevelArtObject> list, float neededRatio) =>
        list.Where(static each => each.gameObject != null).OrderBy(each => MathF.Abs(neededRatio - each.scaleDependingOfBox)).ThenBy(static each => each.scaleDependingOfBox).FirstOrDefault();

    void PlacePieces(int i, Stretch stretch)
    {
        if (PickPiece() is not { } first) return;
        if (first.scaleDependingOfBox * minStretch > 1) first = GetBestObject(artObjectsForThisPoint, 1);
        var row = new List<LevelArtObject> { first };
        if (first.scaleDependingOfBox * minStretch > 1 || !TryFillRow(row, i))
        {
            SkipStretch(i, stretch);
            return;
        }
        float scale = Math.Clamp(1 / TotalScale(row), minStretch, maxStretch);
        var at = stretch.From;
        foreach (var each in row)
        {
            var piece = Spawn(each, i, each.AngleOn(stretch));
            ChangeToDesiredScale(piece, scale);
            FlipVerticalObjectIfNeeded(piece, stretch);
            MoveTo(piece, StartPoint, at);
            at = FindMark(piece, EndPoint).Position.Flat();
        }
    }

    static float TotalScale(List<LevelArtObject> row) => row.Sum(static each => each.scaleDependingOfBox);

    // Adds pieces until the stretch of ground is covered. Returns false if their size would have to change too much, with or without the last piece.
    bool TryFillRow(List<LevelArtObject> row, int i)
    {
        while (true)
        {
            while (TotalScale(row) < 1 && PickPiece() is { } next) row.Add(next);
            if (row.Count == 1) return true;
            var last = row[^1];
            float covered = TotalScale(row), before = covered - last.scaleDependingOfBox;
            if (covered - 1 > last.scaleDependingOfBox * minStretch / 2 && artObjectsForThisPoint.Exists(other => !other.excluded && other.scaleDependingOfBox < last.scaleDependingOfBox))
            {
                last.excluded = true;           // tries again with a shorter piece
                row.RemoveAt(row.Count - 1);
                continue;
            }
            float withLast = 1 / covered, without = 1 / before;
            if (withLast <= minStretch && without >= maxStretch) return i >= Curve.PointsCount - 2;
            if (without < maxStretch && (withLast <= minStretch || (1 - withLast) * row.Count > (without - 1) * (row.Count - 1))) row.RemoveAt(row.Count - 1);
            return true;
        }
    }

    // Places no pieces for this stretch. The pieces of the next stretch cover both, so the band leaves out the point between the two.
    void SkipStretch(int i, Stretch stretch)
    {
        overrideStartPointForGraphics = stretch.From;
        if (!lastPointIsCorner && !thisPointIsCorner && i + 1 < Curve.PointsCount - 1) indexToSkipForMeshGeneration.Add(i + 1);
    }

    // Pieces that a designer has rotated keep their rotation.
    SceneObject Spawn(LevelArtObject chosen, int i, float angle)
    {
        var piece = Copy(chosen.gameObject, art.Transform);
        foreach (var randomizer in piece.GetAllBelow<VisualRandomizer>(true)) randomizer.InitRandomizer(currentRandomLevelArt);
        if (chosen.gameObject.Transform.LocalAngle == 0) piece.Transform.LocalRotation = Angles.PlaneRotation(angle) * piece.Transform.LocalRotation;
        piece.Transform.LocalScale *= Transform.LocalScale;
        foreach (var sprite in piece.GetAllBelow<SpriteRenderer>(true)) ChangeColor(ref sprite.color);
        foreach (var builder in piece.GetAllBelow<MeshBuilder>(true))
        {
            ChangeColor(ref builder.color);
            builder.CompleteBuildMesh();
        }
        (piece.Name, piece.Layer) = ($"{i}-{i + 1}", Layers.Art);
        return piece;
    }

    void MoveTo(SceneObject piece, string mark, Vector2 place) =>
        piece.Transform.Position += place.WithZ(Transform.Position.Z) - FindMark(piece, mark).Position;

    void ChangeToDesiredScale(SceneObject piece, float scale) => piece.Transform.LocalScale *= new Vector3(scale, 1 + yStrecht * (scale - 1), 1);

    void FlipVerticalObjectIfNeeded(SceneObject piece, Stretch stretch)
    {
        if (!flipClimbingVerticalPrefabs || stretch.Way.Y <= 0 || GetLevelArtPointType(stretch.Way) != LevelArtPointType.vertical) return;
        Mirror(piece);
        Transform start = FindMark(piece, StartPoint), end = FindMark(piece, EndPoint);
        (start.Position, end.Position) = (end.Position, start.Position);
    }

    static void Mirror(SceneObject piece) => piece.Transform.LocalScale *= new Vector3(-1, 1, 1);

    /// A medium grey leaves colours as they are; lighter tints brighten them, darker ones darken them.
    void ChangeColor(ref Color color)
    {
        var tint = Curve.curveColor;
        color = new(ChangeColorCoordinate(color.R, tint.R), ChangeColorCoordinate(color.G, tint.G), ChangeColorCoordinate(color.B, tint.B), color.A);
    }

    static float ChangeColorCoordinate(float value, float change) => change > 0.5f ? value + (change - 0.5f) * 2 : value * change * 2;
}
