namespace Brondelix.Engine;

/// Runs a visual script: states that wait for events, act, and share variables.
// later: the states, and what an event starts.
public class ScriptMachine : Behaviour
{
    [Stored] Dictionary<string, object?> variables = new();

    public bool HasVariable(string name) => variables.ContainsKey(name);
    public object? Get(string name) => variables.GetValueOrDefault(name);
    public void Set(string name, object? value) => variables[name] = value;

    public void Send(string happening) { }
}
