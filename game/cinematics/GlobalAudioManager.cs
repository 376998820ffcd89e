/// The game's hand on the mixing desk.
// later: what follows the game's state.
public static class GlobalAudioManager
{
    public static void SetMixerVolume(string mixer, float newVal) => Audio.Mixer.Set(mixer, newVal);

    /// In decibels.
    public static void SetMusicVolume(float newVal) => SetMixerVolume("Music", newVal);

    public static void SetSFXVolume(float newVal)
    {
        SetMixerVolume("SFX", newVal);
        SetMixerVolume("Cine Skip", newVal);
    }
}
