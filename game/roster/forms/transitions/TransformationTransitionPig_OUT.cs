/// The pig stops rolling and turns upright before it becomes the hero again.
public abstract class TransformationTransitionPig_OUT : TransformationTransition
{
    const float StoppingDrag = 99, UprightRate = 5;             // drag that stops the roll; the higher, the faster the pig turns upright

    float? lastAngDrag;

    public override void StartTransition(PlayerControllerCustom body)
    {
        body.CanPerformUturn = false;
        lastAngDrag ??= body.RigidB2D.AngularDrag;
        body.RigidB2D.AngularDrag = StoppingDrag;
        body.RigidB2D.Velocity = Vector2.Zero;
        DisableAttackCollider(body);
        base.StartTransition(body);
    }

    public override void ApplyTransitionMovement(PlayerControllerCustom body, RigidBody rigidBody)
    {
        base.ApplyTransitionMovement(body, rigidBody);
        if (body.isTransformation && !body.IsGrounded) body.SetRotation(Angles.ShortestTurn(0, rigidBody.Angle) * (1 - Clock.Step * UprightRate));
    }

    public override void StopTransition(PlayerControllerCustom from, PlayerControllerCustom to)
    {
        base.StopTransition(from, to);
        ResetJump(from);
        from.CanPerformUturn = true;
        to.EnableShadow();
        if (lastAngDrag is { } drag) from.RigidB2D.AngularDrag = drag;
        lastAngDrag = null;
    }
}
