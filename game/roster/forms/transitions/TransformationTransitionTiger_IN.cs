public class TransformationTransitionTiger_IN : TransformationTransitionTiger
{
    public override void StopTransition(PlayerControllerCustom from, PlayerControllerCustom to)
    {
        DisableAttackCollider(from);
        base.StopTransition(from, to);
    }
}
