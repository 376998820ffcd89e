namespace Brondelix.Engine;

/// Plays one clip. Its position can be read exactly, in samples.
public class AudioSource : Behaviour
{
    static readonly List<AudioSource> all = new();

    public AudioClip? clip;
    public AudioClip[] layers = [];          // clips of the same length: they run with the main clip, but are silent until they are turned up
    public float volume = 1;
    public float pitch = 1;
    public bool loops;
    public bool autoplay;
    public bool isHeardEverywhere = true;    // equally loud wherever the object is
    public bool ignoresPause;                // goes on while all other sound is paused
    public string bus = "SFX";

    [NotStored] PlayingSound playing;
    [NotStored] Voice? voice;

    public bool IsPlaying => playing.IsPlaying && !voice!.IsPausedBySource;

    /// True while it plays or is paused.
    internal bool HasVoice => playing.IsPlaying;

    /// Samples of the clip that have been heard.
    public int SamplePosition
    {
        get => playing.IsPlaying ? (int)(voice!.Position + 1e-3) : 0;     // the position is added up frame by frame, and rounding leaves it a hair too low
        set
        {
            if (playing.IsPlaying) voice!.Jump(Math.Clamp(value, 0, voice.Clip!.sampleCount));
        }
    }

    /// Plays from the start, or continues from where it was paused.
    public void Play() => Play(0);

    internal void Play(float fadeIn)
    {
        if (playing.IsPlaying && voice!.IsPausedBySource)
        {
            voice.IsPausedBySource = false;
            return;
        }
        Stop();
        PlayOverlapping(fadeIn);
    }

    /// Starts the clip without ending what this source played before.
    internal void PlayOverlapping(float fadeIn)
    {
        if (clip == null || !IsOnAndActive) return;
        voice = Voices.Allocate();
        voice.Start(clip, bus, loops, Object, isHeardEverywhere, 1);
        voice.FadeIn(fadeIn);
        (voice.Source, voice.Layers, voice.IgnoresPause) = (this, layers, ignoresPause);
        playing = new(voice);
        Follow();
    }

    /// Fades in this many layers over `seconds`, and fades out the others.
    public void SetLayerCount(int heard, float seconds)
    {
        if (playing.IsPlaying) voice!.SetLayerCount(heard, seconds);
    }

    public void Pause()
    {
        if (playing.IsPlaying) voice!.IsPausedBySource = true;
    }

    public void Stop() => playing.Stop();

    internal void Stop(float fade) => playing.Stop(fade);

    internal override void JoinPlay()
    {
        all.Add(this);
        if (autoplay) Play();
    }

    internal override void LeavePlay()
    {
        all.Remove(this);
        Stop();
    }

    void Follow()
    {
        if (playing.IsPlaying) (voice!.Volume, voice.Pitch) = (volume, pitch);
    }

    internal static void UpdateAll()
    {
        foreach (var source in all) source.Follow();
    }
}
