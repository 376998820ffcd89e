/// A condition that tests each target in a list. With an empty list, its own object is the target.
/// A subclass registers in `OnEnabled` how it tests each kind of target, and then calls the base method.
public abstract class ReferenceSwitchCondition : SwitchCondition, ITargeting
{
    public bool triggerOnlyOnce;                    // misnamed. On: the condition stays on while the test passes. Off: it only pulses, each time the result of the test changes
    public bool needAllToRespectCondition;
    public EngineObject[] references = [];          // objects, components, or a `Reference` that stands for many

    readonly CallbacksByType<Action<EngineObject>> enableCallback = new(), disableCallback = new();
    readonly CallbacksByType<Func<EngineObject, bool>> respectsConditionCallback = new();
    bool wasConditionRespected;

    /// The types that `references` may contain.
    public abstract Type[] CompatibleTypes { get; }

    EngineObject[] ITargeting.Targets => references;

    /// A destroyed target isn't tested: it counts as `whenGone`.
    protected void SetTest<T>(Func<T, bool> test, bool whenGone = false) where T : EngineObject =>
        respectsConditionCallback.Set(typeof(T), target => target == null ? whenGone : test((T)target));

    /// Lets a condition listen to its targets while it is enabled.
    protected void SetWatcher<T>(Action<T> begin, Action<T> end) where T : EngineObject
    {
        enableCallback.Set(typeof(T), target => begin((T)target));
        disableCallback.Set(typeof(T), target => end((T)target));
    }

    public override void OnEnabled()
    {
        wasConditionRespected = false;
        if (references is not { Length: > 0 }) references = [Object];
        if (!enableCallback.Has(typeof(Reference))) SetWatcher<Reference>(EnableReference, DisableReference);
        if (!respectsConditionCallback.Has(typeof(Reference))) SetTest<Reference>(ReferenceRespectsCondition);
        foreach (var target in references) EnableRef(target);
    }

    public void EnableRef(EngineObject target)
    {
        if (target != null) enableCallback.For(target)?.Invoke(target);
    }

    public void EnableReference(Reference reference)
    {
        var members = reference.References;
        for (int i = 0; i < members.Count; i++) EnableRef(members[i]);
        reference.AddEvent += EnableRef;
    }

    public override void OnFrame() => Poll();

    protected void Poll()
    {
        if (!IsOnAndActive || MeetsCondition(references) == wasConditionRespected) return;
        wasConditionRespected = !wasConditionRespected;
        OnConditionChanged(wasConditionRespected, !triggerOnlyOnce);
    }

    public bool RespectsCondition(EngineObject target) => respectsConditionCallback.For(target) is { } test && test(target);

    public bool ReferenceRespectsCondition(Reference reference) => reference != null && MeetsCondition(reference.References);

    bool MeetsCondition(IReadOnlyList<EngineObject> targets)
    {
        int count = targets.Count;
        for (int i = 0; i < count; i++)
            if (RespectsCondition(targets[i]) != needAllToRespectCondition) return !needAllToRespectCondition;
        return count > 0 && needAllToRespectCondition;
    }

    public override void OnDisabled()
    {
        foreach (var target in references) DisableRef(target);
        enableCallback.Clear();
        disableCallback.Clear();
        respectsConditionCallback.Clear();
    }

    public void DisableRef(EngineObject target)
    {
        if (target != null) disableCallback.For(target)?.Invoke(target);
    }

    public void DisableReference(Reference reference) => reference.AddEvent -= EnableRef;
}
