namespace Brondelix.Engine;

/// Runs a visual script: states that wait for events, act, and share variables.
// later: the states, and what an event starts.
public class ScriptMachine : Behaviour
{
    static Dictionary<string, object?> shared = new();

    [Stored] Dictionary<string, object?> variables = new();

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

    /// Switched on, and from its first state.
    public void Restart() => Enabled = true;        // later: going back to that state.
}
