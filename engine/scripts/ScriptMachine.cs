namespace Brondelix.Engine;

/// Runs a small story in a level: it is in one state at a time, runs that state's actions, and moves on when an event comes.
public partial class ScriptMachine : Behaviour, IPreloads
{
    static Dictionary<string, object?> sharedVariables = new();

    public bool restartsOnEnable = true;            // otherwise the script continues where it was switched off
    public List<ScriptState> states = new();        // the script begins with the first one

    [Stored] Dictionary<string, ScriptVariable> variables = new();
    bool hasBegun, isStopping, mustStart;

    public bool IsRunning { get; private set; }

    public bool HasVariable(string name) => variables.ContainsKey(name);
    public object? Get(string name) => variables.GetValueOrDefault(name)?.Value;
    public void Set(string name, object? value) => (variables.GetValueOrDefault(name) ?? Variable<object>(name)).SetValue(value);

    /// Returns a variable that several actions share: one writes it, others read it. It keeps its value when the script restarts.
    public ScriptVariable<T> Variable<T>(string name)
    {
        if (variables.GetValueOrDefault(name) is ScriptVariable<T> known) return known;
        var made = new ScriptVariable<T> { name = name };
        if (variables.TryGetValue(name, out var untyped)) made.SetValue(untyped.Value);
        variables[name] = made;
        return made;
    }

    internal bool Knows(ScriptVariable variable) => variables.ContainsValue(variable);

    // Variables that all scripts share.
    public static bool HasSharedVariable(string name) => sharedVariables.ContainsKey(name);
    public static void SetSharedVariable(string name, object? value) => sharedVariables[name] = value;
    public static Dictionary<string, object?> CopySharedVariables() => new(sharedVariables);
    public static void RestoreSharedVariables(Dictionary<string, object?> values) => sharedVariables = new(values);

    public IEnumerator<Wait> Preload()
    {
        foreach (var each in states)
            foreach (var action in each.actions)
                if (action is IPreloads reader) yield return Wait.For(reader.Preload());
    }

    public override void OnWake() => PrepareActions();

    /// Wakes all actions that aren't awake yet, so that the first start takes less time.
    public virtual void PrepareActions()
    {
        foreach (var each in states)
            foreach (var action in each.actions)
            {
                if (action.Machine == this) continue;
                action.Machine = this;
                Call(action, Hook.Wake);
            }
    }

    /// Makes the first state the current one. `Start` enters it after that.
    protected virtual void Begin()
    {
        if (states.Count == 0) return;
        PrepareActions();
        MoveTo(states[0]);
    }

    /// Starts the script, unless it is running already or switched off.
    public void Start()
    {
        mustStart = isStopping;
        if (IsRunning || isStopping || !IsOnAndActive) return;
        bool begins = restartsOnEnable || !hasBegun;
        IsRunning = hasBegun = true;
        if (begins) Begin();
        Enter();
        FollowTransitions();
    }

    /// Leaves the state and ends everything that actions have started.
    /// If an action starts the script again meanwhile, the script waits until all actions have ended.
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
                    action.StopScriptRoutine();
                    Call(action, Hook.Stop);
                }
        isStopping = false;
        if (mustStart) Start();
    }

    /// Switches the script on and starts it from its first state.
    public void Restart()
    {
        Stop();
        hasBegun = false;
        Enabled = true;
        Start();
    }

    // The first time, a script starts after everything that was loaded with it, because its first state may need those things.
    public override void OnEnabled()
    {
        if (Started || hasBegun) Start();
    }

    public override void OnStart() => Run(StartAtFrameEnd());

    IEnumerator<Wait> StartAtFrameEnd()
    {
        yield return Wait.EndOfFrame;
        Start();
    }

    public override void OnDisabled() => Stop();
}
