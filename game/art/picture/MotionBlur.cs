namespace Tavik.Visual;

/// Puts an invisible band over each fast limb of a character. The band's colours store how fast the limb moves, and which way.
/// `RenderFinalComposition` uses them to smear the limb.
public class MotionBlur : Behaviour
{
    const int VERXTEX_PER_BONE = BoneChain.PointsPerBone;

    static readonly int[] bandTriangles = [0, 4, 1, 1, 4, 5, 1, 5, 2, 2, 5, 6], capTriangles = [0, 1, 3, 1, 3, 2, 4, 5, 7, 5, 7, 6];

    public BoneChain[] boneChainsToBlur = [];
    public float velocityMultiplier = 1;            // factor for the limb's speed when it is stored in the colours. Colours can store at most half a unit a step
    public int meshLayer = MotionBlurCamera.SpeedLayer;

    Custom2DController controller;
    SkeletonRenderer skeleton;
    CustomAnimator bakedAnimator;

    /// How many of these components are switched on.
    internal static int Count { get; private set; }

    public override void OnStart()
    {
        (controller, skeleton, bakedAnimator) = (Object.GetAbove<Custom2DController>(), Get<SkeletonRenderer>(), Get<CustomAnimator>());
        foreach (var chain in boneChainsToBlur)
        {
            chain.bonePositions = new Vector2[chain.boneNames.Length, VERXTEX_PER_BONE];
            chain.lastSpineBonePos = new Vector2[chain.boneNames.Length];
            chain.spineBone = Array.ConvertAll(chain.boneNames, name => skeleton == null ? null : skeleton.Pose?.FindBone(name));
            UpdateChain(chain);
            for (int bone = 0; bone < chain.lastSpineBonePos.Length; bone++) chain.lastSpineBonePos[bone] = chain.bonePositions[bone, 1];
        }
    }

    public override void OnEnabled() => Count++;

    public override void OnDisabled()
    {
        Count--;
        foreach (var chain in boneChainsToBlur)
            if (chain.meshRenderer != null) chain.meshRenderer.Enabled = false;
    }

    public override void OnPhysicsStep()
    {
        UpdateBonesPositionsAtCurrentFrameExtrapolate();
        CreateMeshes();
    }

    public void UpdateBonesPositionsAtCurrentFrameExtrapolate()
    {
        foreach (var chain in boneChainsToBlur) UpdateChain(chain);
    }

    // If a bone is missing, the limb's band stays where it is.
    void UpdateChain(BoneChain chain)
    {
        if (!chain.IsWhole || !FindBone(chain, 0, out var from) || !FindBone(chain, 1, out var to)) return;
        var along = Unit(to - from);
        var aside = new Vector2(-along.Y, along.X) * chain.witdh;
        Place(chain, 0, from, aside, -along);
        Place(chain, 1, to, aside, along);
    }

    void Place(BoneChain chain, int bone, Vector2 at, Vector2 aside, Vector2 outward)
    {
        var row = chain.bonePositions;
        chain.lastSpineBonePos[bone] = row[bone, 1];
        (row[bone, 0], row[bone, 1], row[bone, 2]) = (World(at - aside), World(at), World(at + aside));
        row[bone, 3] = World(at + outward * chain.blendOffset);
    }

    Vector2 World(Vector2 point) => Transform.PointToWorld(point.WithZ(0)).Flat();

    bool FindBone(BoneChain chain, int number, out Vector2 at)
    {
        at = default;
        if (chain.spineBone[number] is { } bone) at = bone.PlaceInSkeleton;
        else if (bakedAnimator == null || !bakedAnimator.initDone || !bakedAnimator.TryGetBoneData(chain.boneNames[number], out var data)) return false;
        else at = new(data.x, data.y);
        return true;
    }

    public void CreateMeshes()
    {
        foreach (var chain in boneChainsToBlur)
        {
            if (!chain.IsWhole) continue;
            if (chain.meshGO == null) CreateObject(chain);
            chain.meshRenderer.Enabled = true;
            BuildChainMesh(chain);
        }
    }

    void CreateObject(BoneChain chain)
    {
        chain.meshGO = new SceneObject("MotionBlur Mesh_" + (controller != null ? controller.Name : "") + "_" + chain.ChainName, Transform.Parent) { Layer = meshLayer };
        chain.mesh = new Mesh { Name = chain.meshGO.Name };
        chain.meshRenderer = chain.meshGO.Add<MeshRenderer>();
        (chain.meshRenderer.Mesh, chain.meshRenderer.SharedMaterial) = (chain.mesh, GlobalEditorParam.instance.velocityMaterial);
    }

    /// Builds the mesh that blurs the stretch between two bones. Its middle line stores how fast the bones move.
    /// Its edges store no speed, so that the blur fades out there.
    public void BuildChainMesh(BoneChain chain)
    {
        const int Vertices = 2 * VERXTEX_PER_BONE;
        if (!chain.IsWhole) return;
        var mesh = chain.mesh;
        mesh.Resize(Vertices, bandTriangles.Length + capTriangles.Length);
        for (int i = 0; i < Vertices; i++)
        {
            int bone = i / VERXTEX_PER_BONE, column = i % VERXTEX_PER_BONE;
            var at = chain.bonePositions[bone, column];
            mesh.Vertices[i] = chain.meshGO.Transform.PointToLocal(at.WithZ(Transform.Position.Z)) with { Z = 0 };
            var moved = column == 1 ? (at - chain.lastSpineBonePos[bone]) * velocityMultiplier : Vector2.Zero;
            var speed = Vector2.Clamp(moved + new Vector2(0.5f), Vector2.Zero, Vector2.One);
            mesh.Colors[i] = new(speed.X, speed.Y, 0, 0);
            mesh.Uv[i] = speed;                     // also sent here: with an alpha of 0, the colours are lost on the graphics card
        }
        bandTriangles.CopyTo(mesh.Triangles);
        capTriangles.CopyTo(mesh.Triangles[bandTriangles.Length..]);
        mesh.Changed();
    }
}
