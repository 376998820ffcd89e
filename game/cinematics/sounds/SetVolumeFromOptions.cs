/// Makes a plain audio source as loud as the player wants the music, whenever it is switched on.
public class SetVolumeFromOptions : Behaviour
{
    const float DecibelRange = 30;                      // decibels from silence to full

    public AudioSource source;

    public override void OnEnabled()
    {
        if (source != null) source.volume = float.Max(SaveManager.GetSavedData().optionsGameValues.musicVolume / DecibelRange + 1, 0);
    }
}
