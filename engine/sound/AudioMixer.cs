namespace Brondelix.Engine;

/// The mixing desk: volumes in decibels (0 is full, -120 is silence) and pitches, read and written by name.
/// There is one desk; every asset of this type works on it.
public class AudioMixer : Asset
{
    public void Set(string parameter, float value) => throw new NotImplementedException();

    /// 0 for a name that the desk doesn't have.
    public float Get(string parameter) => throw new NotImplementedException();
}
