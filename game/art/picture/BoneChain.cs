namespace Tavik.Visual;

/// A limb that is smeared while it moves fast: from one bone to another.
public class BoneChain
{
    public const int PointsPerBone = 4;             // before the bone line, on it, behind it, and the tip beyond the bone

    public string ChainName = "";
    public float witdh = 1;                         // units to each side of the line
    public float blendOffset = 1;                   // units by which it fades beyond each bone
    public string[] boneNames = ["", ""];

    [Runtime] public LiveBone[] spineBone = [];     // of a live skeleton, where characters aren't baked
    [Runtime] public Vector2[] lastSpineBonePos = [];
    [Runtime] public Vector2[,] bonePositions;      // in the world, a row for each bone
    [Runtime] public SceneObject meshGO;
    [Runtime] public Mesh mesh;
    [Runtime] public MeshRenderer meshRenderer;

    public bool IsWhole => boneNames.Length > 1;
}
