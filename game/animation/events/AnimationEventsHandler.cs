/// Does what a character's clips ask for: it moves the character, switches its attacks on and off,
/// blocks its inputs and plays the sounds of its steps. Clips call the methods by name.
public partial class AnimationEventsHandler : Behaviour
{
    public Transform graphics, collidersTransform;                // the visible character, whose scale also scales the clips' moves; its colliders
    public SceneObject rootObject;                                // the object with the character's controller; found automatically when left empty
    public Transform eventSound, dialogEventSound;                // where its sounds and its voice come from; silent when left empty
    public CustomSkeletonGhost skeletonGhost;
    public SkeletonGhostParameters[] skeletonGhostFromAnimPreset = [];
    public PixelShaderPresets pixelShaderPresetsComponent;
    public TransformationManager transformationManager;
    public List<Animator> attachedFxAnimators = new();

    // Found when the handler is switched on.
    Custom2DController controller;
    CustomBehavior customBehavior;
    FightComponent fightComp;
    PlayerControllerCustom playerController;
    AI2DController enemyController;
    BoneFollower physicsBonefollower;

    public TransformationManager TransformationManager
    {
        get
        {
            if (transformationManager == null && playerController != null) transformationManager = playerController.TransformationManager;
            return transformationManager;
        }
    }

    public override void OnEnabled()
    {
        if (graphics == null) graphics = Transform;
        if (customBehavior == null) customBehavior = GetAbove<CustomBehavior>();
        if (controller == null) controller = customBehavior as Custom2DController;
        if (controller != null) FindParts();
        lastTavikBoxPos = FindRootMotionBone() ? RootMotionBonePosition : Vector2.Zero;
        if (pixelShaderPresetsComponent == null) pixelShaderPresetsComponent = Get<PixelShaderPresets>();
    }

    void FindParts()
    {
        if (rootObject == null) rootObject = controller.Object;
        if (fightComp == null) fightComp = rootObject.Get<FightComponent>();
        if (playerController == null) playerController = rootObject.Get<PlayerControllerCustom>();
        if (enemyController == null) enemyController = rootObject.Get<AI2DController>();
        if (physicsBonefollower == null && controller.GetPhysCol().Is(out var body)) physicsBonefollower = body.Get<BoneFollower>();
    }
}
