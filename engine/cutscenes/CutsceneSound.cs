namespace Brondelix.Engine;

/// Fires a sound event. A player who skips it hears only sounds that last.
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
