namespace Tavik.Visual;

/// Shows a sprite, or a whole texture, on a grid whose columns can fade. It makes its mesh itself, without a `MeshBuilder`.
public class ProceduralGridMesh : Behaviour
{
    public bool flipX, flipY;                   // mirror the picture
    public Material material;                   // without one, only the colours show
    public Sprite sprite;
    public Color color = new(0.5f, 0.5f, 0.5f, 1);
    public int resolutionX = 10, resolutionY = 10;      // vertices
    public Vector2 tiling = Vector2.One, offset;
    public bool isFront = true;                 // stands upright instead of lying on the floor
    public Curve amplitude = Curve.Constant(1); // misnamed: the opacity of the columns, from left to right
    public float amplitudeMultiply = 1;
    public MeshRenderer myMeshRenderer;
    public MeshDeformer myMeshDeformer;

    [NotStored] Mesh builtMesh;

    public MeshRenderer myMeshFilter => myMeshRenderer;
    public Color myColor { get => color; set => color = value; }

    public override void OnWake() => BuildMesh();
    public override void OnDestroyed() => TavikGameObject.Destroy(builtMesh);

    public void BuildMesh()
    {
        FindParts();
        Initialize();
    }

    void FindParts()
    {
        if (myMeshRenderer == null) myMeshRenderer = Object.GetBelow<MeshRenderer>();
        if (myMeshRenderer == null) myMeshRenderer = Object.Add<MeshRenderer>();
        if (material == null) material = GlobalEditorParam.instance.vertexColorUVDebugMat;
        if (myMeshRenderer.SharedMaterial == null) myMeshRenderer.SharedMaterial = material;
    }

    public void Initialize()
    {
        myMeshDeformer = Get<MeshDeformer>();
        TavikGameObject.Destroy(builtMesh);
        myMeshRenderer.SharedMesh = builtMesh = CreatePlane();
    }

    /// Returns null for a single row or column.
    public Mesh CreatePlane()
    {
        var plan = new ProceduralGridParameters
        {
            resolutionX = resolutionX,
            resolutionY = resolutionY,
            tiling = tiling,
            offset = offset,
            isFront = isFront,
            amplitude = amplitude,
            amplitudeMultiply = amplitudeMultiply,
            sprite = sprite,
            flipX = flipX,
            flipY = flipY,
        };
        if (plan.ToMesh(color) is not { } grid) return null;
        grid.normals = new Vector3[grid.vertices.Length];
        Array.Fill(grid.normals, isFront ? Vector3.UnitZ : Vector3.UnitY);
        return grid.ToMesh(Name);
    }
}
