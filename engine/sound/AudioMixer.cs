namespace Brondelix.Engine;

/// The mixing desk: volumes in decibels (0 is full, -120 is silence) and pitches, read and written by name.
/// There is one desk; every asset of this type works on it.
public class AudioMixer : Asset
{
    const float SilenceLevel = -120;

    static readonly Dictionary<string, float> values = new()
    {
        ["Music"] = 0,
        ["SFX"] = 0,
        ["Cine Skip"] = 0,
        ["MusicPitch"] = 1,
        ["SFXPitch"] = 1,
    };

    /// Does nothing if the mixing desk has no value of this name.
    public void Set(string parameter, float value)
    {
        if (values.ContainsKey(parameter) && !float.IsNaN(value)) values[parameter] = value;
    }

    /// Returns 0 if there is no value with this name.
    public float Get(string parameter) => values.GetValueOrDefault(parameter);

    internal static float GainOf(string bus)
    {
        float decibels = values.GetValueOrDefault(bus);
        return decibels <= SilenceLevel ? 0 : MathF.Pow(10, decibels / 20);
    }

    internal static float PitchOf(string bus) => values[bus == "Music" ? "MusicPitch" : "SFXPitch"];
}
