/// Sets the volume and pitch of music and sounds. Volumes are decibels: 0 is full, -120 is silence.
/// Without a manager or its mixer nothing is set, and everything reads 0.
public class GlobalAudioManager : SingletonNoEdit<GlobalAudioManager>
{
    public const string musicVolumeVarName = "Music", sfxVolumeVarName = "SFX", cineSkipVolumeVarName = "Cine Skip",
        sfxPitchVarName = "SFXPitch", musicPitchVarName = "MusicPitch";

    public static string MusicBusName = "Music", sfxBusName = "SFX";

    public AudioMixer audioMixer;

    static AudioMixer Mixer => singleton != null ? singleton.audioMixer : null;

    public static void SetMixerVolume(string mixer, float newVal)
    {
        if (Mixer != null) Mixer.Set(mixer, newVal);
    }

    public static void SetMusicVolume(float newVal) => SetMixerVolume(musicVolumeVarName, newVal);

    public static void SetSFXVolume(float newVal)
    {
        SetMixerVolume(sfxVolumeVarName, newVal);
        SetMixerVolume(cineSkipVolumeVarName, newVal);
    }

    /// Sets the pitch of music and sounds: 1 is as recorded.
    public static void SetMusicAndSFXPitch(float newVal)
    {
        SetMixerVolume(sfxPitchVarName, newVal);
        SetMixerVolume(musicPitchVarName, newVal);
    }

    public static float GetMusicVolume() => ReadVolume(musicVolumeVarName);
    public static float GetSFXVolume() => ReadVolume(sfxVolumeVarName);

    static float ReadVolume(string parameter) => Mixer != null ? Mixer.Get(parameter) : 0;
}
