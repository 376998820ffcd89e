// The data of a skeleton whose clips are baked.
public partial class CustomAnimator
{
    public class AllAnimatorData
    {
        public Mesh initialMesh;                                        // in the setup pose
        public SerializableStringIntDictionary boneNamesIndex = new();  // index of each bone in every frame's `bones`
        public SerializableStringAnimationData data = new();            // by the clip's name
        [NotStored] public AnimData asset;                              // the asset that this data was loaded with
        [NotStored] public int mostPoints, mostCorners;                 // most points, and most corners, that the mesh of any frame has

        /// Estimated bytes in memory.
        public int GetSize()
        {
            int size = 0;
            foreach (var clip in data.Values) size += clip.GetSize() + 30;
            return size;
        }
    }

    public class AnimationData
    {
        public FrameData[] allFramesData = [];                     // at even intervals, from the start of the clip

        public int GetSize()
        {
            int size = 4;
            foreach (var frame in allFramesData) size += frame.GetSize();
            return size;
        }
    }

    /// Either has a whole mesh, or only moves the points of an earlier frame's mesh.
    public class FrameData
    {
        public short lastFrameIndexWithVerticeChange;              // index of the latest frame with a whole mesh; this frame's own if it has one
        public short lastFrameIndexWithColorChange;
        public bool verticeCountChange;                            // whether this frame has a whole mesh
        public bool colorChange;
        public HalfVector2[] vertices = [];
        public Color[] vertexColor = [];
        public CustomBoneFloat[] bones = [];
        [NotStored] public Mesh triangleModifiedMesh;              // made when loaded, from these three:
        public Vector3[] serializedMeshVertices = [];
        public Vector2[] serializedMeshUvs = [];
        public int[] serializedMeshTriangles = [];

        public int GetSize()
        {
            int size = 6 + 4 * vertices.Length + 16 * vertexColor.Length + 24 * bones.Length;
            return triangleModifiedMesh == null ? size : size + triangleModifiedMesh.VertexCount * 20 + triangleModifiedMesh.IndexCount * 4;
        }
    }

    /// Where a bone is in a frame, in the skeleton's own space. `rotation` is in degrees.
    public struct CustomBoneFloat(float x, float y, float rotation, float scaleX, float scaleY)
    {
        public float x = x, y = y, rotation = rotation, scaleX = scaleX, scaleY = scaleY;

        public static int GetSize() => 20;
    }

    /// All loaded skeletons, each shared by everybody who shows it.
    public static class AllAnimators
    {
        public const string fileExtension = "_animData.asset";

        public static readonly Dictionary<int, AllAnimatorData> allAnimators = new();      // by the hash of the skeleton's name
        public static readonly Dictionary<int, string> allAnimClipNames = new();           // by the clip's number
        public static readonly List<string> skeletonDataAssetLoading = new();              // skeletons whose loading has begun, unless they were unloaded since

        /// Returns a clip's name from a table, instead of asking the clip each time.
        public static string NameOf(ClipInfo clip)
        {
            if (allAnimClipNames.TryGetValue(clip.Id, out string name)) return name;
            return allAnimClipNames[clip.Id] = clip.Name;
        }
    }
}
