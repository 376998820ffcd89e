/// Its particles move on while the game's time is slow or stands still.
public class ForcePlayParticle : Behaviour
{
    ParticleSystem pSystem;

    public override void OnWake() => pSystem = Get<ParticleSystem>();

    public override void OnFrame()
    {
        if (pSystem != null) pSystem.Advance(Clock.UnscaledDelta);
    }
}
