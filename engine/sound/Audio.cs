namespace Brondelix.Engine;

/// Everything that sounds: events fired by name, groups that follow an object, and silence for all.
public static class Audio
{
    /// Every event fired, with its object and its origin: for the makers' tools and for tests.
    public static event Action<string, SceneObject?, string?>? Fired;

    public static AudioMixer Mixer { get; } = new();

    /// Fires an event on an object; without one everybody hears it, wherever it happens. An empty name is silence.
    public static void Fire(string? name, SceneObject? on = null, string? origin = null) => Fired?.Invoke(name ?? "", on, origin);

    /// Fires it at each sound receiver on this object and the active ones below.
    public static void FireBelow(string? name, SceneObject root, string? origin = null) => throw new NotImplementedException();

    public static bool Exists(string? name) => throw new NotImplementedException();

    /// Plays a group as a sound that follows the object.
    public static PlayingSound Play(string group, SceneObject on, float volume = 1) => throw new NotImplementedException();

    /// Stops the group on that object alone, at once or over that many seconds.
    public static void Stop(string group, SceneObject on, float fade = 0) => throw new NotImplementedException();

    /// All sound stands still until it is set off again.
    public static bool IsPaused { get; set; }

    internal static void Add(SoundBank bank) => throw new NotImplementedException();
    internal static void Remove(SoundBank bank) => throw new NotImplementedException();
}
