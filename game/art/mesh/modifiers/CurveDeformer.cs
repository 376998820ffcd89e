namespace Tavik.Visual;

/// Pushes a mesh back, or nearer, by a curve along a line or around its start.
public class CurveDeformer : Behaviour, IMeshModifer, IScalableModifier
{
    public enum eDeformType { Linear = 0, Radial = 1 }

    public string label = "";                   // a note for makers
    public bool enableModifier = true;
    public float Z = 1;                         // units back for 1 of the curve
    public float ellipsoideWidth = 3;           // around the start, distances across the line count so much more
    public eDeformType type;
    public Curve curve;                         // by the distance: 0 at the start, 1 at the line's length
    public bool invert;
    public Vector3 start = new(0, -10, 0), end = new(0, 10, 0);     // local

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
            float at = span.At(vertex);
            return vertex + new Vector3(0, 0, bend.At(invert ? 1 - at : at) * Z);
        });
    }
}
