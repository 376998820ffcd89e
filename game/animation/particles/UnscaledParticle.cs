/// Lets an effect's particles keep up with real time, however long a frame takes.
public class UnscaledParticle : Behaviour
{
    ParticleSystem particle;
    double lastTime;                                    // real seconds

    public override void OnWake() => particle = Get<ParticleSystem>();
    public override void OnEnabled() => lastTime = Clock.WallTime;
    public override void OnStart() => lastTime = Clock.WallTime;

    public override void OnFrame()
    {
        if (particle != null) particle.Advance((float)(Clock.WallTime - lastTime));
        lastTime = Clock.WallTime;
    }
}
