namespace Tavik.Visual;

/// On a template that a ground scatters along its edges: where, how often and how it stands there. Its copies lose it.
public class PopulatedObject : Behaviour
{
    public Vector3 position;                    // x: within one repeat of the band's texture, y: from the band's inner edge (0) to its outer one (1), z: depth
    public Vector3 scale;
    public float localAngleZ;
    public SceneObject go;
    public float blendFriezeOrientation = 1;    // 0: upright, or as the kind of edge asks; 1: as the ground lies
    public bool straight;                       // leans as the ground does at the end of the piece
    public float probability = 1;
    public float angleRandomizer;               // degrees to both sides
    public MinMaxRange scaleRandomizer = new();
    public Vector3 spreadBox, spreadNormalized;
    public MinMaxRange spreadDensity = new();   // how many at one place
    public bool randomFlipX;
    public bool enableColor;
    public Gradient colorRandom;
    public MeshBuilderV3[] meshbuilders = [];   // of the template, for their colour
    public SpriteRenderer[] spriteRenderers = [];
}
