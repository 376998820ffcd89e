/// One stage in the life of a block that bursts.
public class DestructibleGPEState : State
{
    public const string Initialize = "Initialize", Idle = "Idle", Touched = "Touched", Hit = "Hit", Exploding = "Exploding", Dead = "Dead";

    protected DestructibleGPE destructibleGPE;

    public override void Init()
    {
        destructibleGPE = ((DestructibleGPEStatemachine)StateMachine).destructibleGPE;
        base.Init();
    }

    protected void ReactTo(Enum contact)
    {
        if (contact is DestructibleGpeMessage message) StateMachine.TransitionTo(message == DestructibleGpeMessage.Hited ? Hit : Touched);
    }

    /// Advances the animation by one frame, in a state that lasts `duration` seconds.
    protected void AdvanceAnimation(float duration) => destructibleGPE.AnimationTime += duration > 0 ? Clock.Delta / duration : 1;

    protected void AtEndGoTo(string next)
    {
        if (destructibleGPE.AnimationTime >= 1) StateMachine.TransitionTo(next);
    }
}
