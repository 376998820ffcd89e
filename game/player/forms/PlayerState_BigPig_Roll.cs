/// The big pig rolls, and hits everything that it rolls over.
public class PlayerState_BigPig_Roll : PlayerState
{
    const float SlopeRayLength = 20, SpeedSmoothing = 15;       // units: assumed distance to the ground while the pig feels none; how quickly `DesiredSpeedX` follows the stick
    const float WallReach = 6;                                  // units from the pig's middle within which a wall throws it back

    public bool rollMovement = true;                            // if off, it walks as heroes do
    public float minBounceSpeed = 24, bounceSpeedShare = 0.7f, bounceUpSpeed = 18; // speed needed to bounce off a wall; share of the speed that is kept; least upward speed afterwards (units a second)

    Vector2 lastSpeed;

    public override void Enter()
    {
        AllowTurning(true);
        lastSpeed = Vector2.Zero;
        controller.PerformUturn = 0;
        controller.EnableInputs = true;
        base.Enter();
    }

    public override void UpdateState()
    {
        controller.UpdateJump(1);
        if (!controller.TransformationManager.Is(out var forms) || !forms.IsInTransitionTransform_In && !forms.IsInTransitionTransform_Out) controller.Fight.AttackColliderOn(false, false);
        if (!controller.EnableInputs || !TryFormJump()) base.UpdateState();
    }

    public override void FixedUpdateState()
    {
        float horizontal = PlayerUI.IsPauseMenuShown ? 0 : Stick.X;
        if (controller.EnableInputs) controller.MeshDirectionChoose(controller.FlipIfUpsideDown(horizontal), false, true, 1, true);
        else horizontal = 0;
        if (rollMovement) Roll(horizontal);
        else controller.NormalMovement(controller.FlipIfUpsideDown(horizontal), LayerGround, false);
        if (controller.HollywoodMode) controller.HollywoodMode = false;
        controller.EnableAllPhysCol(true);
        controller.SetAllPhysColAsTrigger(false);
        base.FixedUpdateState();
    }

    // A wall that stops the pig at full speed throws it back.
    void BounceOffWall()
    {
        var body = controller.RigidB2D;
        var (before, now) = (lastSpeed, body.Velocity);
        lastSpeed = now;
        bool isStopped = MathF.Abs(before.X) > minBounceSpeed && now.X * Sign(before.X) < 0.3f * MathF.Abs(before.X);
        if (!isStopped || !Physics.RayCast(controller.GetRigidPosition() + controller.VisualCenterOffset, new(Sign(before.X), 0), WallReach, LayerGround, out _, triggers: false)) return;
        lastSpeed = body.Velocity = new(-bounceSpeedShare * before.X, float.Max(now.Y, bounceUpSpeed));
        controller.AnimatorPlay("Bounce");
    }

    void Roll(float horizontal)
    {
        BounceOffWall();
        var step = controller.GroundMovementParameters(controller.GetPlayerDirection(horizontal)) with { horizontal = horizontal, raycastDist = SlopeRayLength };
        MovementUtility.AddForceXRoll(ref step, controller.debugDraws, LayerGround, controller.IsGrounded);
        controller.DesiredSpeedX = Blend(controller.DesiredSpeedX, MathF.Abs(horizontal), Clock.Step * SpeedSmoothing);
    }

    public override void FixedUpdatePlayerIAState()
    {
        controller.playerAI.NormalAIBehavior(false);
        base.FixedUpdatePlayerIAState();
    }
}
