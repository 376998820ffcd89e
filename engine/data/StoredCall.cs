namespace Brondelix.Engine;

/// A call that a level or a control holds as data: whom, which public method, and at most one value.
public sealed class StoredCall
{
    public EngineObject? target;
    public string method = "";
    public object? argument;        // a number, a flag, a text or an object

    public StoredCall() { }

    public StoredCall(EngineObject target, string method, object? argument = null) =>
        (this.target, this.method, this.argument) = (target, method, argument);

    /// Does nothing when the target is missing or knows no such method.
    public void Run()
    {
        if (target != null) Members.TryCall(target, method, argument);
    }
}
