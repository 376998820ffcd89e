/// The sound of an effect: it is heard whenever the effect appears.
public class SoundOnEnable : Behaviour
{
    [AudioEvent] public string sound = "";

    bool isDue;                                         // only later in the frame is it known why a pool has handed it out

    public override void OnEnabled() => isDue = true;

    public override void OnLateFrame()
    {
        if (isDue && !PrefabPool.IsRehearsing(this)) Audio.Fire(sound, Object);
        isDue = false;
    }
}
