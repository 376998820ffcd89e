/*
 * Makes one four-cornered puff as a separate mesh: CreatePlaneMesh copies the look settings into a
 * CloudPuff, which works out corners, colours and texture coordinates. Initialize has to run
 * first, because it derives framesXinv and framesYinv; while those are 0, the puff's corners all
 * read the same point of a texture row.
 */
namespace Tavik.Visual;

/// The older kind of cloud, before `Cloud3D_V2`. It can make the mesh of a single puff, but never builds a whole cloud.
public class Cloud3D : Behaviour
{
    public record struct Vertex(Vector3 pos, Vector3 norm, Color col);

    public Mesh meshCloud;
    public float zLimit, minimal = 10, randomFactor = 5, rimScale = 0.2f;
    public int densityDivision = 2;
    public Material mat3DCloud;
    public Color mainColor = Color.White, randomColorA = Color.Clear, randomColorB = Color.Clear;
    public float randomColorIntensity;
    public int framesX = 1, framesY = 1;
    public float framesXinv, framesYinv;
    public MeshRenderer myMesheFilter, myMeshRenderer;
    public float offsetTextureX, offsetTextureY;
    public int countFrameX;

    public override void OnWake() => Tag = Cloud3D_V2.DynamicArtTag;

    /// <summary>
    /// Keeps renderers that are already set. Four rows give a framesYinv of 0.25, the height of one
    /// picture.
    /// </summary>
    public void Initialize()
    {
        if (myMesheFilter == null) myMesheFilter = Get<MeshRenderer>();
        if (myMeshRenderer == null) myMeshRenderer = myMesheFilter;
        (framesXinv, framesYinv) = (1f / framesX, 1f / framesY);
    }

    /// <summary>
    /// Ignores the vertex's normal, so the caller must express the slope through orientation and
    /// rim.
    /// </summary>
    public Mesh CreatePlaneMesh(Vertex vertex, Quaternion orientation, float scale, float rim)
    {
        var look = new CloudPuff { rimScale = rimScale, randomColorA = randomColorA, randomColorB = randomColorB, randomColorIntensity = randomColorIntensity, mainColor = mainColor, framesXinv = framesXinv, framesYinv = framesYinv, framesY = framesY };
        return look.BuildMesh(vertex.pos, vertex.col, orientation, scale, rim, Dice.Shared).ToMesh("Puff");
    }

    public void MakeMesh() { }
}
