namespace Brondelix.Engine;

/// Comes with templates and answers events in its own way: the same step event sounds different on each character.
/// An object has one at most.
public class SoundReceiver : Behaviour
{
    internal static readonly List<SoundReceiver> All = new();

    public SoundEvent[] events = [];         // names that aren't here sound as they do everywhere

    /// The origin only serves the makers' log.
    public void Fire(string? name, string? origin = null) => Audio.FireAt(this, name, origin);

    internal SoundEvent? OwnAnswer(string name)
    {
        foreach (var each in events)
            if (each.name == name) return each;
        return null;
    }

    internal override void JoinPlay() => All.Add(this);
    internal override void LeavePlay() => All.Remove(this);
}
