/// Checks whether its targets are broken, whenever one of them breaks.
public class DestructionSwitchCondition : ReferenceSwitchCondition
{
    public override Type[] CompatibleTypes => [typeof(Destructible), typeof(SceneObject), typeof(Reference)];

    public override void OnEnabled()
    {
        WatchWith<Destructible>(Watch, Unwatch);
        WatchWith<SceneObject>(target => Watch(target.Get<Destructible>()), target => Unwatch(target.Get<Destructible>()));
        TestWith<Destructible>(IsBroken, whenGone: true);
        TestWith<SceneObject>(static target => IsBroken(target.Get<Destructible>()), whenGone: true);
        base.OnEnabled();
    }

    public override void OnFrame() { }

    static bool IsBroken(Destructible thing) => thing == null || thing.currentHealth <= 0;

    void Watch(Destructible thing)
    {
        Unwatch(thing);
        if (thing != null) thing.DestroyedEvent += Poll;
    }

    void Unwatch(Destructible thing)
    {
        if (thing != null) thing.DestroyedEvent -= Poll;
    }
}
