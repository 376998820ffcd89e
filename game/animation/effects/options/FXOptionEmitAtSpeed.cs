/// Particles fly only while the character is fast enough.
public class FXOptionEmitAtSpeed : FXOptionDependOnSpeed
{
    public override void OnActivation(CustomBehavior character)
    {
        base.OnActivation(character);
        FX.StopParticles();
    }

    public override void Update()
    {
        base.Update();
        foreach (var particles in FX.ParticleSystems)
        {
            if (speedScale >= 1 && particles.IsStopped) particles.Play(withChildren: false);
            else if (speedScale < 1 && particles.IsPlaying) particles.Stop(withChildren: false);
        }
    }
}
