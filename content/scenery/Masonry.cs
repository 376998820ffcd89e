using Tavik.Visual;
using static QuorCurvePoint;

namespace Brondelix.Content;

/// Ground that is built of straight pieces. A level needs one line of code for it: `Masonry.Bricks((0, 0), (0, 6), (20, 6), (20, 0))`.
/// List the points clockwise: they run to the right where heroes stand.
public static class Masonry
{
    const float Depth = 0.15f;                  // units; just behind the characters

    /// A solid block, closed all around.
    public static QuorCurve Bricks(params (float x, float y)[] points)
    {
        SceneObject course = RandomPiece("bricks", 4, "embers/bricks/course-1", "embers/bricks/course-2", "embers/bricks/course-3"),
            wall = RandomPiece("wall", 4, "embers/bricks/wall-1", "embers/bricks/wall-2");
        SceneObject shortCourse = Piece("embers/bricks/course-short", 2), shortWall = Piece("embers/bricks/wall-short", 2);
        var curve = Line("Bricks", "Stone", BeginInLastSide(points), closed: true, new()
        {
            horizontalLevelArtGameObjects = [new(course, 4), new(shortCourse, 1)],
            verticalLevelArtGameObjects = [new(wall, 4), new(shortWall, 1)],
            roofLevelArtGameObjects = [new(wall, 4), new(shortWall, 1)],
            cornerExteriorLevelArtGameObjects = [new(CornerPiece("embers/bricks/corner", (-2, 0), (0, -2)), 1)],
            cornerExteriorRoofLevelArtGameObjects = [new(CornerPiece("embers/bricks/corner-under", (-2, 0), (0, -2)), 1)],
            cornerInteriorLevelArtGameObjects = [new(CornerPiece("embers/bricks/nook", (0, 2), (2, 0)), 1)],
        });
        var ground = curve.QuorCurveToBoxCollider;
        (ground.groundSize, ground.profile) = (new(0.6f, 1), Curve.Constant(0.05f));
        FillWithBricks(ground);
        return curve;
    }

    /// A solid block whose tiles bend with its outline, with herbs in their joints.
    public static QuorCurve Tiles(params (float x, float y)[] points)
    {
        const float Strips = 3;                 // strips in the drawing, one below the other: ground, wall and underside
        var tiles = Drawings.Art("embers/bricks/band").texture;
        var curve = Line("Tiles", "Stone", [.. GroundBands.SplitEdges(points)], closed: true, new());
        var ground = curve.QuorCurveToBoxCollider;
        curve.curveColor = Color.White;
        ground.enableFrieze = true;
        ground.friezeMaterial = GroundBands.MaterialOf("embers/bricks/band");
        ground.groundSize = new(tiles.Height / Strips / Drawing.UnitsPerWorldUnit, 1);
        ground.strechFrieze = RepeatsOf(tiles);
        FillWithBricks(ground);

        ground.enablePopulate = true;
        ground.populateColor = Color.White;
        ground.horizontalPopulate = Herbs(Herb("clover", 0.2f, 0.5f), Herb("grass", 0.7f, 0.7f), Herb("mushrooms", 0.45f, 0.3f));
        ground.verticalPopulate = Herbs(Herb("fern", 0.5f, 0.5f));
        return curve;
    }

    /// An open line of pipe. Keep it short where heroes run: its collider is a row of boxes with seams.
    public static QuorCurve Pipes(params (float x, float y)[] points)
    {
        SceneObject pipe = Piece("glasshouse/pipes/pipe", 4), half = Piece("glasshouse/pipes/pipe-short", 2), gauge = Piece("glasshouse/pipes/gauge", 4);
        return Line("Pipes", "Stone", points, closed: false, new()
        {
            horizontalLevelArtGameObjects = [new(pipe, 4), new(gauge, 1), new(half, 1)],
            verticalLevelArtGameObjects = [new(pipe, 4), new(half, 1)],
            cornerExteriorLevelArtGameObjects = [new(CornerPiece("glasshouse/pipes/elbow", (-2, 0), (0, -2)), 1)],
            cornerInteriorLevelArtGameObjects = [new(CornerPiece("glasshouse/pipes/bend", (0, 1.2f), (1.2f, 0)), 1)],
            edgeHorizontalLevelArtGameObjects = [new(CornerPiece("glasshouse/pipes/cap", (-2, 0), (0, 0)), 1)],
            edgeVerticalRoofLevelArtGameObjects = [new(CornerPiece("glasshouse/pipes/cap", (-2, 0), (0, 0)), 1)],
        });
    }

    /// Boards that can be jumped through from below.
    public static QuorCurve Planks(params (float x, float y)[] points)
    {
        var curve = Line("Planks", "Wood", points, closed: false, new()
        {
            horizontalLevelArtGameObjects =
                [new(Piece("glasshouse/planks/plank-1", 3), 2), new(Piece("glasshouse/planks/plank-2", 3), 2),
                    new(Piece("glasshouse/planks/plank-3", 2), 1)],
        });
        (curve.QuorCurveToBoxCollider.oneWayColliders, curve.QuorCurveToBoxCollider.thickness) = (true, 0.8f);
        return curve;
    }

    static QuorCurve Line(string name, string steps, (float x, float y)[] points, bool closed, QuorCurvePointDataScriptableObject pieces)
    {
        var o = LevelPart.At(name, points[0].x, points[0].y, Depth).OnLayer(Layers.Ground).With<GroundFXInfo>(g => g.type = steps);
        var curve = o.Add<QuorCurve>();
        foreach (var (x, y) in points) curve.AddPoint(curve.CreatePointFromWorldPosition(LevelPart.World(x, y).WithZ(Depth), ControlTypeEnum.Absent));
        curve.Closed = closed;
        pieces.BeforeStoring();                 // turns the weights of the pieces into shares
        pieces.SetValuesToPoint(curve[0]);
        o.With<QuorCurveToBoxCollider>(g =>
        {
            (g.colliderType, g.thickness) = (closed ? QuorCurveToBoxCollider.ColliderType.Polygon : QuorCurveToBoxCollider.ColliderType.MultiBoxes, 1.2f);
            (g.minStretch, g.maxStretch, g.yStrecht) = (0.65f, 1.4f, 0);        // where one stretched piece is too short, two squeezed ones fit; all stay equally thick
        });
        return curve;
    }

    static void FillWithBricks(QuorCurveToBoxCollider ground)
    {
        var bricks = Drawings.Art("embers/bricks/inside").texture;
        (ground.enableFill, ground.fillColor) = (true, Color.White);
        ground.fillMaterial = GroundBands.MaterialOf("embers/bricks/inside");
        ground.uvScale = RepeatsOf(bricks);
    }

    // How often the texture repeats in 1000 units.
    static float RepeatsOf(Texture texture) => 1000 * Drawing.UnitsPerWorldUnit / texture.Width;

    static FriezePopulatePrefab Herbs(params PopulatedObject[] herbs) =>
        Template("Herbs").With<FriezePopulatePrefab>(set => set.populatedObjects = herbs).Get<FriezePopulatePrefab>();

    static PopulatedObject Herb(string name, float place, float probability) => Template(name).Drawn("orchard/plants/" + name).With<PopulatedObject>(p =>
    {
        (p.position, p.scale) = (new(place, 0.9f, 0.05f), new(0.8f));
        (p.probability, p.blendFriezeOrientation, p.angleRandomizer) = (probability, 0.6f, 8);
        (p.scaleRandomizer, p.spreadBox) = (new(0.7f, 1.2f), new(1.5f, 0, 0));
        p.randomFlipX = true;
        p.spriteRenderers = [p.Get<SpriteRenderer>()];
    }).Get<PopulatedObject>();

    // Begins in the middle of the last side, because no corner piece is placed where a curve begins and ends.
    static (float, float)[] BeginInLastSide((float x, float y)[] points)
    {
        var (first, last) = (points[0], points[^1]);
        return [Between(0.4f), .. points, Between(0.6f)];

        (float, float) Between(float share) => (first.x + (last.x - first.x) * share, first.y + (last.y - first.y) * share);
    }

    /// A straight piece whose pivot is its left end.
    static SceneObject Piece(string art, float length) => WithEndpoints(Template(art).Drawn(art), (0, 0), (length, 0));

    /// A straight piece. Each copy of the piece shows one of these drawings, picked at random.
    static SceneObject RandomPiece(string name, float length, params string[] art) =>
        WithEndpoints(Template(name).Child("Art", o => o.Drawn(art[0]).With<VisualRandomizer>(v => v.sprites = [.. art.Select(Drawings.Art)])), (0, 0), (length, 0));

    /// A piece for corners and ends. It lies in front of its neighbours.
    static SceneObject CornerPiece(string art, (float x, float y) start, (float x, float y) end) =>
        WithEndpoints(Template(art).Child("Art", o => o.At(0, 0, -0.01f).Drawn(art)), start, end);

    static SceneObject WithEndpoints(SceneObject piece, (float x, float y) start, (float x, float y) end) => piece
        .Child("Start", o => o.At(start.x, start.y).Tagged("StartPoint"))
        .Child("End", o => o.At(end.x, end.y).Tagged("EndPoint"));
}
