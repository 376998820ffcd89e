/// The points to which a boss may teleport.
public class TargetObjectsManager : SingletonNoEdit<TargetObjectsManager>
{
    readonly List<Transform> targetObjects = new();

    public void AddTarget(Transform target)
    {
        if (target != null) targetObjects.AddUniqueList(target);
    }

    public void RemoveTarget(Transform target) => targetObjects.Remove(target);
    public void Clear() => targetObjects.Clear();

    /// Returns a new list.
    public List<Transform> GetAllTargets()
    {
        targetObjects.RemoveNull();
        return [.. targetObjects];
    }
}
