/// A manager of which each scene has one. Until it wakes, `singleton` is null; if several wake, the last one counts.
public abstract class SingletonTavik<T> : Behaviour where T : Component
{
    static readonly int slot = Singletons.NewSlot();

    public static T singleton => (T)Singletons.Instances[slot];

    public override void OnWake() => Singletons.Instances[slot] = this;

    /// Looks the manager up in the loaded scenes and wakes it again.
    public static void FindInstanceInScene()
    {
        var found = Scenes.FindFirst<T>();
        Singletons.Instances[slot] = found;
        if (found != null) found.OnWake();
        else if (App.IsPlaying) TavikDebug.DebugLogError("singleton >  " + typeof(T).FullName + " : NOT FOUND, in scenes.");
    }
}
