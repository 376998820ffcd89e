// What is known of a skeleton once its clips are baked.
public partial class CustomAnimator
{
    public class AllAnimatorData
    {
        public Mesh initialMesh;                                   // in the setup pose
        public SerializableStringIntDictionary boneNamesIndex = new();     // into every frame's bones
        public SerializableStringAnimationData data = new();       // by the clip's name
        [Runtime] public AnimData asset;                           // what it came with
        [Runtime] public int mostPoints, mostCorners;              // of any frame's mesh

        /// Bytes in memory, estimated.
        public int GetSize()
        {
            int size = 0;
            foreach (var clip in data.Values) size += clip.GetSize() + 30;
            return size;
        }
    }

    public class AnimationData
    {
        public FrameData[] allFramesData = [];                     // one for each frame duration from the start

        public int GetSize()
        {
            int size = 4;
            foreach (var frame in allFramesData) size += frame.GetSize();
            return size;
        }
    }

    /// Holds a whole mesh, or only where its points are while the triangles stay those of an earlier frame.
    public class FrameData
    {
        public short lastFrameIndexWithVerticeChange;              // the latest frame with a whole mesh; its own when it has one
        public short lastFrameIndexWithColorChange;
        public bool verticeCountChange;                            // it has a whole mesh
        public bool colorChange;
        public HalfVector2[] vertices = [];
        public Color[] vertexColor = [];
        public CustomBoneFloat[] bones = [];
        [Runtime] public Mesh triangleModifiedMesh;                // made when loaded, from these three:
        public Vector3[] serializedMeshVertices = [];
        public Vector2[] serializedMeshUvs = [];
        public int[] serializedMeshTriangles = [];

        public int GetSize()
        {
            int size = 6 + 4 * vertices.Length + 16 * vertexColor.Length + 24 * bones.Length;
            return triangleModifiedMesh == null ? size : size + triangleModifiedMesh.VertexCount * 20 + triangleModifiedMesh.IndexCount * 4;
        }
    }

    /// Where a bone is in a frame, in the skeleton's own space; degrees.
    public struct CustomBoneFloat(float x, float y, float rotation, float scaleX, float scaleY)
    {
        public float x = x, y = y, rotation = rotation, scaleX = scaleX, scaleY = scaleY;

        public static int GetSize() => 20;
    }

    /// Every skeleton that is loaded, once for all who show it.
    public static class AllAnimators
    {
        public const string fileExtension = "_animData.asset";

        public static readonly Dictionary<int, AllAnimatorData> allAnimators = new();      // by the hash of the skeleton's name
        public static readonly Dictionary<int, string> allAnimClipNames = new();           // by the clip's number
        public static readonly List<string> skeletonDataAssetLoading = new();              // started, and not unloaded since

        /// The name of a clip, without asking the clip each time.
        public static string NameOf(ClipInfo clip)
        {
            if (allAnimClipNames.TryGetValue(clip.Id, out string name)) return name;
            return allAnimClipNames[clip.Id] = clip.Name;
        }
    }
}
