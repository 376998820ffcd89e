namespace Brondelix.Engine;

/// Work in small steps, each of which reports its progress. It runs over several frames within a time limit,
/// or all at once if somebody can't wait.
internal sealed class SlicedWork(IEnumerator<float> steps, Operation operation)
{
    // Reported instead of progress while another thread works and this frame has nothing to do. It is NaN, so it stays the same when code multiplies it.
    const float Pause = float.NaN;

    const int LongestWait = 3;      // milliseconds for which a frame waits for the other thread; most work there takes no longer

    static readonly List<SlicedWork> waiting = new();

    bool isWaiting;

    /// Runs the steps over the next frames.
    public static T Start<T>(IEnumerator<float> steps, T operation) where T : Operation
    {
        waiting.Add(new(steps, operation));
        return operation;
    }

    /// Does long work on another thread, so the work mustn't touch anything that frames use. Urgent work holds up the frame until the work is done.
    /// When the game runs frame by frame, as in tests, all work is done at once. Every run then takes the same number of frames.
    public static IEnumerable<float> InBackground(Action work, Func<bool> isUrgent)
    {
        if (Clock.IsStepped || isUrgent())
        {
            work();
            yield break;
        }
        var task = Task.Run(work);
        while (Task.WaitAny([task], LongestWait) < 0 && !isUrgent()) yield return Pause;
        task.GetAwaiter().GetResult();
    }

    /// Runs waiting work, the oldest first, until this frame's time is used up.
    public static void Run(double budget)
    {
        if (waiting.Count == 0) return;
        double end = Clock.WallTime + budget;
        for (int i = 0; i < waiting.Count; i++)
        {
            var work = waiting[i];
            while (work.Step())
                if (Clock.WallTime >= end) return;
            if (work.isWaiting && Clock.WallTime >= end) return;
            if (!work.IsDone) continue;         // held back or paused
            waiting.Remove(work);
            i--;
        }
    }

    bool IsDone => operation.IsDone;

    /// Returns false if the work is done, paused, or held back because the operation may not finish yet.
    bool Step()
    {
        isWaiting = false;
        if (operation.IsDone || operation.Progress >= Operation.HeldProgress && !operation.MayFinish) return false;
        try
        {
            if (!steps.MoveNext()) operation.Finish();
            else if (isWaiting = float.IsNaN(steps.Current)) return false;
            else operation.Progress = Math.Max(operation.Progress, steps.Current);
        }
        catch (Exception error) { operation.Finish(error); }
        return !operation.IsDone;
    }
}
