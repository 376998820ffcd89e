namespace Brondelix.Engine;

/// A value that a visual script reads: written down in the action, or taken from a variable of the script.
// later: the variables themselves.
public abstract class ScriptVariable
{
    /// Taken from a variable, not written down.
    public bool isVariable;

    /// The variable was left empty on purpose.
    public virtual bool IsNone => false;

    public abstract object? Value { get; }
}
