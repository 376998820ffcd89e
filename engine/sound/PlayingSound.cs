namespace Brondelix.Engine;

/// A sound that was started. It stays usable after the sound has ended, and then does nothing.
public readonly struct PlayingSound
{
    public bool IsPlaying => throw new NotImplementedException();

    /// 0 to 1, on top of the group's own.
    public float Volume { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }

    /// At once, or over that many seconds.
    public void Stop(float fade = 0) => throw new NotImplementedException();
}
