namespace ScriptActions;

/// Fires sound events at a thing, which may answer them in its own way.
public class FireCustomSoundEventOnTarget : OneShotAction
{
    public ScriptVariable<SceneObject> target = new();
    public bool sendOnGlobalSound;                              // they also sound from nowhere
    public float delay;                                         // seconds
    [Needed, AudioEvent] public string[] sounds = [];

    protected override void Act()
    {
        if (delay > 0) TavikUtility.RunAfter(Fire, delay);
        else Fire();
    }

    void Fire()
    {
        if (ObjectOf(target).Is(out var thing))
            foreach (var receiver in thing.GetAllBelow<SoundReceiver>())
                foreach (string sound in sounds) receiver.Fire(sound, "Fired by FireCustomSoundEvent in " + Object);
        if (!sendOnGlobalSound) return;
        foreach (string sound in sounds) Audio.Fire(sound);
    }
}
