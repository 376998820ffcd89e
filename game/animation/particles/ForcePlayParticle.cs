/// Keeps an effect's particles moving at full speed while the game is slowed down or paused.
public class ForcePlayParticle : Behaviour
{
    ParticleSystem pSystem;

    public override void OnWake() => pSystem = Get<ParticleSystem>();

    public override void OnFrame()
    {
        if (pSystem != null) pSystem.Advance(Clock.UnscaledDelta);
    }
}
