/// A manager that exists once. If several wake, the last one counts; other code may also set another.
public abstract class SingletonNoEdit<T> : Behaviour where T : Component
{
    static readonly int slot = Singletons.NewSlot();

    public static T singleton { get => (T)Singletons.Instances[slot]; set => Singletons.Instances[slot] = value; }
    public static T singletonNoGet => singleton;

    public override void OnWake() => Singletons.Instances[slot] = this;

    /// Looks the manager up in the loaded scenes and wakes it again.
    public static void FindInstanceInScene()
    {
        singleton = Scenes.FindFirst<T>();
        if (singleton != null) singleton.OnWake();
    }
}

/// Only the first of all components derived from this class stays; the objects of later ones are destroyed after a moment.
public abstract class SingletonNoEdit : Behaviour
{
    static EngineObject _instance;

    public static EngineObject singleton => _instance;

    public override void OnWake()
    {
        if (_instance == null) _instance = this;
        else TavikUtility.RunAfter(DestroySelf, 0.1f);
    }

    public void DestroySelf() => TavikGameObject.Destroy(Object);
}
