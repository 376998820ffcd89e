namespace Brondelix.Engine;

/// Gives an object its own sounds for events: the same step event sounds different on each character.
/// An object has at most one `SoundEventTarget`.
public class SoundEventTarget : Behaviour
{
    internal static readonly List<SoundEventTarget> All = new();

    public SoundEvent[] events = [];         // the object's own versions of events; all other events sound as they do everywhere

    /// The origin is only for developer tools.
    public void Fire(string? name, string? origin = null) => Audio.FireAt(this, name, origin);

    internal SoundEvent? FindOwnEvent(string name)
    {
        foreach (var each in events)
            if (each.name == name) return each;
        return null;
    }

    internal override void JoinPlay() => All.Add(this);
    internal override void LeavePlay() => All.Remove(this);
}
