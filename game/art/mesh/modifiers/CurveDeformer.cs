namespace Tavik.Visual;

/// Pushes the points of a mesh away from the camera or towards it. `curve` says how far, depending on where a point lies between `start` and `end`.
public class CurveDeformer : Behaviour, IMeshModifer, IScalableModifier
{
    public enum eDeformType { Linear = 0, Radial = 1 }

    public string label = "";                   // a note for level designers
    public bool enableModifier = true;
    public float Z = 1;                         // units that a point is pushed away from the camera if the curve's value is 1
    public float ellipsoideWidth = 3;           // if `type` is `Radial`: length of the oval that is bent, divided by its width
    public eDeformType type;
    public Curve curve;                         // from the start of the line (0) to its end (1)
    public bool invert;
    public Vector3 start = new(0, -10, 0), end = new(0, 10, 0);     // in the mesh's own space

    public int priority => 20;

    public bool HasModifications() => false;

    public void ScaleModifier(Vector3 scale) => (start, end) = (VertexColorGradient.Scaled(start, scale), VertexColorGradient.Scaled(end, scale));

    public void ApplyModification(ref MeshBuilderV3.MyMesh mesh)
    {
        var span = new GradientSpan(Transform, start, end, type == eDeformType.Radial, ellipsoideWidth);
        if (!enableModifier || span.Length == 0) return;
        var bend = curve is null && MeshBuilderSettingAccess.param.Is(out var shared) ? shared.DefaultVertexModifierCurve : curve;
        if (bend is null) return;
        mesh.vertices = Array.ConvertAll(mesh.vertices, vertex =>
        {
            float at = span.ShareAt(vertex);
            return vertex + new Vector3(0, 0, bend.At(invert ? 1 - at : at) * Z);
        });
    }
}
