namespace Tavik.Helpers;

public static class TavikScriptUtility
{
    /// Whether a script action can safely read the variable.
    public static bool IsSafe(ScriptVariable variable)
    {
        if (!variable.readsVariable || !variable.IsNone && !EngineObject.IsMissing(variable.Value)) return true;
        TavikDebug.DebugLogWarning("FSM variable not safe: " + variable);
        return false;
    }
}
