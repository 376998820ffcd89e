/// The sound of an effect: it is heard whenever the effect appears.
public class SoundOnEnable : Behaviour
{
    public string sound = "";

    bool isDue;                                         // a pool that makes one in advance switches it off again at once

    public override void OnEnabled() => isDue = true;

    public override void OnLateFrame()
    {
        if (isDue) Audio.Fire(sound, Object);
        isDue = false;
    }
}
