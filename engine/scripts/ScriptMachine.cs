namespace Brondelix.Engine;

/// Tells a piece of a level: it is in one state after the other, does what stands there, and goes on when something happens.
public partial class ScriptMachine : Behaviour, IReadsAhead
{
    static Dictionary<string, object?> shared = new();

    public bool restartsOnEnable = true;            // else it goes on where it was switched off
    public List<ScriptState> states = new();        // it begins with the first one

    [Stored] Dictionary<string, ScriptVariable> variables = new();
    bool hasBegun, isStopping, mustStart;

    public bool IsRunning { get; private set; }

    public bool HasVariable(string name) => variables.ContainsKey(name);
    public object? Get(string name) => variables.GetValueOrDefault(name)?.Value;
    public void Set(string name, object? value) => (variables.GetValueOrDefault(name) ?? Variable<object>(name)).Take(value);

    /// What several actions share: one writes it, others read it. It keeps its value when the script begins anew.
    public ScriptVariable<T> Variable<T>(string name)
    {
        if (variables.GetValueOrDefault(name) is ScriptVariable<T> known) return known;
        var made = new ScriptVariable<T> { name = name };
        if (variables.TryGetValue(name, out var untyped)) made.Take(untyped.Value);
        variables[name] = made;
        return made;
    }

    internal bool Knows(ScriptVariable variable) => variables.ContainsValue(variable);

    // Variables that all scripts share.
    public static bool HasShared(string name) => shared.ContainsKey(name);
    public static void SetShared(string name, object? value) => shared[name] = value;
    public static Dictionary<string, object?> CopyShared() => new(shared);
    public static void RestoreShared(Dictionary<string, object?> values) => shared = new(values);

    public IEnumerator<Wait> ReadAhead()
    {
        foreach (var each in states)
            foreach (var action in each.actions)
                if (action is IReadsAhead reader) yield return Wait.For(reader.ReadAhead());
    }

    public override void OnWake() => Preprocess();

    /// Does ahead of time what its first start would have to do.
    public virtual void Preprocess()
    {
        foreach (var each in states)
            foreach (var action in each.actions)
            {
                if (action.Machine == this) continue;
                action.Machine = this;
                Call(action, Hook.Wake);
            }
    }

    /// The script enters its first state.
    protected virtual void Begin()
    {
        if (states.Count == 0) return;
        Preprocess();
        MoveTo(states[0]);
    }

    /// Unless it runs already, or is switched off.
    public void Start()
    {
        mustStart = isStopping;
        if (IsRunning || isStopping || !IsOnAndActive) return;
        bool begins = restartsOnEnable || !hasBegun;
        IsRunning = hasBegun = true;
        if (begins) Begin();
        Enter();
        FollowEvents();
    }

    /// It leaves its state, and its actions end what outlives theirs. Who starts it from there waits until all have.
    public void Stop()
    {
        if (!IsRunning) return;
        IsRunning = false;
        isStopping = true;
        frames.Stop();
        Leave();
        if (next is not null) MoveTo(next);
        if (state is not null)
            foreach (var each in states)
                foreach (var action in each.actions)
                {
                    action.StopLasting();
                    Call(action, Hook.Stop);
                }
        isStopping = false;
        if (mustStart) Start();
    }

    /// Switched on, and from its first state.
    public void Restart()
    {
        Stop();
        hasBegun = false;
        Enabled = true;
        Start();
    }

    // The first time, all that came with it starts before it: its first state may be about them.
    public override void OnEnabled()
    {
        if (Started || hasBegun) Start();
    }

    public override void OnStart() => Run(BeginWithTheOthers());

    IEnumerator<Wait> BeginWithTheOthers()
    {
        yield return Wait.EndOfFrame;
        Start();
    }

    public override void OnDisabled() => Stop();
}
