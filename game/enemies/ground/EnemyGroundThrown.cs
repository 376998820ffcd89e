using RaskoToTavikLib;
using static ChangeTransformRigidbodyRandom;

/// An enemy that a hero has thrown flies through the air and hurts the foes it hits. If it was thrown straight up, it hangs at the top for a moment.
public class EnemyGroundThrown : EnemyState
{
    const float GroundCheckDelay = 0.5f, MinRiseTime = 0.25f;   // seconds before it checks for ground; seconds before it can hang

    public float minDamageOnHitGround = 0.1f, damageDependingOnVelocity = 0.01f, YoffsetOnPhysicCollider = 2;      // stored, but not used
    public float attackValue = 1;
    public Vector2 forceValue;
    public float impulseForceRatio = 1;
    public float delayBeforeDeathOnCol = 0.5f;                  // seconds after the throw until a collision can end the flight
    public float angleBetweenUpTriggerStop = 20;                // an enemy thrown within this many degrees of straight up stops in mid-air for `stopTime`
    public float stopTime = 0.5f;                               // seconds

    Vector2 direction, lastVelocity;
    (float Gravity, bool Slopes, bool Aligns)? own;             // its usual values; it gets them back after the flight
    ChangeRigidbody2DValues localRigidBodyChanges;
    CollisionAction leaveOnCol;
    Routine push;
    bool checkAngle;
    float timeNoMove;                                           // seconds

    public event Action OnEnterThrown;

    static GlobalGameParam Tuning => GlobalGameParam.singleton;

    public override void Init()
    {
        base.Init();
        (direction, own) = (Vector2.Zero, null);
    }

    public override void GetTransitionParam(object param)
    {
        if (param is Vector2 way) direction = way;
    }

    public override void Enter()
    {
        Show("Thrown", true);
        controller.AnimatorCrossFade("Grabbed_Thrown", 0.1f);
        Fight.SetCurrentAttackValue(attackValue);
        Fight.SetCurrentForceValue(forceValue);
        Fight.AttackColliderOff();
        Fight.canBeGrabbed = false;
        ApplyThrownPhysics();
        push = controller.Run(Push());
        (checkAngle, timeNoMove) = (Unit(direction).Y > MathF.Cos(float.DegreesToRadians(angleBetweenUpTriggerStop)), 0);
        base.Enter();
        OnEnterThrown?.Invoke();
    }

    // It flies with the weight and drag of a thrown thing, not with its own.
    void ApplyThrownPhysics()
    {
        own = (controller.customGravity, controller.handleSlopes, controller.alignToGround);
        (controller.customGravity, controller.handleSlopes, controller.alignToGround, controller.IsJumping) = (0, false, false, false);
        controller.DisableGroundCheck();
        controller.ForceShadowHidden(true);
        localRigidBodyChanges = Tuning.changeRigidbody2DValuesInThrownState is { } changes ? new(changes) : new();
        localRigidBodyChanges.ApplyChanges(Body);
        Body.Velocity = Vector2.Zero;
        Switch(controller.thrownCollider, true);
        controller.EnableAllPhysCol(true);
        leaveOnCol = controller.physicCol.Object.GetOrAdd<CollisionAction>();
        leaveOnCol.Init(LeaveState, null, delayBeforeDeathOnCol, false, LayerMask.None);
    }

    IEnumerator<Wait> Push()
    {
        yield return Wait.NextStep;
        yield return Wait.For(RaskoToTavikAnimation.ApplyForce(controller, direction * (impulseForceRatio * Tuning.thrownBaseForce * Body.Mass), Tuning.thrownBaseDuration));
    }

    public override void LateUpdateState()
    {
        if (timeSinceInState > GroundCheckDelay) EnableGroundCheck();
        if (checkAngle && timeSinceInState > MinRiseTime && lastVelocity.Y <= 0) (checkAngle, timeNoMove) = (false, stopTime * Tuning.thrownStayInTheAirRatio);
        else Hang(timeNoMove > 0);
        lastVelocity = Body.Velocity;
        if (timeSinceInState > delayBeforeDeathOnCol && controller.IsGrounded) LeaveState(null);
        else base.LateUpdateState();
    }

    void Hang(bool hangs)
    {
        (Body.IsKinematic, controller.forceMultiplier) = (hangs, hangs ? 0 : 1);
        if (!hangs) return;
        timeNoMove -= Clock.Delta;
        (Body.Velocity, controller.NoGravityNextFrame) = (Vector2.Zero, true);
    }

    void EnableGroundCheck()
    {
        if (controller.GroundCheckCollider == null || controller.GroundCheckCollider.Enabled) return;
        controller.EnableGroundCheck();
        controller.CheckGroundCheckOnce();
    }

    public void LeaveState(object param)
    {
        if (isActive && !controller.IsDead) GoTo(StateNames.NormalMovement);
    }

    public override void Exit()
    {
        EnableGroundCheck();
        Hang(false);
        Show("Thrown", false);
        RestorePhysics();
        Fight.canBeGrabbed = true;
        controller.ForceShadowHidden(false);
        base.Exit();
    }

    void RestorePhysics()
    {
        if (own is not { } before) return;
        if (StateMachine.GetState(StateNames.Bouncing) is not { isActive: true }) push.Stop();              // a bomb that bounces on keeps its push
        (controller.customGravity, controller.handleSlopes, controller.alignToGround) = before;
        localRigidBodyChanges.RevertLastChanges(Body);
        Switch(controller.thrownCollider, false);
        (own, leaveOnCol.done) = (null, true);
    }
}
