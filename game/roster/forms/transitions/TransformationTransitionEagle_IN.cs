public class TransformationTransitionEagle_IN : TransformationTransitionEagle
{
    public override void StartTransition(PlayerControllerCustom body)
    {
        base.StartTransition(body);
        body.SetIsJumping(true);
        body.SetJumped(true);
    }

    public override void ApplyTransitionMovement(PlayerControllerCustom body, RigidBody rigidBody)
    {
        base.ApplyTransitionMovement(body, rigidBody);
        var force = forceToApply.Flat() * GustStrength;
        body.AddForceToRigidBody(force with { X = force.X * body.Facing }, false);
    }

    public override void StopTransition(PlayerControllerCustom from, PlayerControllerCustom to)
    {
        base.StopTransition(from, to);
        from.SetIsGrounded(false);
    }
}
