using Tavik.Visual;

/// Builds the ground along the curve on the same object: colliders, pieces of art, a band with its fill, and plants.
/// It suits ground with straight edges, like bricks, tiles, pipes and benches. It runs when content is built; levels only load the result.
public partial class QuorCurveToBoxCollider : BandedGround, IStoreHooks, IChecked
{
    public enum ColliderType { None = 0, MultiBoxes = 1, Polygon = 2 }

    const string Boxes = "AllBoxes", LevelArt = "AllLevelArt", Band = "continuousGround", Fill = "groundMesh", Plants = "populatedObjects";

    public ColliderType colliderType = ColliderType.Polygon;    // a polygon needs a closed curve; boxes have seams, so heroes shouldn't run on them
    public float thickness = 5;                                 // depth of the boxes, in units
    public bool invertBoxes;                                    // boxes lie on the other side of the curve
    public string colliderLayer = nameof(Layers.Ground);
    public bool oneWayColliders;

    public int alwaysUpdateEveryFrames = 3;
    public bool autoGen = true, alwaysUpate, hackParam;

    [Stored] QuorCurve curve;
    [Stored] GroundFXInfo groundFXInfo;
    int lastAlwaysUpdate;

    public QuorCurve Curve => curve != null ? curve : curve = Get<QuorCurve>();
    public GroundFXInfo GroundFXInfo => groundFXInfo != null ? groundFXInfo : groundFXInfo = Get<GroundFXInfo>();

    public override void OnStart()
    {
        alwaysUpate = false;
        if (Curve != null) Curve.Mode2D = QuorCurve.Mode2DEnum.XY;
        if (hackParam) UseLegacyDepths();
    }

    public override void OnFrame()
    {
        if (!alwaysUpate || ++lastAlwaysUpdate <= alwaysUpdateEveryFrames) return;
        lastAlwaysUpdate = 0;
        ToBoxes(false);
    }

    public void BeforeStoring()
    {
        if (Curve == null || ForeignChild != null) return;
        Curve.Mode2D = QuorCurve.Mode2DEnum.XY;
        ToBoxes(false);
    }

    public void AfterLoading() { }

    /// Builds everything again. With `skipClean`, what is already there stays too.
    public void ToBoxes(bool skipClean)
    {
        UseUsualDepths();
        _populateColor = populateColor == Color.Clear ? Curve.curveColor : populateColor.WithAlpha(1);
        ResetBuildState();
        if (!skipClean) CleanUp();
        colliderHolder = colliderType == ColliderType.None ? null : CreateHolder(Boxes, colliderType == ColliderType.Polygon ? Layers.Find(colliderLayer) : Object.Layer);
        art = enablePrefab ? CreateHolder(LevelArt, Object.Layer) : null;
        for (int i = 0; i < StretchCount; i++) BuildStretch(i);
        if (GroundFXInfo != null) GroundFXInfo.Enabled = false;
        if (colliderType == ColliderType.Polygon && Curve.Closed && Curve.PointsCount > 2) AddPolygon();
        if (StretchCount > 0) BuildBand();
    }

    /// Removes everything that was built.
    public void CleanUp()
    {
        foreach (var component in Object.GetAll<Component>())
            if (component is IMeshModifer or MeshBuilder) TavikGameObject.Destroy(component);
        for (int i = Transform.ChildCount - 1; i >= 0; i--) TavikGameObject.Destroy(Transform.Child(i).Object);
    }

    /// Removes everything that was built, and leaves only the line.
    public void ToEdge()
    {
        CleanUp();
        if (GroundFXInfo != null) GroundFXInfo.Enabled = true;
    }

    // Creates a child whose local coordinates are the world's.
    SceneObject CreateHolder(string name, int layer)
    {
        var holder = new SceneObject(name, Transform) { Layer = layer };
        holder.Transform.SetWorld(Vector3.Zero, Quaternion.Identity);
        holder.Transform.ChangeGlobalScaleTo(Vector3.One);
        return holder;
    }

    // The first child that this generator didn't build.
    SceneObject ForeignChild
    {
        get
        {
            foreach (var child in Transform)
                if (child.Name is not (Boxes or LevelArt or Band or Fill or Plants)) return child.Object;
            return null;
        }
    }

    public IEnumerable<Mistake> SetupMistakes()
    {
        foreach (var mistake in this.Needs<QuorCurve>()) yield return mistake;
        if (ForeignChild.Is(out var child)) yield return new(nameof(ToBoxes), $"destroys everything below this object, including \"{child.Name}\": move that elsewhere");
        if (Layers.Find(colliderLayer) < 0) yield return new(nameof(colliderLayer), $"is \"{colliderLayer}\", which is no layer");
        if (minStretch > maxStretch) yield return new(nameof(minStretch), $"is {minStretch}, but {nameof(maxStretch)} is only {maxStretch}");
    }
}
