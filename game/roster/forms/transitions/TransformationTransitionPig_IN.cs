/// The hero stands still and swells.
public abstract class TransformationTransitionPig_IN : TransformationTransition
{
    public override void StartTransition(PlayerControllerCustom body)
    {
        body.CanPerformUturn = false;
        DisableAttackCollider(body);
        base.StartTransition(body);
    }

    public override void StopTransition(PlayerControllerCustom from, PlayerControllerCustom to)
    {
        from.CanPerformUturn = true;
        DisableAttackCollider(from);
        base.StopTransition(from, to);
    }
}
