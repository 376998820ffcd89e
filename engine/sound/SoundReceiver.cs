namespace Brondelix.Engine;

/// Comes with templates and answers events in its own way: the same step event sounds different on each character.
public class SoundReceiver : Behaviour
{
    public SoundEvent[] events = [];         // names that aren't here sound as they do everywhere

    /// The origin only serves the makers' log.
    public void Fire(string? name, string? origin = null) => throw new NotImplementedException();
}
