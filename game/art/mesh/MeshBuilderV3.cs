namespace Tavik.Visual;

/// Makes what its object shows: a creator beside it draws the mesh, modifiers change it one after the other,
/// and post-processes have the last word. What the content builder made is stored with the level.
public partial class MeshBuilderV3 : Behaviour, IColor, IExcludes_UpdateOnVisibleComponents, IStoreHooks
{
    public static bool buildInProcess;          // many are being built by a tool: whoever reads it sets nothing up

    public MeshCreator currentMeshCreator;
    public MeshBuilderGenericParameters meshBuilderGenericParameters = new();
    public bool dontDestroyInBuild;             // its mesh is rewritten often; the painter sees that by itself
    public MeshRenderer myMeshRenderer;
    public MyMesh mySerializedMesh;             // as the modifiers left it
    public bool isDestroyForBuild;              // it goes, and leaves its mesh behind

    [Runtime] Mesh made;                        // a stored one belongs to all copies of its template

    /// Our renderers hold their mesh themselves.
    public MeshRenderer myMeshFilter => myMeshRenderer;

    /// Setting it shows with the next build.
    public virtual Color myColor
    {
        get => meshBuilderGenericParameters.color;
        set => meshBuilderGenericParameters.color = value;
    }

    public override void OnWake()
    {
        var look = meshBuilderGenericParameters;
        if (look.shader == null && look.material != null) look.shader = look.material.Shader;
        CompleteBuildMeshIfNeeded();
    }

    public override void OnEnabled()
    {
        if (FindRenderer()) myMeshRenderer.Enabled = true;
    }

    public override void OnDisabled()
    {
        if (!isDestroyForBuild && myMeshRenderer != null && myMeshRenderer.Object.ActiveInHierarchy) myMeshRenderer.Enabled = false;
    }

    public override void OnDestroyed()
    {
        if (!isDestroyForBuild) TavikGameObject.Destroy(made);
    }

    /// The level gets the finished mesh, and nothing is left to do when it wakes.
    public void BeforeStoring()
    {
        CompleteBuildMeshIfNeeded();
        if (FindRenderer() && myMeshRenderer.SharedMesh != null) mySerializedMesh = null;
    }

    public void AfterLoading() { }

    public void CompleteBuildMeshIfNeeded()
    {
        if (FindRenderer() && myMeshRenderer.SharedMesh != null) return;
        if (mySerializedMesh?.vertices is { Length: > 0 }) BuildFinalMesh();
        else CompleteBuildMesh(false);
    }

    public void CompleteBuildMesh(bool isBuild)
    {
        if (FindRenderer()) DropMesh();
        else TavikDebug.LogArtSettingsError("missing mesh filter on " + Name, this);
        if (currentMeshCreator == null) currentMeshCreator = Get<MeshCreator>();
        if (currentMeshCreator != null && currentMeshCreator.BuildMesh(meshBuilderGenericParameters, isBuild) is { } drawn)
        {
            mySerializedMesh = drawn;
            foreach (var modifier in InOrder<IMeshModifer>(static each => each.priority)) modifier.ApplyModification(ref mySerializedMesh);
            if (myMeshRenderer == null) return;
            if (BuildFinalMesh() is { } mesh)
                foreach (var last in InOrder<IMeshPostProcess>(static each => each.priority)) last.ApplyModification(ref mesh);
            else
            {
                CleanUp();
                myMeshRenderer.Enabled = false;
            }
        }
        if (myMeshRenderer != null && meshBuilderGenericParameters.material != null) myMeshRenderer.SharedMaterial = meshBuilderGenericParameters.material;
    }

    // Switched off ones too.
    IEnumerable<T> InOrder<T>(Func<T, int> priority) where T : class => Object.GetAll<T>().OrderBy(priority);

    // None when there is no material to show it with.
    Mesh BuildFinalMesh()
    {
        made = mySerializedMesh.ToMesh(Name);
        if (myMeshRenderer != null) myMeshRenderer.SharedMesh = made;
        return meshBuilderGenericParameters.material != null ? made : null;
    }

    public void CleanUp()
    {
        if (FindRenderer()) DropMesh();
    }

    void DropMesh()
    {
        TavikGameObject.Destroy(made);
        made = null;
        myMeshRenderer.SharedMesh = null;
    }

    /// The mesh stays when the builder goes.
    public void DestroyForBuild()
    {
        isDestroyForBuild = true;
        TavikGameObject.Destroy(this);
    }

    public void CheckComponentReference() => myMeshRenderer = Object.GetOrAdd<MeshRenderer>();

    bool FindRenderer()
    {
        if (myMeshRenderer == null) myMeshRenderer = Get<MeshRenderer>();
        return myMeshRenderer != null;
    }
}
