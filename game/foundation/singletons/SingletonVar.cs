/// For components that can't derive from a singleton base class.
/// Only the first component of its type stays; the objects of later ones are destroyed after a moment.
public class SingletonVar<T> where T : Component
{
    static readonly int slot = Singletons.NewSlot();

    public SingletonVar(T instanceParam)
    {
        if (GetInstance() == null) Singletons.Instances[slot] = instanceParam;
        else TavikUtility.RunAfter(() => DestroySelf(instanceParam), 0.1f);
    }

    public T GetInstance() => (T)Singletons.Instances[slot];

    public void DestroySelf(T instanceParam)
    {
        if (instanceParam != null) TavikGameObject.Destroy(instanceParam.Object);
    }
}
