namespace Brondelix.Engine;

/// A piece of behaviour or data on a scene object. Its hooks run at fixed moments of a frame.
public abstract partial class Component : EngineObject
{
    SceneObject? owner;
    internal readonly ComponentKind TypeInfo;
    internal readonly long CreationOrder;    // rises with each new component. In each phase, older components run first, unless `PhaseOrder` says otherwise
    internal bool HasWoken, HasJoinedPlay, IsOn, IsStartPending, Started;
    internal Hooks ListedHooks, ActiveHooks; // phases that have this component in their lists, even if it was just switched off; phases that call it
    internal RoutineTrack? FirstRoutine;
    internal int ReportedRendererCount;      // calls of `OnSeen` so far, minus calls of `OnUnseen`

    protected Component()
    {
        TypeInfo = ComponentKind.Of(GetType());
        CreationOrder = ComponentKind.NextCreationOrder();
    }

    /// The scene object that carries this component.
    public SceneObject Object => owner!;

    public Transform Transform => owner!.Transform;

    /// The name of the component's object.
    public override string Name { get => owner is { } o ? o.Name : ""; set => owner!.Name = value; }

    public string Tag { get => owner!.Tag; set => owner!.Tag = value; }

    public int Layer { get => owner!.Layer; set => owner!.Layer = value; }

    /// Whether the component itself is switched on, even if its object isn't active.
    internal virtual bool SwitchedOn => true;

    /// Whether the component is switched on and its object is active.
    public bool IsOnAndActive => SwitchedOn && owner!.ActiveInHierarchy;

    internal void Attach(SceneObject to)
    {
        owner = to;
        to.AddComponentHooks(TypeInfo.OverriddenHooks);
    }

    // Hooks that only the engine's own components override.
    internal virtual void OnAdded() { }
    internal virtual void JoinPlay() { }                            // called before `OnEnabled`; if several components are switched on together, all of them join first
    internal virtual void LeavePlay() { }                           // just after OnDisabled
    internal virtual void OnRemoved() { }                           // removed for good, just after OnDestroyed
    internal virtual void OnLayerChanged() { }
    internal virtual void OnParentChanged(bool keptWorld) { }                           // its object has a new parent
    internal virtual void OnPlaceChanged(Transform written, TransformChange parts) { }  // see Transform.AddWatcher

    public T? Get<T>() where T : class => owner!.Get<T>();
    public T? GetBelow<T>(bool inactiveToo = false) where T : class => owner!.GetBelow<T>(inactiveToo);
    public T? GetAbove<T>() where T : class => owner!.GetAbove<T>();
    public void GetAll<T>(List<T> into) where T : class => owner!.GetAll(into);
    public void GetAllBelow<T>(List<T> into, bool inactiveToo = false) where T : class => owner!.GetAllBelow(into, inactiveToo);

    /// Starts a routine on this component. Everything before its first wait runs inside the call.
    public Routine Run(IEnumerator<Wait> steps) => Routines.Start(this, steps);

    /// Waits this many seconds, then runs the action. Makes no garbage if the same action is passed each time.
    public Routine Run(Action then, float after, bool unscaled = false) => Routines.Start(this, then, unscaled ? Wait.RealSeconds(after) : Wait.Seconds(after));

    public void Stop(Routine routine) => Routines.Stop(routine);

    /// Stops all routines of this component. If one of them is the caller, it still runs on to its next wait.
    public void StopRoutines() => Routines.StopAll(this);

    /// Calls a public method by name after a delay in scaled seconds, even if the object is inactive.
    public void CallLater(string method, float delay, float repeatEvery = 0) => DelayedCalls.Add(this, method, delay, repeatEvery);

    /// Cancels the waiting calls of this method, or all of them.
    public void CancelCalls(string? method = null) => DelayedCalls.Cancel(this, method);

    public bool IsCallWaiting(string? method = null) => DelayedCalls.IsWaiting(this, method);
}
