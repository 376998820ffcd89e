using Tavik.Visual;

namespace Brondelix.Content;

/// The look of grounds and boughs that are built during play. Their drawings have 40 pixels a unit and tile in both directions.
public sealed class GroundBands : ContentPart
{
    const float Width = 6.4f;                   // units that the band around a ground is wide
    const float FillRepeats = 39;               // how often a drawing of 1024 pixels repeats in 1000 units, at 40 pixels a unit

    public override void Add(Pack pack)
    {
        pack.AddResource(FriezeSettingGet.FRIEZESETTING_NAME, Settings());
        pack.AddResource(MeshBuilderSettingAccess.MeshBuilderSetting_NAME,
            new MeshBuilderSetting { DefaultVertexModifierCurve = Curve.Through(new(0, 0), new(0.5f, 1), new(1, 0)) });
    }

    public static FriezeSetting Settings() => new()
    {
        profile = Curve.Line(0, 0, 1, 0.2f),
        profileStep = 4,
        groundHeight = 1,
        groundCenter = 0.75f,                   // share of the band that lies inside the ground's outline
        offsetFromCenterFrieze = 0,
        centerPositionFrieze = 0,
        centerFill = 0.3f,
        offsetFromCenterFill = 0,
        backFriezeStrech = 1,
        cornerTriggerPrefab = Handholds.Ledge(1),
        cliffTriggerPrefab = Ledges.Mark(),
        cornerTriggerBlockPrefab = Columns.Corners(),
        cliffTriggeBlockrOnlyPrefab = Columns.Edges(),
        cornerCliffTriggerPrefab = Columns.End(),
    };

    /// A surface with a drawing that tiles.
    public static Material MaterialOf(string art, string light = "#ff9a5a")
    {
        var paint = new Material("Scenery") { Name = art, Texture = Drawings.Art(art).texture };
        paint.Set("_MistHeights", new Vector4(0, 1, 0, 0));
        paint.Set("_Rim", Color.Hex(light).WithAlpha(0.5f));
        paint.Set("_RimWay", new Vector4(-2, 2, 0, 0));
        paint.Set("_Steepness", 3f);            // blends textures within a narrow strip, so that no sky shows through between them
        return paint;
    }

    /// A drawing as a mesh that can be coloured and changed.
    public static SceneObject AddMesh(SceneObject at, string art) => AddMesh<MeshCreator_Sprite>(at, art, c => c.sprite = Drawings.Art(art));

    /// Shows a drawing on a mesh of any other kind. `set` prepares that kind of mesh.
    public static SceneObject AddMesh<T>(SceneObject at, string art, Action<T> set) where T : MeshCreator, new() => at.With<MeshRenderer>().With(set)
        .With<MeshBuilderV3>(b => b.meshBuilderGenericParameters.material = new("Sprite") { Name = art, Texture = Drawings.Art(art).texture });

    /// A block of lawn along a closed line that runs clockwise. It can be stood on.
    public static SceneObject Lawn(SceneObject at, int smoothing, params (float x, float y)[] corners) => at.OnLayer(Layers.Ground)
        .With<PolyLine2D>(line =>
            (line.points, line.smoothingLevel) =
                ([.. (smoothing > 1 ? corners : SplitEdges(corners)).Select(corner => new Polyline2DPoint(new(corner.x, corner.y)))], smoothing))
        .With<GroundFXInfo>(g => g.type = "Grass")
        .With<Frieze>(f =>
        {
            (f.enableFrieze, f.enableFill, f.enableCollider) = (true, true, true);
            (f.friezeMaterial, f.fillMaterial) = (MaterialOf("bands/lawn"), MaterialOf("orchard/ground/fill"));
            (f.friezeColor, f.fillColor) = (Color.White, Color.White);
            f.groundWidth = Width;
            (f.strechFrieze, f.uvScale) = (FillRepeats, FillRepeats);
            KeepWallsBare(f.Get<PolyLine2D>().points);
        });

    // Keeps the last piece of wall before each lawn bare.
    // Otherwise, plants of the lawn would grow there, too, and hang in the air beside the wall.
    static void KeepWallsBare(List<Polyline2DPoint> points)
    {
        Vector2[] outline = [.. points.Select(point => point.localPosition)];
        for (int k = 0; k < outline.Length; k++)
            if (BandedGround.GetOrientation(outline, k) == BandedGround.eFriezeOrientation.horizontal
                && BandedGround.GetOrientation(outline, (k + outline.Length - 1) % outline.Length) != BandedGround.eFriezeOrientation.horizontal)
                points[k].data = new FriezePointData { noSubPrefabs = true };
    }

    // Where turf meets a wall, one piece of the line shows the transition. Straight edges are cut into short pieces to keep the transition short.
    // But no piece is shorter than `shortest`, or the wall's band would cover the whole transition.
    internal static IEnumerable<(float x, float y)> SplitEdges((float x, float y)[] corners)
    {
        const float shortest = 3.2f;            // units
        for (int i = 0; i < corners.Length; i++)
        {
            Vector2 from = new(corners[i].x, corners[i].y), to = new(corners[(i + 1) % corners.Length].x, corners[(i + 1) % corners.Length].y);
            int pieces = Math.Max(1, (int)(Vector2.Distance(from, to) / shortest));
            for (int k = 0; k < pieces; k++) yield return (from.X + (to.X - from.X) * k / pieces, from.Y + (to.Y - from.Y) * k / pieces);
        }
    }

    /// A bough along an open line, whose first and last points lie beyond the bough's ends. Heroes can jump through it from below.
    public static SceneObject Bough(SceneObject at, float width, int smoothing, params (float x, float y)[] points) => at.OnLayer(Layers.Ground)
        .With<PolyLine2D>(line =>
            (line.closed, line.points, line.smoothingLevel) =
                (false, [.. points.Select(point => new Polyline2DPoint(new(point.x, point.y)))], smoothing))
        .With<GroundFXInfo>(g => g.type = "Wood")
        .With<MeshRenderer>()
        .With<MeshCreator_SnakeFreize>(snake =>
        {
            (snake.width, snake.endingMode, snake.uvScale) = (width, true, FillRepeats * 0.001f);
            (snake.colliderSize, snake.enableOneWay) = (0.75f, true);
        })
        .With<MeshBuilderV3>(builder => builder.meshBuilderGenericParameters.material = MaterialOf("bands/bough"));
}
