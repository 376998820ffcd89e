/// Lets a broken thing grow again after a while, colliders and all.
public class GrowDestructibleAgain : RestoreDestructibleAfterDelay
{
    [AudioEvent] public string sound;

    protected override void Restore()
    {
        Object.Active = false;
        Object.Active = true;
        Audio.Fire(sound, Object);
    }
}
