/// The body of every hero and enemy. It runs, jumps and falls by forces that its states ask for in each physics step,
/// knows the ground and the walls around it, and comes back from the pool as good as new.
public partial class Custom2DController : CustomBehavior, PrefabPool.IPooled
{
    public delegate void AnimCustomEventHandler(string animEvent);

    /// Whose word counts when a move is taken away: the character's own set, the level's, or both.
    public enum AbilitySetPriority { Both = 0, Local_Priority = 1, Global_Priority = 2 }

    // Who it is.
    public bool isPlayer, isControllable, isControlled, isTransformation, canDie = true, canBeStunned, debugDraws = true, generateFightZones = true;
    public int playerIdInputs;                                  // of its player; -1 for none
    public int uniquePlayerPrefabID;                            // which hero it is; below 0 for no hero
    public Sprite UIspritePortrait, UIspriteDead;
    public string graphicsMovableBoneName = "";
    public float xOffsetOtherEnemiesAttackDistance;
    public AbilitySetPriority AbilitySetPriorityMode;
    public bool willNeverMove;

    // How it moves. Speeds are forces over mass x drag, in units a second; see the jumps for the way up.
    // The figures in force stand in content/heroes/Hero.cs and content/creatures/Foe.cs, and with each of them.
    public float walkSpeed = 0.5f, maxWalkSpeedX = 4, runSpeed = 0.5f, maxRunSpeedX = 4, maxSpeedY = 4;
    public float customGravity = 1, inversedGravity, maxSpeedRatio_GravityInertia = 0.1f, gravityInertiaSpeed = 2, gravityInertiaDampingSpeed = 2;
    public float forceMultiplier = 1, animationForceXValue = 500, animationForceYValue = 1000, movingGroundIntertiaDamping = 0.25f;
    public bool invertXMovement;
    public Vector2 visualCenterOffset;
    public Vector3 normalScale;                                 // its transform's own when left at zero

    // Slopes.
    public float maxSlopeAngle = 60, maxSlopeColliderOffset = 2, compensateSlopeRatio, compensateSlopeYRatio;
    public List<Transform> slopeChecks = new();
    public Curve slopeRatioPerAngle;
    public bool alignToGround, classicStickToGround = true, alwaysMaxYAngle, slopeForceIsAverageAngle, raycastForStickToGround = true;
    public float alignToGroundSpeed = 5, maxDistanceToGround = 0.3f;

    // Ice: what is left of the sliding speed after a step.
    public float slippyGroundedInertia = 0.95f, slippyGroundedHalfTurnInertia = 0.91f, slippyInAirInertia = 0.96f, slippyInAirHalfTurnInertia = 0.5f;

    // Jumps: the first is the one from the ground, the second the double jump, the rest is for level elements.
    public JumpValues[] jumpValues = [];
    public int maxPossibleJumps = 2;
    public float xDirectionChangeMalusRatioJumps = 0.1f, minHorizontalChangeSide = 0.35f;

    // Its parts, set on the template.
    public Transform groundCheck, physicCol;
    public SceneObject colliders, characterColliderGameObject, fluidEffectorGameObject, arrowIcon, lifeBar, onlyGraphicPrefab, onlyGraphicPrefabUI;
    public SceneObject[] gameObjectsToFlip = [];
    public NearCliffCheck nearCliffCheck;
    public Collider damageReceiverCollider;
    public CircleCollider physicCircleCol, SkillTrigger;
    public InputHandler inputHandler;
    public PlayerIA playerAI;
    public Tavik.Visual.CastShadowModifier[] shadows = [];
    public PixelShaderPresets pixelShaderPresetsComponent;
    public SkeletonRenderer Skeleton;                           // only a character that isn't baked has one
    public Transform skeletonUtility;                           // the objects tied to its bones
    public Transform leftFootTransform, rightFootTransform;
    public float[] playOverrideAnim = [];                       // weights of the layer that lies over all animations

    // What others set while it plays.
    public bool updateAnimationParam = true, canAvoidObstacle = true, canPowerUpInAir = true;
    public Action onTryDesactivateDamageReceiver;
    public NoParamDelegate OnDeathEvent, OnEnterStrongStun, OnExitStrongStun, OnUnspawn;
    public event AnimCustomEventHandler AnimEvent;

    public bool GenerateFightZones { get => generateFightZones; set => generateFightZones = value; }
}
