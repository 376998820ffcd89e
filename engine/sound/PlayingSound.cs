namespace Brondelix.Engine;

/// A handle to a started sound. You can keep it after the sound has ended: it then does nothing.
public readonly struct PlayingSound
{
    readonly Voice? voice;
    readonly int generation;

    internal PlayingSound(Voice voice) => (this.voice, generation) = (voice, voice.Generation);

    public bool IsPlaying => voice is { IsFree: false } && voice.Generation == generation;

    /// 0 to 1; multiplied by the group's own volume.
    public float Volume
    {
        get => IsPlaying ? voice!.Volume : 0;
        set
        {
            if (IsPlaying) voice!.Volume = Math.Max(value, 0);
        }
    }

    /// Stops the sound at once, or over `fade` seconds.
    public void Stop(float fade = 0)
    {
        if (IsPlaying) voice!.Stop(fade);
    }
}
