using Brondelix.Content;

/// What the options and the cutscenes do to the mixing desk.
public class Volumes : GameTest
{
    static float[] Desk => Array.ConvertAll(["Music", "SFX", "Cine Skip", "MusicPitch", "SFXPitch"], Audio.Mixer.Get);

    static void Set()
    {
        GlobalAudioManager.SetMusicVolume(-6);
        GlobalAudioManager.SetSFXVolume(-120);
        GlobalAudioManager.SetMusicAndSFXPitch(4);
    }

    [Fact]
    public void VolumesNeedAManagerWithAMixer()
    {
        Set();
        new SceneObject("Without").Add<GlobalAudioManager>();
        Set();
        Assert.Equal([0, 0, 0, 1, 1], Desk);

        var managers = new SceneObject("Managers").WithMixer();
        Set();
        Assert.Equal([-6, -120, -120, 4, 4], Desk);
        Assert.Equal((-6, -120), (GlobalAudioManager.GetMusicVolume(), GlobalAudioManager.GetSFXVolume()));
        EngineObject.DestroyNow(managers);
        Assert.Equal(0, GlobalAudioManager.GetMusicVolume());
    }

    [Theory]
    [InlineData(0, 1)]
    [InlineData(-15, 0.5f)]
    [InlineData(-30, 0)]
    [InlineData(-120, 0)]
    public void APlainSourceFollowsTheMusicOption(float decibels, float volume)
    {
        SaveManager.GetSavedData().optionsGameValues.musicVolume = decibels;
        var radio = new SceneObject("Radio").Off().With<AudioSource>().With<SetVolumeFromOptions>(s => s.source = s.Get<AudioSource>());
        radio.Active = true;
        Assert.Equal(volume, radio.Get<AudioSource>().volume);
    }
}
