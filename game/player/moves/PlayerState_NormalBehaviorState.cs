/// Ordinary play: the hero minds the ledges, whatever he does there.
public class PlayerState_NormalBehaviorState : PlayerState
{
    public override void FixedUpdateState()
    {
        controller.NearCliffCheck();
        base.FixedUpdateState();
    }
}
