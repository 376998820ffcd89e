namespace Brondelix.Engine;

/// A call that is stored as data in a level or a control: a target, a public method and at most one value.
public sealed class StoredCall
{
    public EngineObject? target;
    public string method = "";
    public object? argument;        // a number, a flag, a text or an object

    public StoredCall() { }

    public StoredCall(EngineObject target, string method, object? argument = null) =>
        (this.target, this.method, this.argument) = (target, method, argument);

    /// Does nothing if the target is missing or has no such method.
    public void Run()
    {
        if (target != null) Members.TryCall(target, method, argument);
    }
}

public static class StoredCalls
{
    /// Runs the calls in order. Those without an argument of their own get this value.
    public static void Run(this List<StoredCall>? calls, object? value = null)
    {
        for (int i = 0; i < calls?.Count; i++)
            if (calls[i].target != null) Members.TryCall(calls[i].target!, calls[i].method, calls[i].argument ?? value);
    }
}
