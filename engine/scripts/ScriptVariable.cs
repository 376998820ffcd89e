namespace Brondelix.Engine;

/// A value that a visual script reads: written down in the action, or taken from a variable of the script.
public abstract class ScriptVariable
{
    /// Whether the value is taken from a variable, not written down.
    public bool readsVariable;

    /// Whether no value was given.
    public virtual bool IsNone => false;

    public abstract object? Value { get; }

    /// Sets the value, which must fit the variable's type.
    public virtual void SetValue(object? value) { }
}

/// A parameter of an action: a value written down (`speed = 5`), or a `ScriptMachine.Variable` shared by all actions that name it, or nothing.
public sealed class ScriptVariable<T> : ScriptVariable
{
    public string name = "";
    public T value = default!;

    public ScriptVariable() => readsVariable = true;

    public override bool IsNone => readsVariable && name == "";
    public override object? Value => value;

    /// Stores a result, if the script asked for it.
    public void Store(T result)
    {
        if (!IsNone) value = result;
    }

    public override void SetValue(object? value) => this.value = value is null ? default! : (T)value;

    public override string ToString() => name;

    public static implicit operator ScriptVariable<T>(T value) => new() { readsVariable = false, value = value };
}
