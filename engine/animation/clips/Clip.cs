namespace Brondelix.Engine;

/// A piece of animation. A plain one moves nothing: it has a name, a length and events, which is all that characters need
/// whose frames are baked. `SkeletonClip` moves bones, `ObjectClip` moves scene objects.
public class Clip : Asset
{
    public float length;               // seconds
    public bool loops;
    public List<ClipEvent> events = new();
    public List<Track> tracks = new();

    public Clip() { }

    public Clip(string name, float length, bool loops = false) => (Name, this.length, this.loops) = (name, length, loops);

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
    public Clip Bare() => new(Name, length, loops) { events = events };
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
        clip.events.Add(happening);
        return clip;
    }
}
