using System.Linq.Expressions;
using System.Runtime.CompilerServices;

namespace Brondelix.Engine;

/// A function that is built at run time. Compiling it would hold up a frame for milliseconds, so it is interpreted until another thread has compiled it.
internal sealed class BackgroundCompiled<T> where T : Delegate
{
    volatile T run;

    /// Set `canWait` to false for code that writes into a boxed value: it can't be interpreted, so it must be compiled at once.
    public BackgroundCompiled(Expression<T> code, bool canWait = true)
    {
        bool waits = canWait && !Clock.IsStepped;
        run = code.Compile(preferInterpretation: waits);
        if (waits) Task.Run(() => run = Compile(code));
    }

    public T Run => run;

    /// Finishes the compilation; otherwise the first call would do most of it.
    public static T Compile(Expression<T> code)
    {
        var compiled = code.Compile();
        RuntimeHelpers.PrepareDelegate(compiled);
        return compiled;
    }
}
