/// An edge that heroes catch as they fall past it, or a handle that they hang on. It may hang on a body that swings.
public class CornerTrigger : Behaviour
{
    public const string ProbeTag = "CornerTriggerCheck";
    const float DroppingStickTilt = -0.99f;                     // stick position at which the hero wants to fall past

    public enum PlayerApplyForceToCornerTriggerType { Horizontal = 0, Vertical = 1, Both = 2, OnlyDown = 3 }

    /// A hero who is near the corner and hasn't tried to catch it yet.
    public record struct PlayerCornerData(PlayerControllerCustom player, Collider col);

    /// Everything about the corner that the state of a hanging hero needs to know.
    public class CornerTriggerParam
    {
        public Transform transform, cornerCompTransform;        // the point that the hero holds; the trigger zone
        public bool isCliffHanger, flipPlayerToCornerDirection, canFlipDuringGrabState;
        public float overrideNoStickOnWallAfterClimb;
        public RigidBody applyPlayerForceToRigidbody;           // set only if the hero may push it with the stick
        public float forceDuringGrabCornerStateRatio, maxRotationRigidbody;
        public PlayerApplyForceToCornerTriggerType applyForceType;
    }

    public Transform cornerTarget;                              // if not set, the trigger zone's own position
    public float directionSign = 1;                             // direction that a hero must face to catch it
    public CornerTriggerDisabler cornerTriggerDisabler;
    public bool isCliffHanger;                                  // a handle: heroes hang on it but can't climb up
    public bool canGrabIfNotDescending = true;                  // heroes can catch it even while they rise; only for handles
    public float overrideNoStickOnWallAfterClimb = -1;          // seconds after letting go in which the hero doesn't stick to walls; if 0 or less, the hero's own value counts
    public bool canGrabFromAnySide, flipPlayerToCornerDirection = true, canFlipDuringGrabState;
    public bool reverseSignOnStartIfNegativScale = true;

    // For corners on a swinging body.
    public RigidBody applyPlayerForceToRigidbody;
    public float forceToApplyRatio = 10;                        // a hero who catches the corner pushes the body with his speed times this value
    public bool canMoveDuringGrabCornerStateToApplyForces;
    public float forceDuringGrabCornerStateRatio = 100;         // push at full stick
    public float maxRigidbodyAnglePlayerCanApplyForces = 90;    // degrees
    public float maxRigidbodyVelocity = 100;                    // units a second
    public PlayerApplyForceToCornerTriggerType applyForceType;

    // Overridden in content/things/grabs/Handholds.cs.
    [AudioEvent] public string soundEventOnPlayerGrab = "EVT_PlayerGrabCorner";
    public SceneObject soundEventTarget;                        // if not set, this object

    public List<PlayerCornerData> controllerDataList { get; set; } = new();

    Routine update;

    public override void OnStart()
    {
        if (cornerTarget == null) cornerTarget = Transform;
        if (reverseSignOnStartIfNegativScale && Transform.WorldScale.X < 0 && directionSign > 0) directionSign = -directionSign;
        Object.Layer = Layers.OnlyPlayerGround;
    }

    public override void OnDisabled() => controllerDataList.Clear();

    public override void OnTriggerEnter(Contact contact)
    {
        if (contact.Other.Tag == ProbeTag && (cornerTriggerDisabler == null || cornerTriggerDisabler.CanUseCornerTrigger())) AddPlayer(contact.Other);
    }

    public override void OnTriggerExit(Contact contact)
    {
        if (contact.Other.Tag == ProbeTag && contact.Other.GetAbove<PlayerControllerCustom>().Is(out var hero)) RemovePlayer(hero);
    }

    public void AddPlayer(Collider collider)
    {
        if (!IsOnAndActive || collider == null || !collider.GetAbove<PlayerControllerCustom>().Is(out var hero)) return;
        if (IsIn(hero, StateNames.GrabCorner) || IsIn(hero, StateNames.GodMode) || hero.NoStickOnWall > 0 || hero.PhysicColComp.ContainsCustom(collider)
            || hero.inputHandler.data.vertical <= DroppingStickTilt) return;
        controllerDataList.Add(new(hero, collider));
        if (!update.IsRunning) update = Run(CatchFallingHeroes());
        Audio.Fire(soundEventOnPlayerGrab, soundEventTarget != null ? soundEventTarget : Object, "Corner trigger sound");
    }

    public void RemovePlayer(PlayerControllerCustom hero)
    {
        controllerDataList.RemoveAll(entry => entry.player == hero);
        StopUpdateCoroutineIfNeeded();
    }

    public void CleanControllerList() => controllerDataList.RemoveAll(static entry => entry.player == null || entry.col == null || entry.player.IsNull());

    public void StopUpdateCoroutineIfNeeded()
    {
        if (controllerDataList.Count == 0) update.Stop();
    }

    // Each time heroes come near, they get one try to catch the corner, as soon as they fall.
    IEnumerator<Wait> CatchFallingHeroes()
    {
        while (controllerDataList.Count > 0)
        {
            yield return Wait.NextStep;
            CleanControllerList();
            for (int i = 0; i < controllerDataList.Count; i++)
            {
                var hero = controllerDataList[i].player;
                if (hero.RigidB2D.Velocity.Y >= 0 && !(isCliffHanger && canGrabIfNotDescending)) continue;
                controllerDataList.RemoveAt(i--);
                TryAttach(hero);
            }
            if (applyPlayerForceToRigidbody.Is(out var body) && body.Velocity.Length() > maxRigidbodyVelocity) body.Velocity = Unit(body.Velocity) * maxRigidbodyVelocity;
        }
    }

    void TryAttach(PlayerControllerCustom hero)
    {
        float side = Sign(cornerTarget.Position.X - hero.GetPosition().X);
        bool faces = canGrabFromAnySide || hero.GetSpriteDirection() == side && side == Sign(directionSign);
        bool isBusy = IsIn(hero, StateNames.Attack) || IsIn(hero, StateNames.FlyMode) || IsIn(hero, StateNames.Grabbed) || hero.Ejected;
        if (isBusy || !faces && !IsIn(hero, StateNames.StickOnWall)) return;
        if (!faces) hero.FlipCharacter(true);
        var push = hero.RigidB2D.Velocity * forceToApplyRatio * (IsIn(hero, StateNames.Dash) ? GlobalGameParam.singleton.cornerTriggerForceRatioPlayerDash : 1);
        if (hero.AttachToCorner(CreateParam()) && applyPlayerForceToRigidbody != null) applyPlayerForceToRigidbody.AddForce(push);
    }

    static bool IsIn(PlayerControllerCustom hero, string state) => hero.stateMachine != null && hero.stateMachine.IsStateActive(state);

    CornerTriggerParam CreateParam() => new()
    {
        transform = cornerTarget,
        cornerCompTransform = Transform,
        isCliffHanger = isCliffHanger,
        overrideNoStickOnWallAfterClimb = overrideNoStickOnWallAfterClimb,
        flipPlayerToCornerDirection = flipPlayerToCornerDirection,
        canFlipDuringGrabState = canFlipDuringGrabState,
        applyPlayerForceToRigidbody = canMoveDuringGrabCornerStateToApplyForces ? applyPlayerForceToRigidbody : null,
        forceDuringGrabCornerStateRatio = forceDuringGrabCornerStateRatio,
        maxRotationRigidbody = maxRigidbodyAnglePlayerCanApplyForces,
        applyForceType = applyForceType,
    };
}
