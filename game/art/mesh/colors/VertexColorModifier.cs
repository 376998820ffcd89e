/*
 * Shows a recoloured copy of a mesh and leaves the source mesh as it was. A change of either
 * colour makes OnFrame call UpdateColor, which rebuilds the grid and the deformation before the
 * colours go on. The copy belongs to this object, which destroys it when a newer one replaces it
 * or the object itself goes.
 */
namespace Tavik.Visual;

/// Recolours a finished mesh: first it adds a colour, then it multiplies by another.
public class VertexColorModifier : Behaviour
{
    public Color colorAdd = Color.Black, lastColorAdd = Color.Black;
    public Color colorMul = Color.White, lastColorMul = Color.White;
    public Mesh meshOrigin;                         // the mesh to colour; if left empty, the one that this object shows
    public MeshRenderer myMeshFilter;
    public ProceduralGridMesh myProceduralGridMesh;
    public MeshDeformer myMeshDeformer;

    /// <summary>
    /// The copy now on show, and the mesh it came from when meshOrigin is empty.
    /// </summary>
    [NotStored] Mesh builtMesh, source;

    public override void OnStart() => UpdateColor();

    public override void OnFrame()
    {
        if (colorAdd == lastColorAdd && colorMul == lastColorMul) return;
        (lastColorAdd, lastColorMul) = (colorAdd, colorMul);
        UpdateColor();
    }

    public void UpdateColor()
    {
        // Both fields are looked up only in ApplyVertexColorModifier, so the first pass skips
        // these steps unless they were assigned beforehand.
        if (myProceduralGridMesh != null) myProceduralGridMesh.BuildMesh();
        if (myMeshDeformer != null) myMeshDeformer.ApplyDerfomation();
        ApplyVertexColorModifier();
    }

    public void ApplyVertexColorModifier()
    {
        (myMeshFilter, myMeshDeformer, myProceduralGridMesh) = (Get<MeshRenderer>(), Get<MeshDeformer>(), Get<ProceduralGridMesh>());
        if (myMeshFilter == null || meshOrigin == null && myMeshFilter.SharedMesh == null)
        {
            TavikDebug.LogArtSettingsError("> " + Name + " Need mesh in meshFilter Component.", this);
            return;
        }
        // Never colours its own result a second time.
        if (builtMesh == null || myMeshFilter.SharedMesh != builtMesh) source = myMeshFilter.SharedMesh;
        var before = builtMesh;
        // The renderer gets the new copy before the old one is destroyed.
        myMeshFilter.SharedMesh = builtMesh = ColorVertex();
        TavikGameObject.Destroy(before);
    }

    public Mesh ColorVertex()
    {
        var mesh = new Mesh(meshOrigin != null ? meshOrigin : source);
        var colors = new Color[mesh.VertexCount];
        // A channel of 0.5 with 0.25 added and a factor of 0.5 gives 0.375. Without one colour per
        // vertex, the sum starts from colorAdd alone.
        for (int i = 0; i < colors.Length; i++) colors[i] = (mesh.Colors.Length == colors.Length ? mesh.Colors[i] + colorAdd : colorAdd) * colorMul;
        mesh.SetColors(colors);
        mesh.ComputeNormals();
        mesh.Changed();
        return mesh;
    }

    public override void OnDestroyed() => TavikGameObject.Destroy(builtMesh);
}
