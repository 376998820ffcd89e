/// The big pig rolls down by itself, and each boost spins it.
public class PlayerState_Slide_BigPig : PlayerState_Slide_Form
{
    const float SlopeRayLength = 20, SpeedSmoothing = 15;       // units: assumed distance to the ground while the pig feels none; how quickly `DesiredSpeedX` follows the stick

    public float alignToGroundMultiplier = 10;

    float? ownAlignSpeed;

    public override void Enter()
    {
        ownAlignSpeed ??= controller.alignToGroundSpeed;
        controller.alignToGroundSpeed = ownAlignSpeed.Value * alignToGroundMultiplier;
        base.Enter();
    }

    protected override void RestorePhysics()
    {
        base.RestorePhysics();
        if (ownAlignSpeed is { } speed) controller.alignToGroundSpeed = speed;
        ownAlignSpeed = null;
    }

    protected override bool IsPaused => PauseManager.IsTimePaused;
    protected override float SlopeAngle => Steepened(controller.LastAverageAngle);
    protected override Vector2 AlongSlope => controller.Transform.Right.Flat();

    protected override void Move(float steered)
    {
        var step = controller.GroundMovementParameters(controller.GetPlayerDirection(steered)) with { horizontal = steered, raycastDist = SlopeRayLength };
        MovementUtility.AddForceXRoll(ref step, controller.debugDraws, LayerGround, controller.IsGrounded);
        controller.DesiredSpeedX = Blend(controller.DesiredSpeedX, MathF.Abs(steered), Clock.Step * SpeedSmoothing);
    }

    protected override void OnBoosted(Vector2 push) => controller.RigidB2D.AddTorque(-push.Length() * Sign(push.X));
}
