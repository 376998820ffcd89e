namespace Brondelix.Engine;

/// A sound that was started. It stays usable after the sound has ended, and then does nothing.
public readonly struct PlayingSound
{
    readonly Voice? voice;
    readonly int generation;

    internal PlayingSound(Voice voice) => (this.voice, generation) = (voice, voice.Generation);

    public bool IsPlaying => voice is { IsFree: false } && voice.Generation == generation;

    /// 0 to 1, on top of the group's own.
    public float Volume
    {
        get => IsPlaying ? voice!.Volume : 0;
        set
        {
            if (IsPlaying) voice!.Volume = Math.Max(value, 0);
        }
    }

    /// At once, or over that many seconds.
    public void Stop(float fade = 0)
    {
        if (IsPlaying) voice!.Stop(fade);
    }
}
