/// An activable that does something to each target in a list. With an empty list, its own object is the target.
/// A subclass registers in `OnEnabled` what it does to each kind of target, and then calls the base method.
public abstract class ReferenceActivable : Activable, ITargeting
{
    public EngineObject[] references = [];          // objects, components, or a `Reference` that stands for many
    public float offsetDelay;                       // seconds from one target to the next

    readonly CallbacksByType<Action<bool, EngineObject>> activationCallbacks = new();
    readonly CallbacksByType<Action<EngineObject>> initCallbacks = new();
    EngineObject[] gameObjectList;

    /// The types that `references` may contain.
    public abstract Type[] CompatibleTypes { get; }

    public EngineObject[] References => references is { Length: > 0 } ? references : gameObjectList ??= [Object];
    EngineObject[] ITargeting.Targets => references;

    /// The types that most subclasses can deal with.
    protected static Type[] ObjectOrComponent<T>() where T : Component => [typeof(SceneObject), typeof(Reference), typeof(T)];

    /// The callback gets true on activation and false on deactivation.
    protected void ActsOn<T>(Action<bool, T> act) where T : EngineObject => activationCallbacks.Set(typeof(T), (activated, target) => act(activated, (T)target));

    /// Acts on a component. The list may name the component itself or the object that it sits on.
    protected void ActsOnComponent<T>(Action<bool, T> act) where T : Component
    {
        ActsOn<SceneObject>((activated, target) =>
        {
            if (target.Get<T>().Is(out var component)) act(activated, component);
        });
        ActsOn(act);
    }

    /// Acts on a component. For an object in the list, that is its first such component, or else the first one below it in the hierarchy.
    protected void ActsOnFirstBelow<T>(Action<bool, T> act) where T : Component
    {
        ActsOn<SceneObject>((activated, target) =>
        {
            if (target.GetBelow<T>().Is(out var component)) act(activated, component);
        });
        ActsOn(act);
    }

    /// Acts on components. For an object in the list, those are all such components on it and below it in the hierarchy.
    protected void ActsOnAllBelow<T>(Action<bool, T> act) where T : Component
    {
        ActsOn<SceneObject>((activated, target) =>
        {
            foreach (var component in target.GetAllBelow<T>()) act(activated, component);
        });
        ActsOn(act);
    }

    /// Calls `prepare` for each target when this component is enabled, and later for each object that is added to a `Reference` among the targets.
    protected void Prepares<T>(Action<T> prepare) where T : EngineObject => initCallbacks.Set(typeof(T), target => prepare((T)target));

    protected void PreparesComponent<T>(Action<T> prepare) where T : Component
    {
        Prepares<SceneObject>(target =>
        {
            if (target.Get<T>().Is(out var component)) prepare(component);
        });
        Prepares(prepare);
    }

    public override void OnEnabled()
    {
        if (!activationCallbacks.Has(typeof(Reference))) ActsOn<Reference>(ActivateReference);
        if (!initCallbacks.Has(typeof(Reference))) Prepares<Reference>(ListenForAdditions);
        foreach (var target in References) Initialize(target);
    }

    void ListenForAdditions(Reference reference)
    {
        reference.AddEvent -= Initialize;
        reference.AddEvent += Initialize;
    }

    public void Initialize(EngineObject target)
    {
        if (this != null && target != null) initCallbacks.For(target)?.Invoke(target);
    }

    public override void Activate() => ActivateReferences(true, References);
    public override void Deactivate() => ActivateReferences(false, References);

    public void ActivateReference(bool activated, Reference reference) => ActivateReferences(activated, [.. reference.References]);

    public void ActivateReferences(bool activated, EngineObject[] targets)
    {
        if (offsetDelay > 0) Run(ActOneByOne(activated, targets));
        else
            foreach (var target in targets) ActOn(activated, target);
    }

    IEnumerator<Wait> ActOneByOne(bool activated, EngineObject[] targets)
    {
        foreach (var target in targets)
        {
            ActOn(activated, target);
            yield return Wait.Seconds(offsetDelay);
        }
    }

    void ActOn(bool activated, EngineObject target)
    {
        if (target != null) activationCallbacks.For(target)?.Invoke(activated, target);
    }
}
