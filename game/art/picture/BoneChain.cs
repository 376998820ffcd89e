namespace Tavik.Visual;

/// A limb, from one bone to another, that is smeared while it moves fast.
public class BoneChain
{
    public const int PointsPerBone = 4;             // on one side of the bone, on it, on its other side, and beyond it

    public string ChainName = "";
    public float witdh = 1;                         // units to each side of the line
    public float blendOffset = 1;                   // units beyond each bone over which the smear fades
    public string[] boneNames = ["", ""];

    [NotStored] public LiveBone[] spineBone = [];   // bones of a live skeleton; null for characters with baked frames
    [NotStored] public Vector2[] lastSpineBonePos = [];
    [NotStored] public Vector2[,] bonePositions;    // in the world, a row for each bone
    [NotStored] public SceneObject meshGO;
    [NotStored] public Mesh mesh;
    [NotStored] public MeshRenderer meshRenderer;

    public bool IsWhole => boneNames.Length > 1;
}
