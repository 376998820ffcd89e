namespace Brondelix.Engine;

/// One state of a script: its actions, and the states that may follow.
public sealed class ScriptState
{
    public string name = "";
    public List<ScriptAction> actions = new();
    public Dictionary<string, string> transitions = new();      // from an event to the name of the next state

    internal bool HasFinished => actions.TrueForAll(static action => action.HasFinished);
    internal bool RunsEachFrame => actions.Exists(static action => action.RunsEachFrame);
}
