/*
 * Multiplies each vertex's opacity by its share of the way from start to end, then applies
 * contrast. GradientSpan supplies that share, and the colours go into a new array that replaces
 * the mesh's own.
 */
namespace Tavik.Visual;

/// Lets a mesh fade along a line or round a point.
public class MeshAlphaModifier : Behaviour, IScalableModifier
{
    public enum eDeformType { Linear = 0, Radial = 1 }

    public string label = "";                       // a note of its designer
    public float ellipsoideWidth = 3;
    public float contrast = 1;
    public bool enableModifier = true;
    public eDeformType type;
    public bool invert;
    public Vector3 start = new(0, -10, 0), end = new(0, 10, 0);

    public int priority => 20;

    public bool HasModifications() => false;

    /// <summary>
    /// Divides by the scale: at scale 2, a start of -10 becomes -5.
    /// </summary>
    public void ScaleModifier(Vector3 scale) => (start, end) = (VertexColorGradient.Scaled(start, scale), VertexColorGradient.Scaled(end, scale));

    public void ApplyModification(ref MeshBuilderV3.MyMesh mesh)
    {
        var span = new GradientSpan(Transform, start, end, type == eDeformType.Radial, ellipsoideWidth);
        // A span without length would make ShareAt divide by zero.
        if (!enableModifier || span.Length == 0) return;
        var painted = new Color[mesh.colors.Length];
        for (int i = 0; i < painted.Length; i++)
        {
            float at = span.ShareAt(mesh.vertices[i]);
            float alpha = Math.Clamp((invert ? 1 - at : at) * mesh.colors[i].A, 0, 1);
            // Contrast 1 changes nothing. At contrast 2, an alpha of 0.5 becomes 0.25, and 0.875
            // or more becomes 1.
            painted[i] = mesh.colors[i].WithAlpha(Math.Clamp(0.5f / contrast + (alpha - 0.5f) * contrast, 0, 1));
        }
        mesh.colors = painted;
    }
}
