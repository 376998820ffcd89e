/// An edge that heroes catch as they fall past it, or a handle that they hang on. It may hang on a body that swings.
public class CornerTrigger : Behaviour
{
    public const string ProbeTag = "CornerTriggerCheck";
    const float HeldDown = -0.99f;                              // of the stick: he wants to fall past

    public enum PlayerApplyForceToCornerTriggerType { Horizontal = 0, Vertical = 1, Both = 2, OnlyDown = 3 }

    /// A hero who is near enough, and has not been tried yet.
    public record struct PlayerCornerData(PlayerControllerCustom player, Collider col);

    /// What a hero's state is told of the corner.
    public class CornerTriggerParam
    {
        public Transform transform, cornerCompTransform;        // the point that he holds; the zone
        public bool isCliffHanger, flipPlayerToCornerDirection, canFlipDuringGrabState;
        public float overrideNoStickOnWallAfterClimb;
        public RigidBody applyPlayerForceToRigidbody;           // only when his stick may push it
        public float forceDuringGrabCornerStateRatio, maxRotationRigidbody;
        public PlayerApplyForceToCornerTriggerType applyForceType;
    }

    public Transform cornerTarget;                              // the zone's own unless set
    public float directionSign = 1;                             // where a hero looks who catches it
    public CornerTriggerDisabler cornerTriggerDisabler;
    public bool isCliffHanger;                                  // a handle: nobody climbs it
    public bool canGrabIfNotDescending = true;                  // only a handle
    public float overrideNoStickOnWallAfterClimb = -1;          // seconds
    public bool canGrabFromAnySide, flipPlayerToCornerDirection = true, canFlipDuringGrabState;
    public bool reverseSignOnStartIfNegativScale = true;

    // On a body that swings.
    public RigidBody applyPlayerForceToRigidbody;
    public float forceToApplyRatio = 10;                        // from his speed to the push as he catches it
    public bool canMoveDuringGrabCornerStateToApplyForces;
    public float forceDuringGrabCornerStateRatio = 100;         // of a full stick
    public float maxRigidbodyAnglePlayerCanApplyForces = 90;    // degrees
    public float maxRigidbodyVelocity = 100;                    // units a second
    public PlayerApplyForceToCornerTriggerType applyForceType;

    // The figure in force stands in content/things/grabs/Handholds.cs.
    [AudioEvent] public string soundEventOnPlayerGrab = "EVT_PlayerGrabCorner";
    public SceneObject soundEventTarget;                        // the zone's own unless set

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
            || hero.inputHandler.data.vertical <= HeldDown) return;
        controllerDataList.Add(new(hero, collider));
        if (!update.IsRunning) update = Run(Watch());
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

    // Who comes down has one try for each time that he gets near.
    IEnumerator<Wait> Watch()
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
                TryCatch(hero);
            }
            if (applyPlayerForceToRigidbody.Is(out var body) && body.Velocity.Length() > maxRigidbodyVelocity) body.Velocity = Unit(body.Velocity) * maxRigidbodyVelocity;
        }
    }

    void TryCatch(PlayerControllerCustom hero)
    {
        float side = Sign(cornerTarget.Position.X - hero.GetPosition().X);
        bool faces = canGrabFromAnySide || hero.GetSpriteDirection() == side && side == Sign(directionSign);
        bool isBusy = IsIn(hero, StateNames.Attack) || IsIn(hero, StateNames.FlyMode) || IsIn(hero, StateNames.Grabbed) || hero.Ejected;
        if (isBusy || !faces && !IsIn(hero, StateNames.StickOnWall)) return;
        if (!faces) hero.FlipCharacter(true);
        var push = hero.RigidB2D.Velocity * forceToApplyRatio * (IsIn(hero, StateNames.Dash) ? GlobalGameParam.singleton.cornerTriggerForceRatioPlayerDash : 1);
        if (hero.AttachToCorner(Describe()) && applyPlayerForceToRigidbody != null) applyPlayerForceToRigidbody.AddForce(push);
    }

    static bool IsIn(PlayerControllerCustom hero, string state) => hero.stateMachine != null && hero.stateMachine.IsStateActive(state);

    CornerTriggerParam Describe() => new()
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
