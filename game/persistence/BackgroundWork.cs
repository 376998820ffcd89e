/// Runs slow work, such as writing to the disk, on another thread, one piece after the other.
/// The end of each piece is reported in a later frame. The game doesn't quit before all work is done.
public class BackgroundWork : Behaviour
{
    readonly Queue<(Task<Exception> Work, Action<Exception> Done)> pending = new();
    Task last = Task.CompletedTask;

    public override void OnWake() => App.Quitting += FinishAll;

    /// `done` gets the exception that the work threw, or null.
    public void Do(Action work, Action<Exception> done)
    {
        bool isAtOnce = Clock.IsStepped || App.IsQuitting;      // if the clock only advances with the frames, the work is done right now, so that a slow disk can't change in which frame it ends
        if (isAtOnce) last.Wait();
        var task = isAtOnce ? Task.FromResult(Try(work)) : last.ContinueWith(_ => Try(work), TaskScheduler.Default);
        last = task;
        pending.Enqueue((task, done));
        if (App.IsQuitting) FinishAll();
    }

    public override void OnFrame()
    {
        for (int due = pending.Count; due > 0 && pending.TryPeek(out var next) && next.Work.IsCompleted; due--) ReportNext();
    }

    public override void OnDestroyed()
    {
        App.Quitting -= FinishAll;
        last.Wait();
    }

    public void FinishAll()
    {
        while (pending.Count > 0) ReportNext();
    }

    void ReportNext()
    {
        var (work, done) = pending.Dequeue();
        done(work.Result);
    }

    static Exception Try(Action work)
    {
        try { work(); }
        catch (Exception error) { return error; }
        return null;
    }
}
