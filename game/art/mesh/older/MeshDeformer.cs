namespace Tavik.Visual;

/// Bends the mesh of the object that it is on. The curves below say how far each point moves.
/// Each call of `ApplyDerfomation` bends the mesh further, so build the mesh again before each call.
public class MeshDeformer : Behaviour
{
    public Curve x = Curve.Constant(0);         // moves points to the right, depending on their height
    public float intensityX = 1;
    public Curve intensityXcurve = Curve.Constant(1);
    public Curve y = Curve.Constant(0);         // moves points up, depending on their place from left to right
    public Curve intensityYcurve = Curve.Constant(1);
    public float intensityY = 1;
    public Curve zy = Curve.Constant(0), zx = Curve.Constant(0);    // move points nearer: `zy` depending on their place from left to right, `zx` depending on their height
    public Curve intensityZcurve = Curve.Constant(1);               // strength of `zy` and `zx`, depending on the points' height
    public float intensityZ = 1;
    public MeshRenderer myMeshFilter;
    public ProceduralGridMesh myProceduralGridMesh;
    public Cloud3D cloud3D;

    [NotStored] Mesh builtMesh;

    public void ApplyDerfomation()
    {
        (myMeshFilter, myProceduralGridMesh, cloud3D) = (Get<MeshRenderer>(), Get<ProceduralGridMesh>(), Get<Cloud3D>());
        if (myMeshFilter == null || myMeshFilter.SharedMesh == null)
        {
            TavikDebug.LogArtSettingsError($"> {Name} Need mesh in meshFilter Component.", this);
            return;
        }
        var bent = DeformMesh();
        TavikGameObject.Destroy(builtMesh);
        myMeshFilter.SharedMesh = builtMesh = bent;
    }

    /// Returns a bent copy. The mesh itself stays as it is.
    public Mesh DeformMesh()
    {
        var mesh = new Mesh(myMeshFilter.SharedMesh);
        Vector3 center = mesh.Bounds.Center, share = Vector3.One / (mesh.Bounds.Size + new Vector3(0.1f));
        foreach (ref var vertex in mesh.Vertices) vertex += BendOffset((vertex - center) * share + new Vector3(0.5f));
        mesh.ComputeNormals();
        mesh.Changed();
        return mesh;
    }

    // Takes a place in the mesh, 0 to 1.
    Vector3 BendOffset(Vector3 at) => new(
        x.At(at.Y) * intensityX * intensityXcurve.At(at.Y),
        y.At(at.X) * intensityY * intensityYcurve.At(at.X),
        -(zx.At(at.Y) + zy.At(at.X)) * intensityZ * intensityZcurve.At(at.Y));

    public override void OnDestroyed() => TavikGameObject.Destroy(builtMesh);
}
