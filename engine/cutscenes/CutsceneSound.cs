namespace Brondelix.Engine;

/// Fires a sound event. When players skip the cutscene, the event is fired only if it changes the music, or starts or stops a loop.
public class CutsceneSound : CutsceneEvent
{
    public string sound = "";
    public SceneObject? on;                    // where the sound comes from; if empty, it is heard everywhere

    public override void Trigger() => Audio.Fire(sound, on, Name);

    public override void TriggerWhenSkipped()
    {
        if (Audio.HasLastingEffect(sound)) Trigger();
    }
}
