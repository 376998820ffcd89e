/// An effect on a beaten enemy that shines as long as its button is seen.
public class ShownWhileOffered(string name)
{
    SceneObject shown;
    ParticleSystem[] particles = [];
    bool isAskedFor, isOn;

    public void Show(bool on, Custom2DController owner)
    {
        if (string.IsNullOrEmpty(name) || isOn == on && isAskedFor) return;
        if (on && !isAskedFor)
        {
            isAskedFor = true;
            FxSpawner.SpawnFx(name, owner, Keep);
        }
        if (shown == null) return;
        isOn = on;
        foreach (var each in particles)
        {
            each.emits = on;
            if (on) each.Play();
        }
    }

    // Effects arrive a little late, maybe too late.
    void Keep(SceneObject effect)
    {
        if (!isAskedFor) PrefabPool.Release(effect);
        else (shown, particles, isOn) = (effect, effect != null ? effect.GetAllBelow<ParticleSystem>(true) : [], true);
    }

    public void PutAway()
    {
        if (shown != null) PrefabPool.Release(shown);
        (shown, particles, isAskedFor, isOn) = (null, [], false, false);
    }
}
