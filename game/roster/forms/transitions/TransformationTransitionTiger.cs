/// The hero keeps running while he changes into the cat or back.
public abstract class TransformationTransitionTiger : TransformationTransition
{
    public override void ApplyTransitionMovement(PlayerControllerCustom body, RigidBody rigidBody)
    {
        base.ApplyTransitionMovement(body, rigidBody);
        CatSense.TurnAtObstacles(body);
        var step = body.GroundMovementParameters(body.GetSpriteDirection());
        MovementUtility.AddForceX(ref step, body.debugDraws, LayerMask.Of(body.groundLayer, Layers.OnlyPlayerGround), body.IsGrounded);
        body.DesiredSpeedX = 1;
    }
}
