/// Lets an effect's particles keep up with real time, however long a frame takes.
public class UnscaledParticle : Behaviour
{
    ParticleSystem particle;
    double lastTime;                                    // real seconds

    public override void OnWake() => particle = Get<ParticleSystem>();
    public override void OnEnabled() => lastTime = Clock.Real;
    public override void OnStart() => lastTime = Clock.Real;

    public override void OnFrame()
    {
        if (particle != null) particle.Advance((float)(Clock.Real - lastTime));
        lastTime = Clock.Real;
    }
}
