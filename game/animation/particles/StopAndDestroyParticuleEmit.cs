/// Returns an effect to its pool once its particles are gone.
public class StopAndDestroyParticuleEmit : Behaviour
{
    public ParticleSystem[] particleEmits = [];         // if left empty, all of this object and its children
    public float delayToDestroy;                        // seconds; at least as long as a particle lives
    public float maxDuration = 5;                       // seconds after which the effect returns to its pool in any case

    float timeSinceEnable;

    public override void OnWake()
    {
        if (particleEmits.Length == 0) particleEmits = Object.GetAllBelow<ParticleSystem>(true);
        foreach (var system in particleEmits)
            if (system != null) delayToDestroy = float.Max(delayToDestroy, system.lifetime.Most);
    }

    public override void OnEnabled() => timeSinceEnable = 0;

    public override void OnFrame()
    {
        if (particleEmits.Length == 0) return;
        timeSinceEnable += Clock.Delta;
        if (timeSinceEnable > float.Min(delayToDestroy, maxDuration)) PrefabPool.Release(Object);
    }
}
