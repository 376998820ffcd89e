/// An effect on a beaten enemy. It shines as long as the button for taking the enemy over is shown.
public class TakeOverEffect(string name)
{
    SceneObject spawned;
    ParticleSystem[] particles = [];
    bool isEffectRequested, isOn;

    public void Show(bool on, Custom2DController owner)
    {
        if (string.IsNullOrEmpty(name) || isOn == on && isEffectRequested) return;
        if (on && !isEffectRequested)
        {
            isEffectRequested = true;
            FxSpawner.SpawnFx(name, owner, ReceiveEffect);
        }
        if (spawned == null) return;
        isOn = on;
        foreach (var each in particles)
        {
            each.emits = on;
            if (on) each.Play();
        }
    }

    // The effect takes a moment to load. If it is no longer wanted by then, it goes back to the pool.
    void ReceiveEffect(SceneObject effect)
    {
        if (!isEffectRequested) PrefabPool.Release(effect);
        else (spawned, particles, isOn) = (effect, effect != null ? effect.GetAllBelow<ParticleSystem>(true) : [], true);
    }

    public void ReleaseEffect()
    {
        if (spawned != null) PrefabPool.Release(spawned);
        (spawned, particles, isEffectRequested, isOn) = (null, [], false, false);
    }
}
