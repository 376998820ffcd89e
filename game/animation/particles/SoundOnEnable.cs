/// The sound of an effect: it is heard whenever the effect appears.
public class SoundOnEnable : Behaviour
{
    [AudioEvent] public string sound = "";

    bool isDue;                                         // the sound waits until late in the frame: only then is it known whether the effect was made just to fill its pool

    public override void OnEnabled() => isDue = true;

    public override void OnLateFrame()
    {
        if (isDue && !PrefabPool.IsPrewarming(this)) Audio.Fire(sound, Object);
        isDue = false;
    }
}
