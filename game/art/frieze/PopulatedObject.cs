namespace Tavik.Visual;

/// Says where copies of this template stand along the edges of a ground, how many there are, and how they are turned and scaled. The copies lose this component.
public class PopulatedObject : Behaviour
{
    public Vector3 position;                    // x: within one repeat of the band's texture, y: from the band's inner edge (0) to its outer one (1), z: depth
    public Vector3 scale;
    public float localAngleZ;
    public SceneObject go;
    public float blendFriezeOrientation = 1;    // 0: upright, or straight out of a wall or roof; 1: tilted with the ground
    public bool straight;                       // if on, all copies on a piece of the outline tilt like the end of that piece; if off, each copy tilts like the spot where it stands
    public float probability = 1;
    public float angleRandomizer;               // degrees that a copy is turned at most, to the left or to the right
    public MinMaxRange scaleRandomizer = new();
    public Vector3 spreadBox, spreadNormalized;
    public MinMaxRange spreadDensity = new();   // number of copies at one place
    public bool randomFlipX;
    public bool enableColor;
    public Gradient colorRandom;
    public MeshBuilderV3[] meshbuilders = [];   // the template's own, to be coloured
    public SpriteRenderer[] spriteRenderers = [];
}
