/// Stands in a list of targets for things that aren't there while the level is made: the heroes, what a spawner has brought.
public abstract class Reference : Behaviour
{
    public event Action<EngineObject> AddEvent;

    /// The reference's own list: whoever keeps it, or changes the level while walking it, makes a copy.
    public abstract IReadOnlyList<EngineObject> References { get; }

    protected void OnAdd(EngineObject added) => AddEvent?.Invoke(added);
}
