namespace Brondelix.Engine;

/// A piece of animation. A plain clip moves nothing: it only has a name, a length and events, for characters drawn from ready-made frames.
/// `SkeletonClip` moves bones, `ObjectClip` moves scene objects.
public class Clip : Asset
{
    public float length;               // seconds
    public bool loops;
    public float walkingSpeed;              // units a second at which a walking character's feet don't slide; 0 if the clip has no steps
    public List<ClipEvent> events = new();  // sorted by time
    public List<Track> tracks = new();

    public Clip() { }

    public Clip(string name, float length, bool loops = false) => (Name, this.length, this.loops) = (name, length, loops);

    /// Seconds; a clip without a length counts as one second long.
    internal float Duration => length > 0 ? length : 1;

    internal float ShareOf(float time) => Math.Clamp(time / Duration, 0, 1);

    /// The time within the clip, in seconds, after this many passes.
    internal float TimeAt(float passes) => (loops ? passes - MathF.Floor(passes) : Math.Clamp(passes, 0, 1)) * length;

    /// Forgets most passes of a clip that has looped very often. Otherwise, their number would become too coarse to grow, and the clip would stand still after some days.
    internal static float ForgetPasses(float passes) => passes > 256 ? 1 + passes % 1 : passes;

    private protected Track AddTrack<TKey>(TrackKind kind, string target, ReadOnlySpan<TKey> keys) where TKey : struct, IKey
    {
        var track = new Track { kind = kind, target = target, times = new float[keys.Length], eases = new Ease[keys.Length] };
        int parts = track.ValuesPerKey;
        track.values = new float[keys.Length * parts];
        for (int i = 0; i < keys.Length; i++)
        {
            track.times[i] = keys[i].Time;
            track.eases[i] = kind == TrackKind.SlotOrder ? Ease.Hold : keys[i].Ease;
            var value = keys[i].AsVector;
            for (int p = 0; p < parts; p++) track.values[i * parts + p] = value[p];
        }
        tracks.Add(track);
        return track;
    }

    /// A copy that has the same name, length and events, but moves nothing.
    public Clip WithoutTracks() => new(Name, length, loops) { walkingSpeed = walkingSpeed, events = events };
}

/// Adds events to any kind of clip in a chain: clip.Call(0.2f, "Footstep").Call(0.4f, "SpawnFX", "Dust").
public static class ClipEventCalls
{
    public static T Call<T>(this T clip, float time, string method) where T : Clip => Add(clip, new() { time = time, name = method });
    public static T Call<T>(this T clip, float time, string method, int whole) where T : Clip => Add(clip, new() { time = time, name = method, integer = whole, argumentKind = EventArgument.Integer });
    public static T Call<T>(this T clip, float time, string method, float number) where T : Clip => Add(clip, new() { time = time, name = method, number = number, argumentKind = EventArgument.Number });
    public static T Call<T>(this T clip, float time, string method, string text) where T : Clip => Add(clip, new() { time = time, name = method, text = text, argumentKind = EventArgument.Text });

    static T Add<T>(T clip, ClipEvent happening) where T : Clip
    {
        int at = clip.events.Count;
        while (at > 0 && clip.events[at - 1].time > happening.time) at--;
        clip.events.Insert(at, happening);
        return clip;
    }
}
