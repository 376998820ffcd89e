namespace Tavik.Visual;

/// What every built mesh has.
public class MeshBuilderGenericParameters
{
    public Material material;                   // without one, nothing is shown
    [Runtime] public Shader shader;             // of that material, for whoever asks
    public Color color = Color.White;           // a tint over all of it
}
