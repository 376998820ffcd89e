/// Draws a character from frames that were baked when the game was built. The animator beside it runs the states;
/// this component shows the matching frame of the playing clip, and knows where the important bones are.
public partial class CustomAnimator : Behaviour, IPreloads
{
    public const float FRAME_DURATION = 0.022222223f, HALF_FRAME_DURATION = 0.033333335f;      // seconds that a frame is shown: at 45 frames a second, and at 30
    const float INIT_TIME = 1.5f;                                  // seconds after the start in which frames are shown off screen too, so that the character's first pose is right

    // Settings for the game's build, which turns the character's clips into frames.
    public string[] bonesToSave = ["root", "TavikBox", "FXbone", "PhysicCollider", "GrabAttacher", "Bone_Projectile"];
    public string[] animToSaveVertexColor = [];                    // clips with colours of their own
    public string[] forceMeshSaveStates = [];
    public string initSkinName = "", animatorPath = "";
    public List<string> forceMeshSaveClip = new();                 // clips with a whole mesh in every frame
    public bool allMeshesAreSaved;
    public bool halfFPSAnims;                                      // 30 frames a second instead of 45
    [NotStored] public SkeletonRenderer skeletonAnimator;

    // Settings for showing the character.
    public bool forceUpdateEvenNotVisible;
    public bool updateInUnscaledTime;                              // also while the game is paused
    public string skeletonDataAssetName = "";
    public Material defaultMat;
    public bool removeColorIdAtStart;

    [NotStored] public AllAnimatorData allAnimsData = new();
    [NotStored] public Animator animator;
    [NotStored] public CustomBehavior controller;
    int skelDataCode;
    float timeSinceInit;
    static readonly Wait waitForS = Wait.Seconds(0.1f);

    public bool visible { get; private set; }
    public bool initDone { get; private set; }
    public MeshRenderer MeshRenderer => meshRenderer != null ? meshRenderer : meshRenderer = Get<MeshRenderer>();
    MeshRenderer meshRenderer;

    public float CurrentFrameDuration =>
        halfFPSAnims || GlobalParam.GlobalGameParam is { } param && param.allAnimHalfFPS ? HALF_FRAME_DURATION : FRAME_DURATION;

    public override void OnStart()
    {
        skelDataCode = Animator.Hash(skeletonDataAssetName);
        if (!initDone) Sync_FillAnimData();                        // a character that was prepared earlier may already wear a skin, which must stay
    }

    public override void OnEnabled()
    {
        skelDataCode = Animator.Hash(skeletonDataAssetName);
        if (initDone)
        {
            if (!AllAnimators.allAnimators.ContainsKey(skelDataCode))
            {
                Sync_LoadAnimDataAsset();
                return;
            }
            EndOfInit(false);
        }
        FindCharacter();
        timeSinceInit = 0;
    }

    public override void OnDisabled()
    {
        currentFrameData = null;
        lastAnimationDataWithTriangles = null;
        lastFrameDataWithTriangle = lastFrameDataWithColor = null;
    }

    public override void OnSeen() => visible = true;
    public override void OnUnseen() => visible = false;

    public override void OnDestroyed()
    {
        DestroyNow(editableMesh);
        DestroyOwnMaterial();
    }

    void InitCustomAnimator()
    {
        meshRenderer = Get<MeshRenderer>();
        animator = Get<Animator>();
        FindCharacter();
    }

    void FindCharacter()
    {
        if (controller == null) controller = GetAbove<CustomBehavior>();
        if (controller != null && controller.graphics != null && controller.graphics != Object) controller = null;      // this is only an additional animator of the character
    }

    void EndOfInit(bool reAffectMat)
    {
        if (IsMissing(this) || Object.IsTemplate) return;
        if (AllAnimators.allAnimators.TryGetValue(skelDataCode, out var data))
        {
            // Only the first animator of a skeleton shows the setup pose.
            ReplaceMesh(data.initialMesh);
            data.initialMesh = null;
            ResizeMesh(data);
            if (reAffectMat)
            {
                DestroyOwnMaterial();
                MeshRenderer.SharedMaterial = defaultMat;
            }
            else if (MeshRenderer.SharedMaterial == null) MeshRenderer.SharedMaterial = defaultMat;
            TavikUtility.RunAfterOneFrame(ApplyColorID);
        }
        else TavikDebug.DebugLog("No baked data for " + skeletonDataAssetName);
        initDone = true;
    }

    void DestroyOwnMaterial()
    {
        if (MeshRenderer != null && MeshRenderer.HasOwnMaterial && MeshRenderer.Material != defaultMat) DestroyNow(MeshRenderer.Material);
    }

    void ApplyColorID()
    {
        if (IsMissing(this)) return;
        var character = GetAbove<CustomBehavior>() as Custom2DController;
        if (character != null && character.GetIsPlayerOrControlled()) character.ApplyIDColor(removeColorIdAtStart);
        else if (removeColorIdAtStart && MeshRenderer.SharedMaterial != null) MeshRenderer.Material.Set("_IdMask", (Texture)null);
    }
}
