/// The page for the volumes. Players hear a change while they move a slider; it is stored when the page is applied.
public class SoundOptions : OptionMenu
{
    const float Silence = -120;             // decibels
    const float SilentShare = 0.1f;         // share of a slider's length below which it is silent

    public Slider musicSlider, sfxSlider;

    float lastTimeSounds;

    public override void OnEnabled()
    {
        if (musicSlider != null) musicSlider.Value = Options.musicVolume;
        if (sfxSlider != null) sfxSlider.Value = Options.SFXVolume;
        OnMusicVolumeChanged();
        OnSoundsVolumeChanged();
    }

    public void OnMusicVolumeChanged()
    {
        if (musicSlider == null) return;
        GlobalAudioManager.SetMusicVolume(HeardVolume(musicSlider));
        SoundSlider.Tick(musicSlider, PlayerUI.Current != null ? PlayerUI.Current.buttonChangeMusic : "", ref lastTimeSounds);
    }

    public void OnSoundsVolumeChanged()
    {
        if (sfxSlider == null) return;
        GlobalAudioManager.SetSFXVolume(HeardVolume(sfxSlider));
        SoundSlider.Tick(sfxSlider, GlobalGameParam.singleton.menu_switchMediumSoundEvent, ref lastTimeSounds);
    }

    public override void ApplyAllChanges()
    {
        if (Options is not { } options) return;
        if (musicSlider != null) GlobalAudioManager.SetMusicVolume(options.musicVolume = StoredVolume(musicSlider));
        if (sfxSlider != null) GlobalAudioManager.SetSFXVolume(options.SFXVolume = StoredVolume(sfxSlider));
    }

    static float HeardVolume(Slider slider) => slider.Normalized < SilentShare ? Silence : slider.Value;
    static float StoredVolume(Slider slider) => slider.Normalized <= SilentShare ? Silence : slider.Value;
}
