/// The hero stands still and swells.
public abstract class TransformationTransitionPig_IN : TransformationTransition
{
    public override void StartTransition(PlayerControllerCustom body)
    {
        body.CanPerformUturn = false;
        DropAttack(body);
        base.StartTransition(body);
    }

    public override void StopTransition(PlayerControllerCustom from, PlayerControllerCustom to)
    {
        from.CanPerformUturn = true;
        DropAttack(from);
        base.StopTransition(from, to);
    }
}
