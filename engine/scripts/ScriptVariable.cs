namespace Brondelix.Engine;

/// A value that a visual script reads: written down in the action, or taken from a variable of the script.
public abstract class ScriptVariable
{
    /// Taken from a variable, not written down.
    public bool isVariable;

    /// Nothing was given.
    public virtual bool IsNone => false;

    public abstract object? Value { get; }

    /// Whatever its type: the value must fit.
    public virtual void Take(object? value) { }
}

/// A parameter of an action. It is written down (`speed = 5`), or one of `ScriptMachine.Variable`, which all share who name it, or not given at all.
public sealed class ScriptVariable<T> : ScriptVariable
{
    public string name = "";
    public T value = default!;

    public ScriptVariable() => isVariable = true;

    public override bool IsNone => isVariable && name == "";
    public override object? Value => value;

    /// Keeps a result, if it was asked for.
    public void Store(T result)
    {
        if (!IsNone) value = result;
    }

    public override void Take(object? value) => this.value = value is null ? default! : (T)value;

    public override string ToString() => name;

    public static implicit operator ScriptVariable<T>(T value) => new() { isVariable = false, value = value };
}
