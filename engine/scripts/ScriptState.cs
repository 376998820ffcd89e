namespace Brondelix.Engine;

/// What a script does in one part of its story, and where that goes on.
public sealed class ScriptState
{
    public string name = "";
    public List<ScriptAction> actions = new();
    public Dictionary<string, string> transitions = new();      // from an event to the state that follows

    internal bool HasFinished => actions.TrueForAll(static action => action.HasFinished);
    internal bool IsLooking => actions.Exists(static action => action.Looks);
}
