namespace Tavik.Visual;

/// Builds the mesh that its object shows: a creator on the same object draws the mesh, modifiers change it one after the other,
/// and post-processes have the last word. Meshes made by the content builder are stored with the level.
public partial class MeshBuilderV3 : Behaviour, IColor, IExcludes_UpdateOnVisibleComponents, IStoreHooks
{
    public static bool buildInProcess;          // a tool is building many meshes at once, so components skip their set-up

    public MeshCreator currentMeshCreator;
    public MeshBuilderGenericParameters meshBuilderGenericParameters = new();
    public bool dontDestroyInBuild;             // a note that the mesh changes often; no code reads it
    public MeshRenderer myMeshRenderer;
    public MyMesh mySerializedMesh;             // the mesh after all modifiers
    public bool isDestroyForBuild;              // the builder is being removed, but its mesh stays

    [NotStored] Mesh builtMesh;                 // the mesh that this builder made, and destroys in the end; null for a stored mesh, which all copies of the template share

    /// The renderer also holds the mesh, so this is the same object.
    public MeshRenderer myMeshFilter => myMeshRenderer;

    /// A new colour shows with the next build.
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
        if (TryFindRenderer()) myMeshRenderer.Enabled = true;
    }

    public override void OnDisabled()
    {
        if (!isDestroyForBuild && myMeshRenderer != null && myMeshRenderer.Object.ActiveInHierarchy) myMeshRenderer.Enabled = false;
    }

    public override void OnDestroyed()
    {
        if (!isDestroyForBuild) TavikGameObject.Destroy(builtMesh);
    }

    /// Stores the finished mesh with the level, so that there is nothing left to build when the level starts.
    public void BeforeStoring()
    {
        CompleteBuildMeshIfNeeded();
        if (TryFindRenderer() && myMeshRenderer.SharedMesh != null) mySerializedMesh = null;
    }

    public void AfterLoading() { }

    public void CompleteBuildMeshIfNeeded()
    {
        if (TryFindRenderer() && myMeshRenderer.SharedMesh != null) return;
        if (mySerializedMesh?.vertices is { Length: > 0 }) BuildFinalMesh();
        else CompleteBuildMesh(false);
    }

    public void CompleteBuildMesh(bool isBuild)
    {
        if (TryFindRenderer()) DropMesh();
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

    // Includes components that are switched off.
    IEnumerable<T> InOrder<T>(Func<T, int> priority) where T : class => Object.GetAll<T>().OrderBy(priority);

    // Returns null if there is no material to show the mesh with.
    Mesh BuildFinalMesh()
    {
        builtMesh = mySerializedMesh.ToMesh(Name);
        if (myMeshRenderer != null) myMeshRenderer.SharedMesh = builtMesh;
        return meshBuilderGenericParameters.material != null ? builtMesh : null;
    }

    public void CleanUp()
    {
        if (TryFindRenderer()) DropMesh();
    }

    void DropMesh()
    {
        TavikGameObject.Destroy(builtMesh);
        builtMesh = null;
        myMeshRenderer.SharedMesh = null;
    }

    /// Removes the builder, but keeps its mesh.
    public void DestroyForBuild()
    {
        isDestroyForBuild = true;
        TavikGameObject.Destroy(this);
    }

    public void CheckComponentReference() => myMeshRenderer = Object.GetOrAdd<MeshRenderer>();

    bool TryFindRenderer()
    {
        if (myMeshRenderer == null) myMeshRenderer = Get<MeshRenderer>();
        return myMeshRenderer != null;
    }
}
