/// A hero, or one of the forms that a hero takes: the body that the states steer, and what only heroes have.
public partial class PlayerControllerCustom : Custom2DController, ICustomAnimatorReferences
{
    public delegate void ActivateSpecificGPE(CharacterSpecificTrigger trigger);

    // How it moves, beyond what all characters know.
    public float fallingInertiaRatio = 0.5f;                    // of the speed that the air takes, given back when the stick rests
    public float maxInertiaXRunSpeedRatio = 0.35f;              // of the run speed, the most that is given back
    public bool activateInertia;                                // it gathers speed slowly
    public float xAcceleration = 1;                             // a second
    public bool canChargeJump;                                  // held on the ground, the button makes the next jump higher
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
    public int IdleAnimCount = 2;                               // that it shows while it waits
    public Vector3 teamIconOffset = new(0, 10, 0), lifeBarIconOffset = new(0, 8, 0);
    public Sprite[] UIspritePowerUp = [];
    public SceneObject[] renderersToChangeByPowerValue = [];    // shine while the power is full

    // Its parts, set on the template.
    public TransformationManager transformationManager;
    public SceneObject[] ikGameObjects = [];
    public SceneObject ghostGameObject, capeGameObject, cornerTriggerCheck;

    /// Something in the level that only this hero can use was set off.
    public event ActivateSpecificGPE ActivateSpecGPEEvent;

    public void OnActivateSpecGPEEvent(CharacterSpecificTrigger trigger) => ActivateSpecGPEEvent?.Invoke(trigger);

    public TransformationManager TransformationManager { get => transformationManager; set => transformationManager = value; }

    // What states, levels and clips tell it.
    public int NextNeedRefreshWall { get; set; }                // physics steps until it feels for walls again, after a turn
    public int AvailableAirDash { get; set; }
    public int CurrentPowerUpIndex { get; set; }
    public float NoStickOnWall { get; set; }                    // seconds
    public bool wallJumpDoneSinceLastGrounded { get; set; }
    public bool EveryStartEndAnim { get; set; }                 // starting and stopping are shown each time
    public AirMoveTriggerParam AirMove { get; set; }            // a zone in which it swims through the air
    public OnSpawnPlayer onSpawnPlayer { get; set; }
    public float CanControlEnemyCooldown { get; set; }          // seconds
    public bool CanControlEnemy => CanControlEnemyCooldown <= 0;

    List<AI2DController> lastNearlyDeadEnemy;

    /// Beaten enemies in reach that it could take over.
    public List<AI2DController> LastNearlyDeadEnemy => lastNearlyDeadEnemy ??= new();

    // Flying on a cloud.
    bool canEnterFlyMode;
    public float MaxFlyModeTime { get; set; }                   // seconds; 0: for ever
    public float FlyModeRemainingTime { get; set; }
    public bool FliesOn { get; set; }                           // once the move is over that has taken it off its cloud

    public bool CanEnterFlyMode
    {
        get => canEnterFlyMode && !isTransformation && SpecialRules.IsRuleActive(SpecialRules.RuleType.AlwaysFlyMode);
        set => canEnterFlyMode = value;
    }

    /// For so many seconds, where the level's rules allow it.
    public void LetFly(bool may, float seconds)
    {
        CanEnterFlyMode = may;
        MaxFlyModeTime = FlyModeRemainingTime = CanEnterFlyMode ? seconds : 0;
    }

    /// The animations of the avatars that it calls up, and of its forms, are loaded with its own.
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

    /// Whether the computer plays it.
    public override bool GetIsPlayerIA() => playerAI != null && playerAI.active;
}
