/// Stands for whatever is added to it while the level runs.
public class SimpleReference : Reference
{
    readonly List<EngineObject> references = new();

    public override IReadOnlyList<EngineObject> References => references;

    public void AddReference(EngineObject obj)
    {
        if (references.Contains(obj)) return;
        references.Add(obj);
        OnAdd(obj);
    }

    public void RemoveReference(EngineObject obj) => references.Remove(obj);
    public void ClearReferences() => references.Clear();
}
