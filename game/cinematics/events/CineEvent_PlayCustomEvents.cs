/// Sends sound events to all sound receivers on an object and below it in the hierarchy. Each can have its own sound for an event.
public class CineEvent_PlayCustomEvents : CutsceneEvent
{
    public Transform target;
    [AudioEvent] public string[] toPlay = [];

    public override void Trigger() => FireEvents(static _ => true);

    /// When the scene is skipped, only events that change the music, or start or stop a loop, are sent.
    public override void TriggerWhenSkipped() => FireEvents(Audio.HasLastingEffect);

    void FireEvents(Func<string, bool> which)
    {
        if (target == null) return;
        foreach (string sound in toPlay)
            if (which(sound)) Audio.FireBelow(sound, target.Object, nameof(CineEvent_PlayCustomEvents));
    }
}
