namespace Brondelix.Engine;

/// How a cutscene moves, turns, colours or switches one thing.
public class CutsceneTrack
{
    public SceneObject? target;
    public Track keys = new();

    Moving? changedPart;
    Vector4 shownValue;
    bool isShown;

    Moving? ChangedPart => changedPart ??= target == null ? null : keys.kind switch
    {
        TrackKind.Field or TrackKind.ColorField => MovingField.Find(target, keys.member),
        TrackKind.Tint => MovingField.FindColor(target),
        var kind => new MovingObject(target.Transform, kind),
    };

    internal void Prepare() => _ = ChangedPart;

    internal void Begin() => isShown = false;

    /// Writes the value only when it changes, so that other code can change the target in between.
    internal void Show(float time)
    {
        if (ChangedPart is null) return;
        var value = keys.At(time, 0, loops: false);
        if (isShown && value == shownValue) return;
        (ChangedPart.Value, shownValue, isShown) = (value, value, true);
    }

    // ---- for writing cutscenes

    /// The value after the last key; without keys, the current one.
    internal Vector4 LastValue => keys.times.Length > 0 ? keys.At(float.MaxValue, 0, loops: false) : ChangedPart!.Value;

    internal float LastTime => keys.times.Length > 0 ? keys.times[^1] : 0;

    internal bool CanChange => ChangedPart is not null;

    /// Changes the value gradually to a new one between two times. If the times are equal, it jumps.
    internal void AddChange(float from, float until, Vector4 to, Ease ease)
    {
        if (keys.times.Length == 0) Add(0, LastValue, Ease.Hold);
        if (from < until && LastTime < from) Add(from, LastValue, ease);
        else keys.eases[^1] = from < until ? ease : Ease.Hold;
        Add(until, to, Ease.Hold);
    }

    void Add(float time, Vector4 value, Ease ease)
    {
        (keys.times, keys.eases) = ([.. keys.times, time], [.. keys.eases, ease]);
        for (int part = 0; part < keys.ValuesPerKey; part++) keys.values = [.. keys.values, value[part]];
    }
}
