namespace Tavik.Visual;

/// A block of ground, built from the closed `PolyLine2D` on its object when it appears.
/// After a change of that line, call its `TriggerChange(0)` to build the ground again.
/// The line runs clockwise. Use it for ground that is made or moved during play; the level's builder draws all other ground.
public partial class Frieze : BandedGround, IStoreHooks, IChecked
{
    /// Which edges a set of plants is for.
    public enum LevelArtPointType { horizontal = 0, vertical = 1, roof = 2 }

    public bool enableCollider;
    public bool enableCornerTrigger, enableCliffTrigger = true;     // triggers at the upper corners: heroes catch hold of the first kind; the second kind warns characters of the drop
    public bool enableOneWay;
    public Color friezeColor = new(0.5f, 0.5f, 0.5f);
    public float HDR = 1, pointColorMul = 1, pointColorOffset;      // brightness; how much stronger the colours of the outline's points get towards the outer edge; their strength at the inner edge
    public float groundWidth = 8;                                   // units across the band
    public float centerFill;
    public PolygonCollider pCollider2D;
    public PlatformEffector platformEffector2D;
    public List<SceneObject> triggerGoRoots = new();
    public SceneObject populateGo;
    public List<MeshRenderer> meshrenderers = new();
    public List<FriezePointData> savePointData = new();
    public PolyLine2D polyline2D;
    [NotStored] public ContinousFriezeData debugData;

    public Frieze() => strechFrieze = 15;

    /// Reports children of the ground, because the first build would destroy them.
    public IEnumerable<Mistake> SetupMistakes()
    {
        if (Transform.ChildCount > 0) yield return new(nameof(Transform), $"holds \"{Transform.Child(0).Name}\", which each build destroys: put it beside the ground, not below it");
    }

    public override void OnEnabled()
    {
        if (polyline2D == null) polyline2D = Get<PolyLine2D>();
        if (polyline2D != null)
        {
            polyline2D.HugeChange -= BuildMeshes;
            polyline2D.HugeChange += BuildMeshes;
        }
        AfterDeserialize();
    }

    public override void OnStart() => BuildMeshes(false);

    public override void OnDisabled()
    {
        if (polyline2D != null) polyline2D.HugeChange -= BuildMeshes;
    }

    public override void OnDestroyed() => DropMeshes();

    public void BuildMeshes() => BuildMeshes(false);

    public void BuildMeshes(bool isBuild)
    {
        if (polyline2D == null) return;
        CopySharedSettings();
        polyline2D.closed = true;
        var outline = polyline2D.GetPointsLocalSpace2D();
        FillInPoints();
        CleanUp();

        var band = new ContinousFriezeData();
        _populateColor = populateColor == Color.Clear ? friezeColor : populateColor.WithAlpha(1);
        currentRandom = new(globalSeed);
        var rows = CreateContinuousGround(outline, band);
        if (enableFill) CreateFill(rows);
        if (enableSubPrefabs) CreatePopulateObjects(band, isBuild);
        if (enableSnakeFriezes) CreateSnakeFriezes(band);
        BuildCollider();
    }

    void CopySharedSettings()
    {
        var settings = FriezeSettingGet.FriezeSettingParam;
        if (settings == null) return;
        (profile, profileStep, groundCenter) = (settings.profile, settings.profileStep, settings.groundCenter);
        (offsetFromCenterFrieze, centerPositionFrieze) = (settings.offsetFromCenterFrieze, settings.centerPositionFrieze);
        (offsetFromCenterFill, centerFill) = (settings.offsetFromCenterFill, settings.centerFill);
        (backFriezeStrech, groundSize) = (settings.backFriezeStrech, new(groundWidth, settings.groundHeight));
    }

    /// Removes what the last build made. It still exists until the end of the frame.
    public void CleanUp()
    {
        foreach (var modifier in Object.GetAllBelow<IMeshModifer>(true)) TavikGameObject.Destroy((Component)modifier);
        foreach (var older in Object.GetAllBelow<MeshBuilder>(true)) TavikGameObject.Destroy(older);
        for (int i = Transform.ChildCount - 1; i >= 0; i--) TavikGameObject.Destroy(Transform.Child(i).Object);
        DropMeshes();
        (populateGo, snakeRoot) = (null, null);
    }

    void DropMeshes()
    {
        foreach (var shown in meshrenderers)
            if (shown != null) TavikGameObject.Destroy(shown.SharedMesh);
        meshrenderers.Clear();
    }

    List<Vector3>[] CreateContinuousGround(Vector2[] outline, ContinousFriezeData band)
    {
        List<Vector3>[] rows = [new(), new(), new()];
        var shape = new ContinousMesh_Param
        {
            size = groundSize,
            profile = profile,
            profileStep = profileStep,
            groundCenter = groundCenter,
            backFriezeStrech = backFriezeStrech,
            vRatio = strechFrieze,
            ajustZ = offsetFromCenterFrieze,
            isClosed = true,
        };
        var mesh = BuildContinousMesh(outline, shape, rows, band, enableFrieze);
        if (mesh == null) return rows;
        band.groundGo = Show("continuousGround", mesh, friezeMaterial, -centerPositionFrieze);
        return rows;
    }

    /// Builds the band along the ground's edge and returns its mesh.
    /// If `isRealBuilding` is false, it only fills `pointToFill` and `cd`, and returns null.
    public Mesh BuildContinousMesh(Vector2[] polylinePoints, ContinousMesh_Param param, List<Vector3>[] pointToFill, ContinousFriezeData cd, bool isRealBuilding)
    {
        var colors = new Color[polylinePoints.Length];
        for (int k = 0; k < colors.Length; k++) colors[k] = GetColor(k);
        var paint = new GroundBand.Paint { color = friezeColor, points = colors, HDR = HDR, pointColorMul = pointColorMul, pointColorOffset = pointColorOffset };
        var band = new GroundBand(polylinePoints, ref param, paint, cd);
        band.Build(pointToFill);
        if (!isRealBuilding) return null;
        var mesh = band.ToMesh().ToMesh("continuousGround");
        mesh.ComputeNormals();
        return mesh;
    }

    void CreateFill(List<Vector3>[] rows) =>
        Show("groundMesh", GetFill(rows, uvScale, 1, fillColor), fillMaterial, offsetFromCenterFill).Transform.LocalPosition = new(0, 0, centerFill);

    public static Mesh GetFill(List<Vector3>[] edges, float uvScale, float uvRatio, Color color) => TavikMesh.BuildFillMesh(edges, uvScale, uvRatio, color);

    SceneObject Show(string name, Mesh mesh, Material material, float deeper)
    {
        foreach (ref var vertex in mesh.Vertices) vertex.Z += deeper;
        mesh.Changed();
        var shown = new SceneObject(name, Transform) { Layer = Object.Layer };
        var renderer = shown.Add<MeshRenderer>();
        (renderer.SharedMesh, renderer.SharedMaterial) = (mesh, material);
        meshrenderers.Add(renderer);
        return shown;
    }

    /// The shown meshes of the last build.
    public List<MeshRenderer> GetMeshRenders() => meshrenderers;
}
