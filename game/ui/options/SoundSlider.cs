/// Lets a slider tick while it moves.
public class SoundSlider : Behaviour
{
    const float TickInterval = 0.25f;       // real seconds

    public Slider slider;

    float lastTimeSounds;

    public void OnSliderChanged()
    {
        if (slider != null) Tick(slider, GlobalGameParam.singleton.menu_switchMediumSoundEvent, ref lastTimeSounds);
    }

    /// Plays the sound, unless the last one was only a moment ago.
    public static void Tick(Slider slider, string sound, ref float lastTime)
    {
        if (Clock.UnscaledNow - lastTime <= TickInterval) return;
        lastTime = Clock.UnscaledNow;
        if (slider.interactable) Audio.Fire(sound);
    }
}
