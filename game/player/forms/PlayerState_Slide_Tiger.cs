/// The tiger runs on at full speed, whatever the slope does.
public class PlayerState_Slide_Tiger : PlayerState_Slide_Form
{
    protected override bool IsPaused => PauseManager.IsPaused;

    Transform Ground => controller.GroundCheckComp.GetBestCol(false) is { } ground && ground.col != null ? ground.col.Transform : null;

    protected override float SlopeAngle => Ground.Is(out var ground) ? Steepened(Angles.ShortestTurn(0, ground.Angle)) : 0;
    protected override Vector2 AlongSlope => Ground.Is(out var ground) ? ground.Right.Flat() : Vector2.UnitX;

    protected override void Move(float steered)
    {
        var step = controller.GroundMovementParameters(steered != 0 ? Sign(steered) : controller.GetSpriteDirection());
        MovementUtility.AddForceX(ref step, controller.debugDraws, LayerGround, controller.IsGrounded);
        controller.DesiredSpeedX = 1;
    }
}
