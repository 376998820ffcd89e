/// A hero, or one of the forms that a hero takes: the body that the states steer, and everything that only heroes have.
public partial class PlayerControllerCustom : Custom2DController, ICustomAnimatorReferences
{
    public delegate void ActivateSpecificGPE(CharacterSpecificTrigger trigger);

    // Movement that only heroes have.
    public float fallingInertiaRatio = 0.5f;                    // drag slows the hero in the air; while the stick rests, he gets back this share of the lost speed
    public float maxInertiaXRunSpeedRatio = 0.35f;              // the most that he gets back, as a share of the run speed
    public bool activateInertia;                                // whether the hero speeds up gradually
    public float xAcceleration = 1;                             // share of the missing speed gained in a second
    public bool canChargeJump;                                  // holding the button on the ground makes the next jump higher
    public float maxDurationToMaxChargeJump = 3, maxRatioChargeJump = 1.5f;
    public MovementRatioPerObstacleType[] obstacleMovementRatio = [];

    // Dashes and dodges.
    public bool canAirDash = true;
    public int maxAirDashPerJump;                               // 0: any number
    public float dashCooldown = 0.65f, dodgeCooldown = 0.65f;   // seconds

    // Powers.
    public bool normalPowerUps = true, goOutOfTransformWhenNoRessource = true;
    public float rechargeFlyModePerSecond;
    public float grabXMaxDistance = 7.5f, grabYMaxDistance = 5, maxEnemiesDistanceAttacksEffects = 10;

    // Looks.
    public int IdleAnimCount = 2;                               // number of animations for a waiting hero
    public Vector3 teamIconOffset = new(0, 10, 0), lifeBarIconOffset = new(0, 8, 0);
    public Sprite[] UIspritePowerUp = [];
    public SceneObject[] renderersToChangeByPowerValue = [];    // shine while the power is full

    // Parts of the hero, set on the template.
    public TransformationManager transformationManager;
    public SceneObject[] ikGameObjects = [];
    public SceneObject ghostGameObject, capeGameObject, cornerTriggerCheck;

    /// Raised when a trigger that only this hero can use is set off.
    public event ActivateSpecificGPE ActivateSpecGPEEvent;

    public void OnActivateSpecGPEEvent(CharacterSpecificTrigger trigger) => ActivateSpecGPEEvent?.Invoke(trigger);

    public TransformationManager TransformationManager { get => transformationManager; set => transformationManager = value; }

    // Set by states, levels and clips.
    public int NextNeedRefreshWall { get; set; }                // physics steps after a turn until walls are checked again
    public int AvailableAirDash { get; set; }
    public int CurrentPowerUpIndex { get; set; }
    public float NoStickOnWall { get; set; }                    // seconds
    public bool wallJumpDoneSinceLastGrounded { get; set; }
    public bool EveryStartEndAnim { get; set; }                 // whether the start of each clip first puts the bones back into the setup pose
    public AirMoveTriggerParam AirMove { get; set; }            // zone in which the hero swims through the air
    public OnSpawnPlayer onSpawnPlayer { get; set; }
    public float CanControlEnemyCooldown { get; set; }          // seconds
    public bool CanControlEnemy => CanControlEnemyCooldown <= 0;

    List<AI2DController> lastNearlyDeadEnemy;

    /// Beaten enemies that the hero can take over once he is near enough.
    public List<AI2DController> LastNearlyDeadEnemy => lastNearlyDeadEnemy ??= new();

    // Flying on a cloud.
    bool canEnterFlyMode;
    public float MaxFlyModeTime { get; set; }                   // seconds; 0: for ever
    public float FlyModeRemainingTime { get; set; }
    public bool ResumesFlying { get; set; }                     // whether the hero gets back on his cloud once the current move is over

    public bool CanEnterFlyMode
    {
        get => canEnterFlyMode && !isTransformation && SpecialRules.IsRuleActive(SpecialRules.RuleType.AlwaysFlyMode);
        set => canEnterFlyMode = value;
    }

    /// Lets the hero fly for `seconds`, or for ever if that is 0, where the level's rules allow it.
    public void AllowFlying(bool may, float seconds)
    {
        CanEnterFlyMode = may;
        MaxFlyModeTime = FlyModeRemainingTime = CanEnterFlyMode ? seconds : 0;
    }

    /// The animations of the hero's avatars and forms are loaded together with his own.
    public List<CustomAnimator> AdditionnalCustomAnimatorRefs
    {
        get
        {
            var refs = new List<CustomAnimator>();
            var power = Get<PlayerStateMachine>().Is(out var machine) ? machine.powerUp : null;
            if (power is { powerUp_Type: PlayerState_PowerUp.PowerUp_Type.SpawnAvatars }) Add(power.toSpawn);
            if (Get<OnSpawnPlayer>().Is(out var setUp))
                foreach (var form in setUp.allTransformationGameObjects) Add(form);
            return refs;

            void Add(SceneObject template)
            {
                if (template != null && template.GetBelow<CustomAnimator>(true).Is(out var frames)) refs.Add(frames);
            }
        }
    }

    /// Whether the computer plays this hero.
    public override bool GetIsPlayerIA() => playerAI != null && playerAI.active;
}
