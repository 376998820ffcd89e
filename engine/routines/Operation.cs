namespace Brondelix.Engine;

/// Work that takes several frames: loading or unloading a scene, a bundle, an asset.
public class Operation
{
    internal const float HeldProgress = 0.9f;
    Action<Operation>? whenDone;

    /// 0 to 1; stays at 0.9 while `MayFinish` is off.
    public float Progress { get; internal set; }

    public bool IsDone { get; private set; }

    /// What went wrong, if anything did; a failed operation is done too.
    public Exception? Error { get; private set; }

    /// While this is off, the work stops just before its result takes effect.
    public bool MayFinish { get; set; } = true;

    /// Called once at the end; a handler added after the end is called at once.
    public event Action<Operation> Done
    {
        add { if (IsDone) value(this); else whenDone += value; }
        remove => whenDone -= value;
    }

    internal void Finish(Exception? error = null)
    {
        if (IsDone) return;
        (IsDone, Progress, Error) = (true, 1, error);
        var callbacks = whenDone;
        whenDone = null;
        if (callbacks is null) return;
        foreach (Action<Operation> callback in callbacks.GetInvocationList())
        {
            try { callback(this); }
            catch (Exception inCallback) { Log.Exception(inCallback, null); }
        }
    }
}

/// An operation with a result.
public class Operation<T> : Operation where T : class
{
    public T? Result { get; internal set; }

    internal static Operation<T> FromResult(T? result)
    {
        var operation = new Operation<T> { Result = result };
        operation.Finish();
        return operation;
    }
}
