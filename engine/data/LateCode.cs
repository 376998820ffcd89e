using System.Linq.Expressions;
using System.Runtime.CompilerServices;

namespace Brondelix.Engine;

/// A function that is put together at run time. Compiling one would cost its frame milliseconds: until another thread has done it, calls are interpreted.
internal sealed class LateCode<T> where T : Delegate
{
    volatile T run;

    /// What writes into a boxed value can't be interpreted.
    public LateCode(Expression<T> code, bool canWait = true)
    {
        bool waits = canWait && !Clock.IsStepped;
        run = code.Compile(preferInterpretation: waits);
        if (waits) Task.Run(() => run = Compiled(code));
    }

    public T Run => run;

    /// To the end: else the first call would do the larger part of it.
    public static T Compiled(Expression<T> code)
    {
        var compiled = code.Compile();
        RuntimeHelpers.PrepareDelegate(compiled);
        return compiled;
    }
}
