namespace Brondelix.Engine;

/// Where the voices go. Here nobody hears them, yet every clip runs on at its pace; the window puts a sound card in its place.
public class SoundOutput
{
    /// A clip was read that isn't ready to be heard. Where nobody hears it, it needn't be.
    public virtual void Prepare(AudioClip clip) { }

    /// Nothing is being prepared.
    public virtual bool IsPrepared => true;

    /// Once in a frame. Free voices have no clip.
    public virtual void Play(Voice[] voices, double seconds)
    {
        foreach (var voice in voices) voice.Advance(seconds);
    }
}
