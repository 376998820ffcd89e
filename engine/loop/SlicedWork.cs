namespace Brondelix.Engine;

/// Work in small steps, each of which tells its progress: over several frames under a budget,
/// or at once when somebody can't wait.
internal sealed class SlicedWork(IEnumerator<float> steps, Operation operation)
{
    // In place of a progress: another thread is at it, and there is nothing to do in this frame. Shares of it are the same.
    const float Pause = float.NaN;

    const int MostWait = 3;         // milliseconds of a frame for the other thread: most of what it does takes no longer

    static readonly List<SlicedWork> waiting = new();

    bool pauses;

    /// Runs with the frames from now on.
    public static T Start<T>(IEnumerator<float> steps, T operation) where T : Operation
    {
        waiting.Add(new(steps, operation));
        return operation;
    }

    /// Steps that leave something long to another thread, which must touch nothing that frames use. Who is urgent waits for it.
    /// A stepped game does it at once, so that it takes the same frames in every run.
    public static IEnumerable<float> Aside(Action work, Func<bool> isUrgent)
    {
        if (Clock.IsStepped || isUrgent())
        {
            work();
            yield break;
        }
        var task = Task.Run(work);
        while (Task.WaitAny([task], MostWait) < 0 && !isUrgent()) yield return Pause;
        task.GetAwaiter().GetResult();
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
            if (work.pauses && Clock.Real >= end) return;
            if (!work.IsDone) continue;         // held back, or it pauses
            waiting.Remove(work);
            i--;
        }
    }

    bool IsDone => operation.IsDone;

    /// False when it is done, held back or pauses.
    bool Step()
    {
        pauses = false;
        if (operation.IsDone || operation.Progress >= Operation.HeldProgress && !operation.MayFinish) return false;
        try
        {
            if (!steps.MoveNext()) operation.Finish();
            else if (pauses = float.IsNaN(steps.Current)) return false;
            else operation.Progress = Math.Max(operation.Progress, steps.Current);
        }
        catch (Exception error) { operation.Finish(error); }
        return !operation.IsDone;
    }
}
