public class TransformationTransitionTiger_OUT : TransformationTransitionTiger
{
    public override void StopTransition(PlayerControllerCustom from, PlayerControllerCustom to)
    {
        base.StopTransition(from, to);
        ResetJump(from);
    }
}
