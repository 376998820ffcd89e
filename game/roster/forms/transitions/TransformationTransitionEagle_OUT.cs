public class TransformationTransitionEagle_OUT : TransformationTransitionEagle
{
    public override void ApplyTransitionMovement(PlayerControllerCustom body, RigidBody rigidBody)
    {
        base.ApplyTransitionMovement(body, rigidBody);
        body.AddForceToRigidBody(forceToApply.Flat() * (body.Facing * GustStrength), false);
    }

    public override void StopTransition(PlayerControllerCustom from, PlayerControllerCustom to)
    {
        base.StopTransition(from, to);
        ResetJump(from);
    }
}
