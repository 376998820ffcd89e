/// What all states of the tiger share: it hits with its claws, and turns back into the hero when its time is up.
public class PlayerState_Tiger_Base : PlayerState
{
    public float attackValue = 30;                              // set in content/heroes/pellwin/cat

    public override void Enter()
    {
        controller.Fight.CurrentAttackValue = attackValue;
        base.Enter();
    }

    public override void FixedUpdateState()
    {
        if (controller.classicStickToGround) controller.HandleGravity(LayerGround.Value, true);
        controller.StickOnMovingPlatform();
        if (controller.alignToGround) controller.AlignToGround(1);
        if (MustLeaveForm) GoTo(StateNames.Transform);
        else base.FixedUpdateState();
    }
}
