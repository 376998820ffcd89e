/// Nothing is left of the block.
public class DeadDestructibleGPEState : DestructibleGPEState
{
    public override void Enter()
    {
        base.Enter();
        destructibleGPE.EndBurst();
    }
}
