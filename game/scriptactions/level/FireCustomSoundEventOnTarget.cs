namespace ScriptActions;

/// Fires sound events at a thing. The thing can have its own sounds for these events.
public class FireCustomSoundEventOnTarget : OneShotAction
{
    public ScriptVariable<SceneObject> target = new();
    public bool sendOnGlobalSound;                              // also plays the sounds independently of the thing, equally loud everywhere
    public float delay;                                         // seconds
    [Needed, AudioEvent] public string[] sounds = [];

    protected override void Act()
    {
        if (delay > 0) TavikUtility.RunAfter(Fire, delay);
        else Fire();
    }

    void Fire()
    {
        var thing = ObjectOf(target);
        foreach (string sound in sounds)
        {
            if (thing != null) Audio.FireBelow(sound, thing, "Fired by FireCustomSoundEvent in " + Object);
            if (sendOnGlobalSound) Audio.Fire(sound);
        }
    }
}
