/// The block becomes whole.
public class InitializeDestructibleGPEState : DestructibleGPEState
{
    public override void UpdateState()
    {
        base.UpdateState();
        // OnWake sets WasInit; until then this state just waits and tries again each update.
        if (!destructibleGPE.WasInit) return;
        destructibleGPE.BecomeWhole();
        StateMachine.TransitionTo(Idle);
    }
}
