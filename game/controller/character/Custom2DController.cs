/// The body of every hero and enemy. It runs, jumps and falls by forces that its states ask for in each physics step,
/// knows the ground and the walls around it, and comes back from the pool as good as new.
public partial class Custom2DController : CustomBehavior, PrefabPool.IPooled
{
    public delegate void AnimCustomEventHandler(string animEvent);

    /// Which set of abilities decides whether a move is allowed: the character's own, the level's, or both.
    public enum AbilitySetPriority { Both = 0, Local_Priority = 1, Global_Priority = 2 }

    // The character's kind, its player and its portraits.
    public bool isPlayer, isControllable, isControlled, isTransformation, canDie = true, canBeStunned, debugDraws = true, generateFightZones = true;
    public int playerIdInputs;                                  // number of its player; -1 for none
    public int uniquePlayerPrefabID;                            // which hero it is; below 0 for no hero
    public Sprite UIspritePortrait, UIspriteDead;
    public string graphicsMovableBoneName = "";
    public float xOffsetOtherEnemiesAttackDistance;
    public AbilitySetPriority AbilitySetPriorityMode;
    public bool willNeverMove;

    // How it moves. `walkSpeed` and `runSpeed` are forces: divided by mass x drag, they give units a second.
    // The highest speeds are in units a second. For speeds upward, see `jumpValues`.
    // Overridden in content/heroes/Hero.cs and content/creatures/Foe.cs, and for each of them.
    public float walkSpeed = 0.5f, maxWalkSpeedX = 4, runSpeed = 0.5f, maxRunSpeedX = 4, maxSpeedY = 4;
    public float customGravity = 1, inversedGravity, maxSpeedRatio_GravityInertia = 0.1f, gravityInertiaSpeed = 2, gravityInertiaDampingSpeed = 2;
    public float forceMultiplier = 1, animationForceXValue = 500, animationForceYValue = 1000, movingGroundIntertiaDamping = 0.25f;
    public bool invertXMovement;
    public Vector2 visualCenterOffset;
    public Vector3 normalScale;                                 // its usual scale; if zero, the scale that its transform has at the start

    // Slopes.
    public float maxSlopeAngle = 60, maxSlopeColliderOffset = 2, compensateSlopeRatio, compensateSlopeYRatio;
    public List<Transform> slopeChecks = new();
    public Curve slopeRatioPerAngle;
    public bool alignToGround, classicStickToGround = true, alwaysMaxYAngle, slopeForceIsAverageAngle, raycastForStickToGround = true;
    public float alignToGroundSpeed = 5, maxDistanceToGround = 0.3f;

    // Ice: at 1, a character slides on without slowing down; at 0, it slows down as fast as on other ground.
    public float slippyGroundedInertia = 0.95f, slippyGroundedHalfTurnInertia = 0.91f, slippyInAirInertia = 0.96f, slippyInAirHalfTurnInertia = 0.5f;

    // Jumps in this order: from the ground, in mid-air, off a wall, off a handle. Bouncing platforms find theirs by name.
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
    public SkeletonRenderer Skeleton;                           // null for a character drawn from baked frames
    public Transform skeletonUtility;                           // the objects tied to its bones
    public Transform leftFootTransform, rightFootTransform;
    public float[] playOverrideAnim = [];                       // a weight for each animation that always plays over the others, at most three; the last weight is used for all of them

    // Other classes change these members while the game runs.
    public bool updateAnimationParam = true, canAvoidObstacle = true, canPowerUpInAir = true;
    public Action onTryDesactivateDamageReceiver;
    public NoParamDelegate OnDeathEvent, OnEnterStrongStun, OnExitStrongStun, OnUnspawn;
    public event AnimCustomEventHandler AnimEvent;

    public bool GenerateFightZones { get => generateFightZones; set => generateFightZones = value; }
}
