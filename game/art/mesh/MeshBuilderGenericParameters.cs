namespace Tavik.Visual;

/// Settings that every built mesh has.
public class MeshBuilderGenericParameters
{
    public Material material;                   // without one, nothing is shown
    [NotStored] public Shader shader;           // the material's shader, for other code to read
    public Color color = Color.White;           // a tint over the whole mesh
}
