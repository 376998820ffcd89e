/// Ordinary play: whatever the hero does, he watches out for ledges.
public class PlayerState_NormalBehaviorState : PlayerState
{
    public override void FixedUpdateState()
    {
        controller.NearCliffCheck();
        base.FixedUpdateState();
    }
}
