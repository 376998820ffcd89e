/// Three groups of particle systems. Clips start a group, one system after the other, and stop it.
public class ParticuleSystemEvents : Behaviour
{
    public ParticleSystem[] particuleEmitters = [], particuleEmitters2 = [], particuleEmitters3 = [];
    public float delayBetweenPlay = 0.08f;              // seconds

    public void StartParticuleEmitters() => Run(PlayInTurn(particuleEmitters));
    public void StartParticuleEmitters2() => Run(PlayInTurn(particuleEmitters2));
    public void StartParticuleEmitters3() => Run(PlayInTurn(particuleEmitters3));

    public void StopParticleEmitter() => StopEmitting(particuleEmitters);
    public void StopParticleEmitter2() => StopEmitting(particuleEmitters2);
    public void StopParticleEmitter3() => StopEmitting(particuleEmitters3);

    IEnumerator<Wait> PlayInTurn(ParticleSystem[] group)
    {
        foreach (var system in group)
        {
            if (system == null) continue;
            system.emits = true;                        // it may have been stopped before
            system.Play();
            yield return Wait.Seconds(delayBetweenPlay);
        }
    }

    static void StopEmitting(ParticleSystem[] group)
    {
        foreach (var system in group)
            if (system != null) system.emits = false;
    }
}
