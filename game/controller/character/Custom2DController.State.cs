// What states, probes and levels read and set on a character.
public partial class Custom2DController
{
    // Parts that are found when the character wakes.
    public InputPlayer PlayerInput { get; set; }                // null if the computer plays
    public GroundCheck GroundCheckComp { get; set; }
    public CircleCollider GroundCheckCollider { get; set; }
    public WallCheck WallFrontComp { get; set; }
    public WallCheck WallBackComp { get; set; }
    public OneWayColliderHandler OneWayColliderHandler { get; set; }
    public AnimationEventsHandler AnimationEventHandler { get; set; }
    public Collider[] CharacterCollider { get; set; }

    // Ground.
    public bool IsGrounded { get; set; }
    public bool WasGrounded { get; set; }
    public bool AlwaysGrounded { get; set; }
    public bool UseSecondaryGround { get; set; }
    public bool SkipNextLandingAnim { get; set; }
    public bool NearCliff { get; set; }
    public float LastAverageAngle { get; set; }                 // degrees; -1 if there is no ground
    public float LastDistanceToGround { get; set; }
    public float LastAvrgDistanceToGround { get; set; }
    public Gap LastHitToGround { get; set; }
    public float AlignToIdentityRatio { get; set; } = 1;

    // Gravity.
    public Vector2 GravityDirection { get; set; } = -Vector2.UnitY;
    public bool DisabledGravity { get; set; }
    public bool NoGravityNextFrame { get; set; }
    public bool UseGravityInertia { get; set; }
    public bool Pushed { get; set; }

    // Jumps.
    public bool Jumped { get; set; }
    public int AvailableJumps { get; set; }
    public int jumpIndex { get; set; }
    public float CanJumpCd { get; set; }                        // seconds until it can jump again
    public float chargedJumpRatio { get; set; } = 1;
    public float AllJumpRatio { get; set; } = 1;
    public float RunSpeedModifiedByJumpRatio { get; set; } = 1;
    public float JumpWallDirection { get; set; } = 1;

    // Slides.
    public bool Slide { get; set; }
    public float SlideForceSign { get; set; }

    // Facing and walls.
    public float Direction { get; set; }                        // where it wants to go: -1, 0 or 1
    public bool CanFlipCharacter { get; set; }
    public float NoCanFlipTime { get; set; }                    // seconds
    public bool CanPerformUturn { get; set; }
    public float NoUturnTime { get; set; }                      // seconds
    public float PerformUturn { get; set; }                     // when a U-turn began; 0 when none is under way
    public bool WallFront { get; set; }
    public bool WallBack { get; set; }

    // What decides how the character moves.
    public bool CanChooseToMove { get; set; }
    public float DesiredSpeedX { get; set; }                    // share of the run speed
    public bool AlwaysUpdateDesiredSpeedX { get; set; }
    public float CurrentXAnimMovementRatio { get; set; } = 1;
    public float CurrentYAnimMovementRatio { get; set; } = 1;
    public bool IsInObstacleTrigger { get; set; }

    // Its life.
    public SceneObject LastKiller { get; set; }
    public AbilitySet LocalAbilitySets { get; set; }
    public bool Invisible { get; set; }
    public bool isControllerInUse { get; set; } = true;         // false for those forms of a hero that aren't in use
    public bool Frozen { get; set; }
}
