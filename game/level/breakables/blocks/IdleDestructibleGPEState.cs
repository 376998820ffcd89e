/// The block sways a little and waits.
public class IdleDestructibleGPEState : DestructibleGPEState
{
    public override void Enter()
    {
        base.Enter();
        // Runs again after each reaction that doesn't burst the block, so changed idle values take
        // effect then.
        foreach (var wobble in destructibleGPE.Animates) (wobble.Speed, wobble.Amplitude) = (destructibleGPE.idleSpeed, destructibleGPE.idleAmplitude);
    }

    public override void ReceiveMessage(Enum enumValue, object value) => ReactTo(enumValue);
}
