/// Starts some particle systems and stops others after a delay. Deactivating it does the opposite. Particles in the air stay until they end.
public class ParticuleEmitterActivable : Activable
{
    public float delay;                             // seconds
    public List<ParticleSystem> particleSystemToEnable = new(), particleSystemToDisable = new();
    public EngineObject childsParticleSystemsToEnable, childsParticleSystemsToDisable;      // objects, or a `Reference` to objects: their particle systems, and all those below them in the hierarchy

    public override void Activate() => CallLater(nameof(EffectiveActivate), delay);
    public override void Deactivate() => CallLater(nameof(EffectiveDesactivate), delay);

    public void EffectiveActivate() => SwitchEmission(true);
    public void EffectiveDesactivate() => SwitchEmission(false);

    void SwitchEmission(bool on)
    {
        SetEmitting(particleSystemToEnable, on);
        SetEmitting(particleSystemToDisable, !on);
        SetEmitting(SystemsBelow(childsParticleSystemsToEnable), on);
        SetEmitting(SystemsBelow(childsParticleSystemsToDisable), !on);
    }

    static IEnumerable<ParticleSystem> SystemsBelow(EngineObject target) => target == null ? [] : target switch
    {
        SceneObject thing => thing.GetAllBelow<ParticleSystem>(),
        Reference many => many.References.OfType<SceneObject>().SelectMany(SystemsBelow),
        _ => [],
    };

    static void SetEmitting(IEnumerable<ParticleSystem> systems, bool emits)
    {
        foreach (var system in systems)
        {
            if (system == null) continue;
            system.emits = emits;
            if (emits) system.Play();
        }
    }
}
