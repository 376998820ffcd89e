public class TransformationTransitionTiger_IN : TransformationTransitionTiger
{
    public override void StopTransition(PlayerControllerCustom from, PlayerControllerCustom to)
    {
        DropAttack(from);
        base.StopTransition(from, to);
    }
}
