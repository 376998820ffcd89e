namespace Brondelix.Engine;

/// Fires a sound event. Who jumps over it only hears what would still be heard at the end.
public class CutsceneSound : CutsceneEvent
{
    public string sound = "";
    public SceneObject? on;                    // without one everybody hears it

    public override void Trigger() => Audio.Fire(sound, on, Name);

    public override void LeaveOut()
    {
        if (Audio.Lasts(sound)) Trigger();
    }
}
