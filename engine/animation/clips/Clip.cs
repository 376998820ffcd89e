namespace Brondelix.Engine;

/// A piece of animation. A plain one moves nothing: it has a name, a length and events, which is all that characters need
/// whose frames are baked. `SkeletonClip` moves bones, `ObjectClip` moves scene objects.
public class Clip : Asset
{
    public float length;               // seconds
    public bool loops;
    public float pace;                 // units a second at which the feet of a walking figure don't slide; 0 without steps
    public List<ClipEvent> events = new();         // by time
    public List<Track> tracks = new();

    public Clip() { }

    public Clip(string name, float length, bool loops = false) => (Name, this.length, this.loops) = (name, length, loops);

    /// A clip without length stands still for a second.
    internal float Duration => length > 0 ? length : 1;

    internal float ShareOf(float time) => Math.Clamp(time / Duration, 0, 1);

    /// The time within the clip after so many passes.
    internal float TimeAt(float passes) => (loops ? passes - MathF.Floor(passes) : Math.Clamp(passes, 0, 1)) * length;

    private protected Track AddTrack<TKey>(TrackKind kind, string target, ReadOnlySpan<TKey> keys) where TKey : struct, IKey
    {
        var track = new Track { kind = kind, target = target, times = new float[keys.Length], eases = new Ease[keys.Length] };
        int parts = track.Parts;
        track.values = new float[keys.Length * parts];
        for (int i = 0; i < keys.Length; i++)
        {
            track.times[i] = keys[i].Time;
            track.eases[i] = kind == TrackKind.SlotOrder ? Ease.Hold : keys[i].Ease;
            var value = keys[i].Parts;
            for (int p = 0; p < parts; p++) track.values[i * parts + p] = value[p];
        }
        tracks.Add(track);
        return track;
    }

    /// The same name, length and events without what moves.
    public Clip Bare() => new(Name, length, loops) { pace = pace, events = events };
}

/// Lets every kind of clip take events while it is written down: clip.Call(0.2f, "Footstep").Call(0.4f, "SpawnFX", "Dust").
public static class ClipWriting
{
    public static T Call<T>(this T clip, float time, string method) where T : Clip => Add(clip, new() { time = time, name = method });
    public static T Call<T>(this T clip, float time, string method, int whole) where T : Clip => Add(clip, new() { time = time, name = method, whole = whole, passes = EventArgument.Whole });
    public static T Call<T>(this T clip, float time, string method, float number) where T : Clip => Add(clip, new() { time = time, name = method, number = number, passes = EventArgument.Number });
    public static T Call<T>(this T clip, float time, string method, string text) where T : Clip => Add(clip, new() { time = time, name = method, text = text, passes = EventArgument.Text });

    static T Add<T>(T clip, ClipEvent happening) where T : Clip
    {
        int at = clip.events.Count;
        while (at > 0 && clip.events[at - 1].time > happening.time) at--;
        clip.events.Insert(at, happening);
        return clip;
    }
}
