namespace Brondelix.Engine;

/// A piece of behaviour or data on a scene object. Its hooks run at the fixed places of a frame.
public abstract partial class Component : EngineObject
{
    SceneObject? owner;
    internal readonly ComponentKind Hooks;
    internal readonly long Born;             // creation order: hooks of one place run in it
    internal bool Woken, HasJoined, IsOn, StartWaits, Started;
    internal Hooks Listed, Live;             // the phases whose lists hold it, and those that serve it
    internal RoutineTrack? FirstRoutine;
    internal int SeenReports;                // how many visible renderers it has been told of

    protected Component()
    {
        Hooks = ComponentKind.Of(GetType());
        Born = ComponentKind.NextBirth();
    }

    /// The scene object that carries this component.
    public SceneObject Object => owner!;

    public Transform Transform => owner!.Transform;

    /// A component is named like its object.
    public override string Name { get => owner is { } o ? o.Name : ""; set => owner!.Name = value; }

    public string Tag { get => owner!.Tag; set => owner!.Tag = value; }

    public int Layer { get => owner!.Layer; set => owner!.Layer = value; }

    /// Whether the component itself is switched on, whatever its object says.
    internal virtual bool SwitchedOn => true;

    /// Switched on, on an active object.
    public bool IsOnAndActive => SwitchedOn && owner!.ActiveInHierarchy;

    internal void Attach(SceneObject to)
    {
        owner = to;
        to.Hear(Hooks.Has);
    }

    // What the engine's own components hear before the hooks of game code.
    internal virtual void Added() { }
    internal virtual void JoinPlay() { }                            // before any OnEnabled of what is switched on together
    internal virtual void LeavePlay() { }                           // just after OnDisabled
    internal virtual void Removed() { }                             // for good, just after OnDestroyed
    internal virtual void LayerChanged() { }
    internal virtual void ParentChanged(bool keptWorld) { }         // of its own object
    internal virtual void PlaceChanged(Transform written, Moved parts) { }   // see Transform.Watch

    public T? Get<T>() where T : class => owner!.Get<T>();
    public T? GetBelow<T>(bool inactiveToo = false) where T : class => owner!.GetBelow<T>(inactiveToo);
    public T? GetAbove<T>() where T : class => owner!.GetAbove<T>();
    public void GetAll<T>(List<T> into) where T : class => owner!.GetAll(into);
    public void GetAllBelow<T>(List<T> into, bool inactiveToo = false) where T : class => owner!.GetAllBelow(into, inactiveToo);

    /// Starts a routine on this component. Its first segment runs inside the call.
    public Routine Run(IEnumerator<Wait> steps) => Routines.Start(this, steps);

    /// A routine that waits so many seconds and does one thing. Given an action that is kept, it leaves no garbage.
    public Routine Run(Action then, float after, bool unscaled = false) => Routines.Start(this, then, unscaled ? Wait.RealSeconds(after) : Wait.Seconds(after));

    public void Stop(Routine routine) => Routines.Stop(routine);

    /// Stops every routine of this component; one of them may be the caller and then finishes its segment.
    public void StopRoutines() => Routines.StopAll(this);

    /// Calls a public method by name after a delay in scaled seconds, on inactive objects too.
    public void CallLater(string method, float delay, float repeatEvery = 0) => DelayedCalls.Add(this, method, delay, repeatEvery);

    /// Drops the waiting calls of that name, or all of them.
    public void CancelCalls(string? method = null) => DelayedCalls.Cancel(this, method);

    public bool IsCallWaiting(string? method = null) => DelayedCalls.IsWaiting(this, method);
}
