/// The pieces of the block fly apart and fade.
public class ExplodingDestructibleGPEState : DestructibleGPEState
{
    public override void Enter()
    {
        base.Enter();
        destructibleGPE.AnimationTime = 0;
        destructibleGPE.Burst();
    }

    public override void UpdateState()
    {
        base.UpdateState();
        AdvanceAnimation(destructibleGPE.physicDuration);
        // With a `fadeOutRatio` of 0.5, pieces stay opaque until half time; at progress 0.75, 0.25
        // is left and alpha is 0.5. A ratio of 1 never fades, so nothing is divided by zero.
        float left = MathF.Max(0, 1 - destructibleGPE.AnimationTime), fading = 1 - destructibleGPE.fadeOutRatio;
        if (left < fading) destructibleGPE.Fade(left / fading);
        AtEndGoTo(Dead);
    }
}
