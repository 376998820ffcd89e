/// What enemies can aim at.
// later: the registry.
public class TargetObjectsManager : SingletonTavik<TargetObjectsManager>
{
    public void Clear() { }
}
