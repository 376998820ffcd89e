namespace Brondelix.Engine;

/// Runs a visual script: states that wait for events, act, and share variables.
// later: the states, and what an event starts.
public class ScriptMachine : Behaviour
{
    static Dictionary<string, object?> shared = new();

    public bool restartsOnEnable = true;    // else it goes on where it was switched off

    [Stored] Dictionary<string, object?> variables = new();
    [Runtime] bool hasBegun;

    public bool IsRunning { get; private set; }

    public bool HasVariable(string name) => variables.ContainsKey(name);
    public object? Get(string name) => variables.GetValueOrDefault(name);
    public void Set(string name, object? value) => variables[name] = value;

    // Variables that all scripts share.
    public static bool HasShared(string name) => shared.ContainsKey(name);
    public static object? GetShared(string name) => shared.GetValueOrDefault(name);
    public static void SetShared(string name, object? value) => shared[name] = value;
    public static Dictionary<string, object?> CopyShared() => new(shared);
    public static void RestoreShared(Dictionary<string, object?> values) => shared = new(values);

    public void Send(string happening) { }

    /// Does ahead of time what its first start would have to do.
    public virtual void Preprocess() { }

    /// The script enters its first state.
    protected virtual void Begin() { }

    /// Unless it runs already, or is switched off.
    public void Start()
    {
        if (IsRunning || !IsOnAndActive) return;
        bool begins = restartsOnEnable || !hasBegun;
        IsRunning = hasBegun = true;
        if (begins) Begin();
    }

    public void Stop() => IsRunning = false;

    /// Switched on, and from its first state.
    public void Restart()
    {
        Stop();
        hasBegun = false;
        Enabled = true;
        Start();
    }

    public override void OnEnabled() => Start();
    public override void OnDisabled() => Stop();
}
