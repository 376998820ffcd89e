namespace Tavik.Visual;

/// Paints a gradient over a mesh, along a line or round a point.
public class VertexColorGradient : Behaviour, IScalableModifier
{
    public enum eGradientType { Linear = 0, Radial = 1 }
    public enum eModeType { Multiply = 0, Add = 1 }

    public bool enableModifier = true;
    public eGradientType type = eGradientType.Radial;
    public eModeType mode;
    public Gradient gradient = Gradient.Between(Color.Black, Color.White);
    public bool invert;
    public float HDR = 1;                                       // factor for the gradient's colours; if `type` is `Radial` and `mode` is `Multiply`, they are divided by it instead
    public Vector3 start = new(0, -10, 0), end = new(0, 10, 0); // in the mode that adds colours, the gradient runs from end to start
    public float ellipsoideWidth = 3;                           // length of a radial gradient, divided by its width

    public int priority => 19;

    public bool HasModifications() => false;

    public void ScaleModifier(Vector3 scale) => (start, end) = (Scaled(start, scale), Scaled(end, scale));

    internal static Vector3 Scaled(Vector3 point, Vector3 scale) => new(point.X / scale.X, point.Y / scale.Y, 0);

    public void ApplyModification(ref MeshBuilderV3.MyMesh mesh)
    {
        var span = new GradientSpan(Transform, start, end, type == eGradientType.Radial, ellipsoideWidth);
        if (!enableModifier || span.Length == 0) return;
        bool backward = invert != (mode == eModeType.Add);
        var painted = new Color[mesh.colors.Length];
        for (int i = 0; i < painted.Length; i++)
        {
            float at = span.ShareAt(mesh.vertices[i]);
            var (color, tone) = (mesh.colors[i], gradient.At(backward ? 1 - at : at));
            color = mode == eModeType.Add ? color + tone * HDR : color * tone * (type == eGradientType.Linear ? HDR : 1 / HDR);
            painted[i] = color.WithAlpha(Math.Clamp(color.A, 0, 1));
        }
        mesh.colors = painted;
    }
}
