namespace Brondelix.Engine;

/// Plays one clip, with a position that can be read to the sample.
public class AudioSource : Behaviour
{
    public AudioClip? clip;
    public float volume = 1;
    public float pitch = 1;
    public bool loops;
    public bool playsOnWake;
    public string bus = "SFX";

    public bool IsPlaying => throw new NotImplementedException();

    /// Samples of the clip that have been heard.
    public int SamplePosition { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }

    public void Play() => throw new NotImplementedException();
    public void Pause() => throw new NotImplementedException();
    public void Stop() => throw new NotImplementedException();
}
