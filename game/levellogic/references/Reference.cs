/// Stands for things that don't exist yet while the level is made, such as heroes or spawned enemies. It can be put into a list of targets.
public abstract class Reference : Behaviour
{
    public event Action<EngineObject> AddEvent;

    /// The reference's own list: copy it before you keep it, or before you change the level while looping over it.
    public abstract IReadOnlyList<EngineObject> References { get; }

    protected void OnAdd(EngineObject added) => AddEvent?.Invoke(added);
}
