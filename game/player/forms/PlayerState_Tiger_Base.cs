/// What all that the tiger does has in common: its claws, and that it goes when its time is up.
public class PlayerState_Tiger_Base : PlayerState
{
    public float attackValue = 30;                              // in force: content/heroes/pellwin/cat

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
        if (MustGoOut) GoTo(StateNames.Transform);
        else base.FixedUpdateState();
    }
}
