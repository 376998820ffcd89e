using Tavik.Visual;

// A band that runs along the whole curve, with the ground's fill behind it and plants on it.
public partial class QuorCurveToBoxCollider
{
    public bool enableAutoSmooth;               // bevels the corners of the band, and leaves out points that are too close to the one before
    public float centerPositionFill, uvRatio = 1;
    public bool enablePopulate;
    public FriezePopulatePrefab horizontalPopulate, verticalPopulate, roofPopulate;

    // Every build uses these values, whatever the designer has set.
    void UseUsualDepths()
    {
        groundCenter = 0.9f;
        (offsetFromCenterFrieze, centerPositionFrieze) = (-2, 2);
        (centerPositionFill, offsetFromCenterFill) = (-1, -5);
    }

    // Sets the depths that old levels used. Ground that is already built doesn't change.
    void UseLegacyDepths()
    {
        (groundCenter, groundSize.Y, profileStep) = (0.8f, 5, 5);
        (offsetFromCenterFrieze, centerPositionFrieze) = (-2.5f, 2.5f);
        (centerPositionFill, offsetFromCenterFill) = (3.635f, -5.97f);
    }

    void BuildBand()
    {
        var band = new ContinousFriezeData();
        List<Vector3>[] edges = [new(), new(), new()];
        CreateContinuousGround(band, edges);
        if (enableFill) CreateFill(edges);
        if (enablePopulate) Scatter(CreateSheet(Plants, -centerPositionFrieze), band, currentRandomLevelArt);
    }

    void CreateContinuousGround(ContinousFriezeData band, List<Vector3>[] edges)
    {
        var points = Curve.Points.Where((_, i) => !indexToSkipForMeshGeneration.Contains(i)).Select(static point => point.PositionWorldScaled.Flat()).ToArray();
        var shape = new ContinousMesh_Param
        {
            size = groundSize,
            profile = profile,
            profileStep = profileStep,
            groundCenter = groundCenter,
            backFriezeStrech = backFriezeStrech,
            vRatio = strechFrieze,
            ajustZ = offsetFromCenterFrieze,
            isClosed = Curve.Closed,
        };
        var ground = new GroundBand(enableAutoSmooth ? Beveled(points) : points, ref shape, new() { color = Curve.curveColor }, band) { fitsBetweenEnds = true };
        ground.Build(edges);
        if (!enableFrieze) return;
        band.groundGo = CreateSheet(Band, 0);
        Show(band.groundGo, ground.ToMesh().ToMesh(Band), -centerPositionFrieze, friezeMaterial);
    }

    Vector2[] Beveled(Vector2[] points)
    {
        const float Bevel = 1.25f, Closest = 0.75f;         // units by which the extra point before each corner is pushed away from the next corner; a point this near to the one before it is left out
        var smooth = new List<Vector2>();
        if (!Curve.Closed) smooth.Add(points[0]);
        for (int i = smooth.Count; i < points.Length; i++)
        {
            Vector2 point = points[i], before = points[(i + points.Length - 1) % points.Length], after = points[(i + 1) % points.Length];
            float distance = Vector2.Distance(point, before);
            if (distance >= 2 * Bevel) smooth.Add(Blend(point, before, 0.2f) + Unit(point - after) * Bevel);
            if (distance > Closest) smooth.Add(point);
        }
        return smooth.ToArray();
    }

    void CreateFill(List<Vector3>[] edges) =>
        Show(CreateSheet(Fill, centerPositionFill - offsetFromCenterFrieze + centerPositionFrieze), TavikMesh.BuildFillMesh(edges, uvScale, uvRatio, fillColor), offsetFromCenterFill, fillMaterial);

    // Creates a child at the world's origin, moved only in depth. It keeps the scale of this object.
    SceneObject CreateSheet(string name, float depth)
    {
        var sheet = new SceneObject(name, Transform) { Layer = Layers.Art };
        sheet.Transform.SetWorld(Vector3.Zero, Quaternion.Identity);
        sheet.Transform.LocalPosition = sheet.Transform.LocalPosition.Flat().WithZ(depth);
        return sheet;
    }

    static void Show(SceneObject on, Mesh mesh, float depth, Material material)
    {
        foreach (ref var vertex in mesh.Vertices) vertex.Z += depth;
        mesh.Changed();
        var shown = on.Add<MeshRenderer>();
        (shown.SharedMesh, shown.SharedMaterial) = (mesh, material);
    }

    protected override PopulatedObject[] GrowingOn(eFriezeOrientation side)
    {
        var set = side switch
        {
            eFriezeOrientation.horizontal => horizontalPopulate,
            eFriezeOrientation.roof => roofPopulate,
            _ => verticalPopulate,
        };
        return set == null ? null : set.populatedObjects;
    }

    protected override float DepthOf(PopulatedObject kind) => kind.position.Z > 0 ? kind.position.Z + centerPositionFrieze : ProfileAt(kind.position.Y);

    protected override void Tint(PopulatedObject plant, int point, Dice dice)
    {
        foreach (var builder in plant.meshbuilders)
        {
            builder.myColor = Drawn(builder.myColor);
            builder.CompleteBuildMesh(false);
        }
        foreach (var sprite in plant.spriteRenderers) sprite.color = Drawn(sprite.color);

        Color Drawn(Color own) => (plant.enableColor ? plant.colorRandom.At((float)dice.Double()) : own) * _populateColor;
    }
}
