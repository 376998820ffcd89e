/// Lets all that can be heard on a thing and below it answer sound events in its own way.
public class CineEvent_PlayCustomEvents : CutsceneEvent
{
    public Transform target;
    [AudioEvent] public string[] toPlay = [];

    public override void Trigger() => Fire(static _ => true);

    /// Only what would still be heard at the end.
    public override void LeaveOut() => Fire(Audio.Lasts);

    void Fire(Func<string, bool> which)
    {
        if (target == null) return;
        foreach (string sound in toPlay)
            if (which(sound)) Audio.FireBelow(sound, target.Object, nameof(CineEvent_PlayCustomEvents));
    }
}
