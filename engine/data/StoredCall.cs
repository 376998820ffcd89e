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

public static class StoredCalls
{
    /// One after the other. Those that hold no argument of their own are given the value.
    public static void Run(this List<StoredCall>? calls, object? value = null)
    {
        for (int i = 0; i < calls?.Count; i++)
            if (calls[i].target != null) Members.TryCall(calls[i].target!, calls[i].method, calls[i].argument ?? value);
    }
}
