namespace Tavik.Visual;

public enum MeshBuilder_Type { fromMeshParameter = 0, proceduralSmoothMesh = 1, proceduralGrid = 2, proceduralEdge = 3, sprite = 4 }

/// The mesh component from before `MeshBuilderV3`: it draws its mesh itself. Whenever it makes a mesh, it logs an error, because nothing should use it any more.
public class MeshBuilder : Behaviour, IColor
{
    public MeshBuilder_Type meshBuildType;
    public Material material;
    public Color color = Color.White;
    public bool isDynamic;                      // a note that the mesh changes often; no code reads it
    public FromMeshParameters fromMeshParameters;
    public ProceduralSmoothMeshParameters proceduralSmoothMeshParameters;
    public ProceduralGridParameters proceduralGridParameters;
    public ProceduralEdgeParameters proceduralEdgeParameters;
    public SpriteParameters spriteParameters;
    public PolygonCollider myPc2;               // the outline of a smooth mesh
    public EdgeCollider myEc2;
    public MeshRenderer myMeshFilter;

    [NotStored] Mesh builtMesh;                 // the mesh that this builder made, and destroys in the end; null for a stored mesh, which all copies of the template share

    public MeshRenderer myMeshRenderer { get => myMeshFilter; set => myMeshFilter = value; }

    /// A new colour shows with the next build.
    public virtual Color myColor { get => color; set => color = value; }

    /// Choosing a type that has no settings yet drops the settings of all other types.
    public MeshBuilder_Type MeshBuildType
    {
        get => meshBuildType;
        set
        {
            if (!HasParametersFor(value)) ResetParametersFor(value);
            meshBuildType = value;
        }
    }

    bool HasParametersFor(MeshBuilder_Type type) => type switch
    {
        MeshBuilder_Type.fromMeshParameter => fromMeshParameters,
        MeshBuilder_Type.proceduralSmoothMesh => proceduralSmoothMeshParameters,
        MeshBuilder_Type.proceduralGrid => proceduralGridParameters,
        MeshBuilder_Type.proceduralEdge => proceduralEdgeParameters,
        _ => (object)spriteParameters,
    } is not null;

    void ResetParametersFor(MeshBuilder_Type type)
    {
        CleanParameters();
        switch (type)
        {
            case MeshBuilder_Type.fromMeshParameter: fromMeshParameters = new(); break;
            case MeshBuilder_Type.proceduralSmoothMesh: proceduralSmoothMeshParameters = new(); break;
            case MeshBuilder_Type.proceduralGrid: proceduralGridParameters = new(); break;
            case MeshBuilder_Type.proceduralEdge: proceduralEdgeParameters = new(); break;
            case MeshBuilder_Type.sprite: spriteParameters = new(); break;
        }
    }

    public void CleanParameters()
    {
        TavikDebug.LogArtSettings("CleanParameters " + Name, this);
        (fromMeshParameters, proceduralSmoothMeshParameters, proceduralGridParameters) = (null, null, null);
        (proceduralEdgeParameters, spriteParameters) = (null, null);
    }

    public override void OnEnabled()
    {
        if (myMeshFilter == null) myMeshFilter = Get<MeshRenderer>();
        if (myMeshFilter != null) myMeshFilter.Enabled = true;
    }

    public override void OnDestroyed() => TavikGameObject.Destroy(builtMesh);

    public void UpdateMesh() => CompleteBuildMesh();

    public void CompleteBuildMesh()
    {
        FindParts();
        DropMesh();
        if (CreateMesh() is not { } mesh) return;
        Log.Error("DONT USE OLD MESHBUILDER {0}", Name);
        myMeshFilter.SharedMesh = builtMesh = mesh;
        myMeshFilter.SharedMaterial = material;
    }

    void FindParts()
    {
        if (myMeshFilter == null) myMeshFilter = Object.GetOrAdd<MeshRenderer>();
        if (meshBuildType == MeshBuilder_Type.proceduralSmoothMesh) FindOutline(ref myPc2);
        else if (meshBuildType == MeshBuilder_Type.proceduralEdge) FindOutline(ref myEc2);
    }

    void FindOutline<T>(ref T outline) where T : Collider
    {
        if (outline == null) outline = Get<T>();
        if (outline != null) outline.IsTrigger = true;
    }

    Mesh CreateMesh()
    {
        switch (meshBuildType)
        {
            case MeshBuilder_Type.fromMeshParameter when (fromMeshParameters?.meshLinked).Is(out var linked): return new(linked);
            case MeshBuilder_Type.proceduralSmoothMesh:
                TavikDebug.Assert(myPc2 == null, "no polygonCollider in MeshBuilder of type proceduralPolyGon");
                return TavikMesh.BuildMesh(myPc2.points, (proceduralSmoothMeshParameters ??= new()).In(color), null);
            case MeshBuilder_Type.proceduralGrid: return (proceduralGridParameters ??= new()).ToMesh(color)?.ToMesh(Name);
            case MeshBuilder_Type.sprite when spriteParameters is { } look: return MeshCreator_Sprite.CopyMesh(look.sprite, look.flipX, look.flipY, color)?.ToMesh(Name);
            default: return null;
        }
    }

    void DropMesh()
    {
        TavikGameObject.Destroy(builtMesh);
        builtMesh = null;
        if (myMeshFilter != null) myMeshFilter.SharedMesh = null;
    }

    public void RemoveMesh()
    {
        DropMesh();
        if (myMeshFilter != null) myMeshFilter.SharedMaterial = null;
    }

    public void CleanUp()
    {
        TavikDebug.LogArtSettings("cleanup " + Name, this);
        DropMesh();
    }
}
