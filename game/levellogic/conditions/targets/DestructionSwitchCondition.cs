/// Checks whether its targets are broken, whenever one of them breaks.
public class DestructionSwitchCondition : ReferenceSwitchCondition
{
    public override Type[] CompatibleTypes => [typeof(Destructible), typeof(SceneObject), typeof(Reference)];

    public override void OnEnabled()
    {
        SetWatcher<Destructible>(Watch, Unwatch);
        // Watchers have to be registered before the base call, which starts watching the targets
        // at once.
        SetWatcher<SceneObject>(target => Watch(target.Get<Destructible>()), target => Unwatch(target.Get<Destructible>()));
        SetTest<Destructible>(IsBroken, whenGone: true);
        SetTest<SceneObject>(static target => IsBroken(target.Get<Destructible>()), whenGone: true);
        base.OnEnabled();
    }

    /// <summary>
    /// Left empty to replace the poll of each frame: the test runs when a watched `DestroyedEvent`
    /// fires.
    /// </summary>
    public override void OnFrame() { }

    /// <summary>
    /// An object without a `Destructible` counts as broken.
    /// </summary>
    static bool IsBroken(Destructible thing) => thing == null || thing.currentHealth <= 0;

    void Watch(Destructible thing)
    {
        // The list may name both a thing and its object. Removing first keeps `Poll` subscribed
        // only once.
        Unwatch(thing);
        if (thing != null) thing.DestroyedEvent += Poll;
    }

    void Unwatch(Destructible thing)
    {
        if (thing != null) thing.DestroyedEvent -= Poll;
    }
}
