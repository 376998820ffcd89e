using static ChangeTransformRigidbodyRandom;

/// A thrown bomb tumbles through the air until it lands or touches somebody.
public class ExplosiveBouncingState : EnemyState
{
    const float GroundCheckDelay = 0.15f, MinBounceTime = 1;    // seconds before it checks for ground; seconds before it can come to rest
    const float LaunchTime = 0.1f, ColliderDelay = 0.25f;       // seconds for which the throw pushes the bomb; seconds after the throw until the bomb's colliders are switched on

    public float maxTimeInState = 5;                            // seconds
    public float minXVelocityInState = 1;                       // units a second; slower than that, it is at rest
    public ChangeRigidbody2DValues newRigidBodyValues = new(), normalRigidBodyValues = new();
    public PhysicsMaterial physicMatToApply, neutralMat;
    public string goToNormalStateAnim = "BouncingToIdle", bouncingAnim = "Bouncing";
    public float spawningForceMovementMultiplier = 100;
    public float receiveFroceFromHitRatio = 30;                 // how far a blow drives it, as a multiple of the usual

    (float Gravity, float Shoved, bool Slopes, bool Aligns)? own;                   // the bomb's usual values; it gets them back when it stops bouncing
    bool initDone;

    public override void Init()
    {
        base.Init();
        own = null;
    }

    public override void Enter()
    {
        Switch(controller.colliders, true);
        own = (controller.customGravity, controller.receiveForceFromHitsRatio, controller.handleSlopes, controller.alignToGround);
        (controller.customGravity, controller.handleSlopes, controller.alignToGround) = (0, false, false);
        controller.receiveForceFromHitsRatio *= receiveFroceFromHitRatio;
        newRigidBodyValues.ApplyChanges(Body);
        SetMaterial(physicMatToApply);
        controller.AnimatorCrossFade(bouncingAnim, 0.05f);
        initDone = false;
        base.Enter();
        ((ExplosiveStateMachine)StateMachine).baseExplo.ActivateExploseOnContact();
    }

    void SetMaterial(PhysicsMaterial material)
    {
        if (material == null) return;
        foreach (var part in controller.PhysicColComp) part.Material = material;
    }

    public override void FixedUpdateState()
    {
        if (!initDone && !Same(controller.SpawningTarget, Vector3.Zero)) Launch();
        initDone = true;
        base.FixedUpdateState();
    }

    // Launches a bomb that its spawner throws into the level.
    void Launch()
    {
        if (controller.spawnWithoutColliders)
        {
            Switch(controller.colliders, false);
            TavikUtility.RunAfter(() => { if (controller != null) Switch(controller.colliders, true); }, ColliderDelay);
        }
        var way = (controller.SpawningTarget - controller.Transform.Position).Flat();
        controller.Run(RaskoToTavikLib.RaskoToTavikAnimation.ApplyForce(controller, way * (controller.SpawningSpeed * spawningForceMovementMultiplier), LaunchTime));
        controller.SpawningTarget = Vector3.Zero;
    }

    public override void UpdateState()
    {
        bool lies = timeSinceInState > MinBounceTime && MathF.Abs(Body.Velocity.X) < minXVelocityInState;
        if (timeSinceInState > maxTimeInState || lies || timeSinceInState > GroundCheckDelay && controller.IsGrounded) GoTo(StateNames.FightGoNearPlayer);
        else base.UpdateState();
    }

    public override bool CanExitState(string nextStateTag) => nextStateTag != StateNames.Stun && base.CanExitState(nextStateTag);

    public override void Exit()
    {
        ((ExplosiveStateMachine)StateMachine).baseExplo.DesactivateExploseOnContact();
        if (own is { } before) (controller.customGravity, controller.receiveForceFromHitsRatio, controller.handleSlopes, controller.alignToGround) = before;
        own = null;
        (controller.PerformUturn, controller.CanPerformUturn) = (0, true);
        controller.AnimatorPlay(goToNormalStateAnim);
        newRigidBodyValues.RevertLastChanges(Body);
        normalRigidBodyValues.ApplyChanges(Body);
        SetMaterial(neutralMat);
        base.Exit();
    }
}
