namespace Brondelix.Engine;

/// Moves the playing sounds on in time, but is silent. When the game has a window, `SoundCard` takes its place and makes them heard.
public class SoundOutput
{
    /// Called for a loaded clip that isn't ready to be heard. A silent output has nothing to do for it.
    public virtual void Prepare(AudioClip clip) { }

    /// Whether nothing is left to prepare.
    public virtual bool AreClipsPrepared => true;

    /// Called once a frame. Free voices have no clip.
    public virtual void Play(Voice[] voices, double seconds)
    {
        foreach (var voice in voices) voice.Advance(seconds);
    }

    /// Does something that stops all threads for a moment, and plays the voices without a gap meanwhile.
    public virtual void PlayDuring(Action freeze, Voice[] voices) => freeze();
}
