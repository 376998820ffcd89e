namespace Brondelix.Engine;

/// Work in small steps, each of which tells its progress: over several frames under a budget,
/// or at once when somebody can't wait.
internal sealed class SlicedWork(IEnumerator<float> steps, Operation operation)
{
    static readonly List<SlicedWork> waiting = new();

    /// Runs with the frames from now on.
    public static T Start<T>(IEnumerator<float> steps, T operation) where T : Operation
    {
        waiting.Add(new(steps, operation));
        return operation;
    }

    /// Runs what is waiting, the oldest first, until the frame's share of time is spent.
    public static void Run(double budget)
    {
        if (waiting.Count == 0) return;
        double end = Clock.Real + budget;
        for (int i = 0; i < waiting.Count; i++)
        {
            var work = waiting[i];
            while (work.Step())
                if (Clock.Real >= end) return;
            if (!work.IsDone) continue;         // held back
            waiting.Remove(work);
            i--;
        }
    }

    bool IsDone => operation.IsDone;

    /// False when it is done or held back.
    bool Step()
    {
        if (operation.IsDone || operation.Progress >= Operation.HeldProgress && !operation.MayFinish) return false;
        try
        {
            if (steps.MoveNext()) operation.Progress = Math.Max(operation.Progress, steps.Current);
            else operation.Finish();
        }
        catch (Exception error) { operation.Finish(error); }
        return !operation.IsDone;
    }
}
