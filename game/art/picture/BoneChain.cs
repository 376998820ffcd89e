namespace Tavik.Visual;

/// A limb, from one bone to another, that is smeared while it moves fast.
public class BoneChain
{
    public const int PointsPerBone = 4;             // on one side of the bone, on it, on its other side, and beyond it

    public string ChainName = "";
    public float witdh = 1;                         // units to each side of the line
    public float blendOffset = 1;                   // units beyond each bone over which the smear fades
    public string[] boneNames = ["", ""];

    [Runtime] public LiveBone[] spineBone = [];     // bones of a live skeleton; null for characters with baked frames
    [Runtime] public Vector2[] lastSpineBonePos = [];
    [Runtime] public Vector2[,] bonePositions;      // in the world, a row for each bone
    [Runtime] public SceneObject meshGO;
    [Runtime] public Mesh mesh;
    [Runtime] public MeshRenderer meshRenderer;

    public bool IsWhole => boneNames.Length > 1;
}
