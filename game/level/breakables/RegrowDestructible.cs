/// Makes a broken thing whole again after a while, colliders included.
public class RegrowDestructible : RestoreDestructibleAfterDelay
{
    [AudioEvent] public string sound;

    protected override void Restore()
    {
        Object.Active = false;
        Object.Active = true;
        Audio.Fire(sound, Object);
    }
}
