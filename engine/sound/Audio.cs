namespace Brondelix.Engine;

/// All sound in the game: fires events by name, plays sounds that follow an object, and pauses everything.
public static class Audio
{
    const float MergeTime = 0.03f;           // seconds in which sounds of a kind are heard as one: a blow that hits five isn't five times as loud

    static readonly List<SoundLibrary> libraries = new();
    static readonly Dictionary<string, SoundGroup> groups = new();
    static readonly Dictionary<string, SoundEvent> events = new();

    /// Reports every event fired, with its object and its origin: for developer tools and tests.
    public static event Action<string, SceneObject?, string?>? EventFired;

    public static AudioMixer Mixer { get; } = new();

    public static SoundOutput Output { get; set; } = new();

    /// While this is on, all sound stands still, except for films and other sources with `ignoresPause`.
    public static bool IsPaused { get; set; }

    internal static bool IsSilenced => IsPaused || App.IsSuspended;

    /// Fires an event on an object. Without an object, everybody hears it, and each receiver that has its own sound for the event plays that too.
    /// An empty name or a destroyed object makes no sound.
    public static void Fire(string? name, SceneObject? on = null, string? origin = null)
    {
        if (string.IsNullOrEmpty(name) || !ReferenceEquals(on, null) && on == null) return;
        EventFired?.Invoke(name, on, origin);
        if (on == null)
        {
            Perform(events.GetValueOrDefault(name), null);
            for (int i = SoundEventTarget.All.Count - 1; i >= 0; i--) Perform(SoundEventTarget.All[i].FindOwnEvent(name), SoundEventTarget.All[i].Object);
        }
        else Perform(FindOwnEvent(on, name) ?? events.GetValueOrDefault(name), on);
    }

    static SoundEvent? FindOwnEvent(SceneObject on, string name) =>
        on.Get<SoundEventTarget>() is { IsOnAndActive: true } receiver ? receiver.FindOwnEvent(name) : null;

    /// Fires an event at each sound receiver on this object and on the active objects below it.
    public static void FireBelow(string? name, SceneObject root, string? origin = null)
    {
        if (root == null || !root.ActiveInHierarchy) return;
        if (root.Get<SoundEventTarget>() is { IsOnAndActive: true } receiver) receiver.Fire(name, origin);
        foreach (var child in root.Transform) FireBelow(name, child.Object, origin);
    }

    internal static void FireAt(SoundEventTarget receiver, string? name, string? origin)
    {
        if (string.IsNullOrEmpty(name)) return;
        EventFired?.Invoke(name, receiver.Object, origin);
        Perform(receiver.FindOwnEvent(name) ?? events.GetValueOrDefault(name), receiver.Object);
    }

    public static bool Exists(string? name) => name is not null && events.ContainsKey(name);

    /// Whether the event changes what is heard from then on: it begins or ends a loop, or touches the music.
    public static bool HasLastingEffect(string name) => events.GetValueOrDefault(name) is { } what
        && (what.stopsMusic || what.musicLevel >= 0 || what.playlist != "" || what.layers >= 0 || what.groupsToStop.Length > 0
            || Array.Exists(what.groupsToPlay, static each => groups.TryGetValue(each, out var group) && group.loops));

    static void Perform(SoundEvent? what, SceneObject? on)
    {
        if (what is null) return;
        foreach (var group in what.groupsToStop) StopGroup(group, on, what.fade);
        foreach (var group in what.groupsToPlay) StartGroup(group, on, 1);
        if (what.stopsMusic) PlaylistController.StopAll(what.fade);
        if (what.musicLevel >= 0) PlaylistController.Level = what.musicLevel;
        if (what.playlist != "") PlaylistController.Main.Play(what.playlist);
        if (what.layers >= 0) PlaylistController.SetLayerCount(what.layers, what.fade);
    }

    /// Plays a group as a sound that follows the object. A loop that already follows it goes on.
    public static PlayingSound Play(string group, SceneObject on, float volume = 1) => StartGroup(group, on, volume);

    /// Stops the group on this object alone, at once or over `fade` seconds.
    public static void Stop(string group, SceneObject on, float fade = 0) => StopGroup(group, on, fade);

    static PlayingSound StartGroup(string name, SceneObject? on, float volume)
    {
        if (!groups.TryGetValue(name, out var group) || group.PickClip() is not { } clip) return default;
        Voice? least = null;
        int playing = 0;
        float leastLeft = 0, beside = 0;
        foreach (var other in Voices.All)
        {
            if (other.IsFree || other.Group != group || other.IsFading) continue;
            if (group.loops && other.Emitter == on) return new(other);
            playing++;
            if (!group.loops && other.Position < MergeTime * other.Clip!.sampleRate) beside += other.Left + other.Right;
            float left = (other.Left + other.Right) * (group.loops ? 1 : 1 - (float)(other.Position / other.Clip!.sampleCount));
            if (least is null || left < leastLeft) (least, leastLeft) = (other, left);
        }
        if (playing >= group.limit) least!.Stop(0.03f);
        var voice = Voices.Allocate();
        voice.Start(clip, group.bus, group.loops, on, group.isHeardEverywhere, group.volume);
        (voice.Group, voice.Volume, voice.Pitch) = (group, volume, group.PickPitch());
        if (beside > 0) voice.Volume *= MathF.Pow((voice.Left + voice.Right) / (voice.Left + voice.Right + beside), 2);
        return new(voice);
    }

    static void StopGroup(string group, SceneObject? on, float fade)
    {
        foreach (var voice in Voices.All)
            if (!voice.IsFree && voice.Group?.name == group && (on == null || voice.Emitter == on)) voice.Stop(fade);
    }

    internal static void Add(SoundLibrary bank)
    {
        if (libraries.Contains(bank)) return;
        libraries.Add(bank);
        Name(bank);
    }

    internal static void Remove(SoundLibrary bank)
    {
        if (!libraries.Remove(bank)) return;
        groups.Clear();
        events.Clear();
        foreach (var left in libraries) Name(left);
    }

    /// If two libraries have a group or an event of the same name, the one added later wins.
    static void Name(SoundLibrary bank)
    {
        foreach (var group in bank.groups) groups[group.name] = group;
        foreach (var each in bank.events) events[each.name] = each;
    }
}
