/// The block wobbles because somebody brushed past.
public class TouchedDestructibleGPEState : DestructibleGPEState
{
    public override void Enter()
    {
        base.Enter();
        destructibleGPE.AnimationTime = 0;
        // The default of -1 drops to -2 and never meets 0, so touches alone don't burst the block.
        // With 3, the third touch does, and shows no touch effect.
        if (--destructibleGPE.TouchCount == 0) StateMachine.TransitionTo(Exploding);
        else destructibleGPE.SpawnFx(destructibleGPE.spawnOnTouch);
    }

    public override void UpdateState()
    {
        base.UpdateState();
        AdvanceAnimation(destructibleGPE.touchDuration);
        destructibleGPE.Shake(destructibleGPE.animationOnTouchMul);
        AtEndGoTo(Idle);
    }

    public override void ReceiveMessage(Enum enumValue, object value) => ReactTo(enumValue);
}
