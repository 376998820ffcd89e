/// Parameters that exist once, loaded on first use by the name of their type.
public abstract class SingletonScriptableObject<T> : Asset where T : Asset
{
    static readonly int slot = Singletons.NewSlot();

    public static T Instance
    {
        get
        {
            if (Singletons.Instances[slot] == null) Singletons.Instances[slot] = Resources.Load<T>(typeof(T).Name);
            return (T)Singletons.Instances[slot];
        }
    }

    public override void OnLoaded() => Singletons.Instances[slot] = this;
}
