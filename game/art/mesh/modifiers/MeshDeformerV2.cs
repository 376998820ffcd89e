namespace Tavik.Visual;

/// Bends a mesh by curves over its height and its width. A curve that is missing bends nothing.
public class MeshDeformerV2 : Behaviour, IMeshModifer
{
    public Curve x;                             // moves points to the right, depending on their height
    public float intensityX = 1;
    public Curve y;                             // moves points up, depending on their place from left to right
    public float intensityY = 1;
    public Curve zy, zx;                        // move points nearer: `zy` by their place from left to right, `zx` by their height; without `zx`, `zy` does nothing
    public float intensityZ = 1;
    public Curve verticalStreching;             // moves points up, depending on their height
    public float verticalStrechingintensity = 1;

    public int priority => 20;

    public bool HasModifications() => false;

    public void ApplyModification(ref MeshBuilderV3.MyMesh mesh)
    {
        var share = Vector3.One / (mesh.Bounds.Size + new Vector3(0.1f));
        mesh.vertices = Array.ConvertAll(mesh.vertices, vertex => vertex + BendOffset(vertex * share + new Vector3(0.5f)));
    }

    // `at` runs from 0 to 1 across the mesh, if the mesh is centred on its object's origin.
    Vector3 BendOffset(Vector3 at)
    {
        float depth = zx is null ? 0 : zx.At(at.Y) + ValueOf(zy, at.X);
        return new(ValueOf(x, at.Y) * intensityX, ValueOf(y, at.X) * intensityY + ValueOf(verticalStreching, at.Y) * verticalStrechingintensity, -depth * intensityZ);
    }

    static float ValueOf(Curve curve, float at) => curve is null ? 0 : curve.At(at);
}
