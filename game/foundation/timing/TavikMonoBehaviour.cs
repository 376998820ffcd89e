namespace Tavik.Helpers;

/// Runs a tree of routines as one, so that nested ones and skippable waits cost no frame.
/// With a budget, long work pauses for a frame when it has used up its steps or seconds of real time.
public static class TavikMonoBehaviour
{
    const string StartedRoutineError = "RunCoroutineWithoutYields can not be used with an IEnumerator that calls StartCoroutine inside itself.";

    public static Routine StartCoroutineFast(Component _Behaviour, IEnumerator<Wait> _Enumerator) =>
        _Behaviour.Run(HandleCoroutineFast(_Enumerator));

    public static Routine StartCoroutineFast(Component _Behaviour, IEnumerator<Wait> _Enumerator, int _IterationThreshold) =>
        _Behaviour.Run(HandleCoroutineFast(_Enumerator, _IterationThreshold));

    public static Routine StartCoroutineFast(Component _Behaviour, IEnumerator<Wait> _Enumerator, float _DurationThreshold) =>
        _Behaviour.Run(HandleCoroutineFast(_Enumerator, _DurationThreshold));

    public static IEnumerator<Wait> HandleCoroutineFast(IEnumerator<Wait> _Enumerator) =>
        Flatten(_Enumerator, int.MaxValue, float.PositiveInfinity);

    public static IEnumerator<Wait> HandleCoroutineFast(IEnumerator<Wait> _Enumerator, int _IterationThreshold) =>
        Flatten(_Enumerator, _IterationThreshold, float.PositiveInfinity);

    public static IEnumerator<Wait> HandleCoroutineFast(IEnumerator<Wait> _Enumerator, float _DurationThreshold) =>
        Flatten(_Enumerator, int.MaxValue, _DurationThreshold);

    static IEnumerator<Wait> Flatten(IEnumerator<Wait> active, int mostSteps, float mostSeconds)
    {
        var outer = new Stack<IEnumerator<Wait>>();
        int steps = 0;
        double since = Clock.WallTime;
        while (true)
        {
            if (!active.MoveNext())
            {
                if (!outer.TryPop(out active)) yield break;
                continue;
            }
            steps++;
            var wait = active.Current;
            if (!TrySkip(wait, ref active, outer)) yield return wait;
            else if (steps > mostSteps || mostSeconds < float.PositiveInfinity && Clock.WallTime - since > mostSeconds) yield return Wait.NextFrame;
            else continue;
            steps = 0;
            since = Clock.WallTime;
        }
    }

    /// Runs everything during the call, without any waits.
    public static void ExecuteCoroutineFast(Component _Behaviour, IEnumerator<Wait> _Enumerator)
    {
        var outer = new Stack<IEnumerator<Wait>>();
        outer.Push(_Enumerator);
        while (outer.TryPop(out var active))
            while (active.MoveNext()) TrySkip(active.Current, ref active, outer);
    }

    // Returns whether to go on without waiting. A nested routine takes over at once.
    static bool TrySkip(in Wait wait, ref IEnumerator<Wait> active, Stack<IEnumerator<Wait>> outer)
    {
        switch (wait.Kind)
        {
            case WaitKind.FrameUnlessRunAtOnce: return true;
            case WaitKind.Routine: throw new InvalidOperationException(StartedRoutineError);
            case WaitKind.Iterator:
                if (wait.Content is not IEnumerator<Wait> nested) return true;
                outer.Push(active);
                active = nested;
                return true;
            default: return false;
        }
    }
}

/// A wait of one frame that `StartCoroutineFast` doesn't skip.
public static class NonRedeemableWait
{
    public static Wait Instance => Wait.NextFrame;
}

/// A wait of one frame that `StartCoroutineFast` skips.
public static class RedeemableWait
{
    public static Wait Instance => Wait.FrameUnlessRunAtOnce;
}
