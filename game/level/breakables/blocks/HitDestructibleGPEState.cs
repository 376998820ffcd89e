/// The block shakes from a blow.
public class HitDestructibleGPEState : DestructibleGPEState
{
    public override void Enter()
    {
        base.Enter();
        destructibleGPE.AnimationTime = 0;
        Audio.Fire(destructibleGPE.soundWhenHit, destructibleGPE.Object, "Destructible Hit");
        // With `hitBeforeExplode` at 1, the first blow bursts the block. A counter that starts at
        // 0 or below skips past this test, so blows never burst it.
        if (--destructibleGPE.HitCount == 0)
        {
            StateMachine.TransitionTo(Exploding);
            // Burst has its own effect and rumble, so those of a plain hit are left out.
            return;
        }
        destructibleGPE.SpawnFx(destructibleGPE.spawnOnHit);
        destructibleGPE.Rumble(destructibleGPE.joystickVibrationTypeOnHit);
    }

    public override void UpdateState()
    {
        base.UpdateState();
        // Pushes before progress moves on, so the first push uses the curve's value at 0.
        destructibleGPE.Shake(destructibleGPE.animationOnHitMul);
        AdvanceAnimation(destructibleGPE.hitDuration);
        AtEndGoTo(Idle);
    }

    /// Touches only count once the shaking has calmed down a little.
    public override void ReceiveMessage(Enum enumValue, object value)
    {
        if (enumValue is DestructibleGpeMessage.Hited || destructibleGPE.AnimationTime > destructibleGPE.touchDuration / 2) ReactTo(enumValue);
    }
}
