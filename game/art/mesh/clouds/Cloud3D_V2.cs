namespace Tavik.Visual;

/// Turns its object's mesh into a cloud: one in every few vertices gets a small picture, turned like the surface there.
public class Cloud3D_V2 : Behaviour, IMeshModifer
{
    public const string DynamicArtTag = "DynamicArt";

    const float MinFacing = -0.1f;                  // places whose normal has a smaller z get no puff: they face the viewer

    public record struct Vertex(Vector3 pos, Vector3 norm, Color col);

    public float zLimit;
    public float minimal = 10, randomFactor = 5;    // units from a puff's middle to its edge: for the smallest puff, and how much more for the largest one
    public float rimScale = 0.2f;                   // least height of a puff, as a share of its size
    public int densityDivision = 2;                 // the cloud has one puff for this many vertices of the mesh: the higher, the fewer puffs
    public Color mainColor = Color.White, randomColorA = Color.Clear, randomColorB = Color.Clear;
    public float randomColorIntensity;
    public int framesX = 1, framesY = 1;            // columns and rows of pictures on the texture; puffs only use the first column
    public float framesXinv, framesYinv;
    public float offsetTextureX, offsetTextureY;
    public int countFrameX;

    [NotStored] bool isInitialized;
    [NotStored] Dice ran;

    public int priority => 10;

    public bool HasModifications() => false;

    public override void OnWake() => Tag = DynamicArtTag;

    public override void OnStart()
    {
        if (Layer != Layers.ForegroundArt) Object.Layer = Layers.Clouds;
        Transform.LocalScale = Transform.LocalScale with { Z = 0 };
    }

    public void Initialize() => (isInitialized, framesXinv, framesYinv) = (true, 1f / framesX, 1f / framesY);

    public void ApplyModification(ref MeshBuilderV3.MyMesh mesh)
    {
        if (!isInitialized) Initialize();
        ran = new(0);                               // the same cloud each time
        if (mesh.colors?.Length != mesh.vertices.Length)
        {
            TavikDebug.LogArtSettingsError("Mesh must have Vertex Color", this);
            return;
        }
        if (mesh.normals?.Length != mesh.vertices.Length)
        {
            TavikDebug.LogArtSettingsError("Mesh must have normals", this);
            return;
        }
        densityDivision = Math.Max(1, densityDivision);
        BuildPuffs(ref mesh, FindVisible(mesh));
    }

    List<Vertex> FindVisible(MeshBuilderV3.MyMesh mesh)
    {
        var seen = new List<Vertex>();
        for (int i = 0; i < mesh.vertices.Length; i += densityDivision)
            if (mesh.normals[i].Z >= MinFacing && mesh.vertices[i].Z >= zLimit) seen.Add(new(mesh.vertices[i], mesh.normals[i], mesh.colors[i]));
        seen.Sort(static (a, b) => a.pos.Z.CompareTo(b.pos.Z));
        return seen;
    }

    // The arrays have one spare vertex at the end.
    void BuildPuffs(ref MeshBuilderV3.MyMesh mesh, List<Vertex> seen)
    {
        int corners = 4 * seen.Count;
        (mesh.vertices, mesh.uv, mesh.colors) = (new Vector3[corners + 1], new Vector2[corners + 1], new Color[corners + 1]);
        mesh.triangles = new int[6 * seen.Count];
        for (int i = 0; i < seen.Count; i++)
        {
            var vertex = seen[i];
            float scale = randomFactor * (float)ran.Double() + minimal;
            var puff = CreatePlaneMesh(vertex, PuffRotation(vertex.norm), scale, vertex.norm.Z);
            puff.vertices.CopyTo(mesh.vertices, 4 * i);
            puff.colors.CopyTo(mesh.colors, 4 * i);
            puff.uv.CopyTo(mesh.uv, 4 * i);
            for (int corner = 0; corner < 6; corner++) mesh.triangles[6 * i + corner] = puff.triangles[corner] + 4 * i;
        }
    }

    // Turns the puff's top the way the surface points. The puff still faces the viewer.
    static Quaternion PuffRotation(Vector3 normal) => Angles.PlaneRotation(normal.X == 0 && normal.Y == 0 ? 0 : Angles.OfDirection(normal.Flat()) - 90);

    public MeshBuilderV3.MyMesh CreatePlaneMesh(Vertex vertex, Quaternion orientation, float scale, float rim)
    {
        ran ??= new(0);
        var look = new CloudPuff { rimScale = rimScale, randomColorA = randomColorA, randomColorB = randomColorB, randomColorIntensity = randomColorIntensity, mainColor = mainColor, framesXinv = framesXinv, framesYinv = framesYinv, framesY = framesY };
        return look.BuildMesh(vertex.pos, vertex.col, orientation, scale, rim, ran);
    }
}
