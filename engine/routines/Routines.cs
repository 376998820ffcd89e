/*
 * Keeps each routine in a track and hands out handles of slot and generation, which go stale when
 * the track is freed. `Start` with steps runs them at once up to the first real wait; `BeginWait`
 * then files the handle in one of three lists or with the routine it waits for. The resume methods
 * call `Advance` for those that are due, and `End` frees the track. Stopping removes nothing from
 * the lists: `Resume` drops handles that `Find` no longer matches.
 */
namespace Brondelix.Engine;

/// Runs the routines of all components. What a routine waits for decides at which point of the frame it continues.
internal static class Routines
{
    static readonly List<RoutineTrack> tracks = new();
    static readonly Queue<RoutineTrack> free = new();
    static List<Routine> waitingForFrame = new(), waitingForStep = new(), waitingForFrameEnd = new(), resuming = new();
    const int SpareTrackCount = 64;   // free slots that stay unused for a while, so that old handles still know how their routine ended

    public static Routine Start(Component host, IEnumerator<Wait> steps)
    {
        if (!host.Object.InPlay || host.IsGone) return default;
        var track = Begin(host);
        track.Steps = steps;
        // Taken before `Advance`, which may run the routine to its end: that raises the
        // generation, and a handle made afterwards would belong to the slot's next routine.
        var handle = track.Handle;
        Advance(track);
        return handle;
    }

    public static Routine Start(Component host, Action then, in Wait time)
    {
        if (!host.Object.InPlay || host.IsGone) return default;
        var track = Begin(host);
        track.Then = then;
        var handle = track.Handle;
        BeginWait(track, time);
        return handle;
    }

    static RoutineTrack Begin(Component host)
    {
        var track = AllocateTrack();
        track.Host = host;
        track.Next = host.FirstRoutine;
        track.Previous = null;
        if (track.Next is not null) track.Next.Previous = track;
        host.FirstRoutine = track;
        return track;
    }

    /// <summary>
    /// With 64 free slots a new track is made; with 65 the oldest is reused, so at least 64 others
    /// were freed after it. Tracks are never removed, because a slot is an index into `tracks`.
    /// </summary>
    static RoutineTrack AllocateTrack()
    {
        if (free.Count > SpareTrackCount) return free.Dequeue();
        var track = new RoutineTrack(tracks.Count);
        tracks.Add(track);
        return track;
    }

    public static bool IsRunning(Routine routine) => Find(routine) is { MustStop: false };

    static RoutineTrack? Find(Routine routine) =>
        routine.Generation != 0 && tracks[routine.Slot] is var track && track.Generation == routine.Generation ? track : null;

    public static void Stop(Routine routine)
    {
        if (Find(routine) is { } track) Stop(track);
    }

    /// <summary>
    /// Runs no routine code, as `End` leaves the waiters alone after a stop. So the lists that both
    /// `StopAll` methods walk through don't gain routines or components meanwhile.
    /// </summary>
    static void Stop(RoutineTrack track)
    {
        if (track.IsExecuting) track.MustStop = true;     // the routine's code is running right now: it ends at its next wait
        else End(track, true);
    }

    public static void StopAll(Component host)
    {
        for (var track = host.FirstRoutine; track is not null;)
        {
            var next = track.Next;
            Stop(track);
            track = next;
        }
    }

    public static void StopAll(SceneObject of)
    {
        foreach (var component in of.components) StopAll(component);
    }

    public static void ResumeInFrame() => Resume(ref waitingForFrame);
    public static void ResumeAfterStep() => Resume(ref waitingForStep);
    public static void ResumeAtEndOfFrame() => Resume(ref waitingForFrameEnd);

    /// <summary>
    /// All three kinds of wait share `resuming` as their empty spare list; the old list is cleared
    /// and becomes the next spare. One `Resume` must end before another begins, or two kinds would
    /// fill the same list.
    /// </summary>
    static void Resume(ref List<Routine> waiting)
    {
        if (waiting.Count == 0) return;
        var now = waiting;
        waiting = resuming;               // routines that begin to wait meanwhile are checked next time
        foreach (var routine in now)
        {
            if (Find(routine) is not { } track) continue;
            if (IsDue(track)) Advance(track);
            else waiting.Add(routine);
        }
        now.Clear();
        resuming = now;
    }

    static bool IsDue(RoutineTrack track)
    {
        if (track.Kind is WaitKind.NextStep or WaitKind.EndOfFrame) return true;
        // A wait never ends in the frame it began in, so even `Seconds(0)` lasts until the next
        // one.
        if (track.BegunInFrame == Clock.Frame) return false;
        switch (track.Kind)
        {
            case WaitKind.Seconds: return Clock.ExactNow + Clock.Tolerance >= track.Due;
            case WaitKind.RealSeconds: return Clock.RealNow + Clock.Tolerance >= track.Due;
            case WaitKind.Operation: return ((Operation)track.Content!).IsDone;
            case WaitKind.Until:
                var before = HookContext.Enter(track.Host!);
                try { return ((Func<bool>)track.Content!)(); }
                catch (Exception error)
                {
                    Log.Exception(error, track.Host);
                    End(track, true);
                    return false;
                }
                finally { HookContext.Leave(before); }
            default: return true;
        }
    }

    static void Advance(RoutineTrack track)
    {
        bool ended = false;
        var before = HookContext.Enter(track.Host!);
        track.IsExecuting = true;
        try
        {
            while (!ended && !track.MustStop)
            {
                if (track.Then is { } then)
                {
                    then();
                    ended = true;
                }
                else if (track.Steps!.MoveNext())
                {
                    // When `BeginWait` returns false, the loop goes straight to the next
                    // `MoveNext`, which is the nested iterator's if one was just put in `Steps`. A
                    // routine that has stopped itself doesn't register its wait.
                    if (track.MustStop || BeginWait(track, track.Steps.Current)) break;
                }
                else if (track.OuterSteps.Count > 0) track.Steps = track.OuterSteps.Pop();
                else ended = true;
            }
        }
        catch (Exception error)
        {
            Log.Exception(error, track.Host);
            track.MustStop = true;
        }
        HookContext.Leave(before);
        track.IsExecuting = false;
        // If the very call in which a routine stops itself also completes it, it counts as
        // finished and its waiters go on. After an exception `ended` is still false, so it counts
        // as stopped.
        if (ended || track.MustStop) End(track, track.MustStop && !ended);
    }

    /// Returns false when there is nothing to wait for and the routine continues at once.
    static bool BeginWait(RoutineTrack track, in Wait wait)
    {
        track.Kind = wait.Kind;
        track.Content = wait.Content;
        track.BegunInFrame = Clock.Frame;
        switch (wait.Kind)
        {
            case WaitKind.Iterator:
                if (wait.Content is null) return false;
                track.OuterSteps.Push(track.Steps!);
                track.Steps = (IEnumerator<Wait>)wait.Content;
                return false;
            case WaitKind.Routine:
                // The handle goes into none of the three lists: the other routine's `End` advances
                // it. If that one was stopped already, nothing is registered, and this routine
                // stays until it is stopped too.
                if (Find(wait.Routine) is { } other) (other.WaitingRoutines ??= new()).Add(track.Handle);
                else if (!WasStopped(wait.Routine)) return false;
                return true;
            case WaitKind.Operation when wait.Content is null or Operation { IsDone: true }:
                return false;
            case WaitKind.NextStep: waitingForStep.Add(track.Handle); return true;
            case WaitKind.EndOfFrame: waitingForFrameEnd.Add(track.Handle); return true;
            case WaitKind.Seconds: track.Due = Clock.ExactNow + wait.Time; break;
            case WaitKind.RealSeconds: track.Due = Clock.RealNow + wait.Time; break;
        }
        waitingForFrame.Add(track.Handle);
        return true;
    }

    /// <summary>
    /// There is one bit per `generation &amp; 63`, so the answer holds until the slot has been
    /// freed 64 more times: generation 70 overwrites the bit of generation 6.
    /// </summary>
    static bool WasStopped(Routine routine) => routine.Generation != 0 && tracks[routine.Slot].WasStopped(routine.Generation);

    static void End(RoutineTrack track, bool stopped)
    {
        if (track.Previous is null) track.Host!.FirstRoutine = track.Next;
        else track.Previous.Next = track.Next;
        if (track.Next is not null) track.Next.Previous = track.Previous;
        // Detached before the track is freed, or the slot's next routine would inherit the
        // waiters. They advance last, when the track is fully released, because their code may
        // start or stop routines.
        var waiting = track.WaitingRoutines;
        track.WaitingRoutines = null;
        track.Free(stopped);
        free.Enqueue(track);
        if (stopped || waiting is null) return;
        foreach (var routine in waiting)
            if (Find(routine) is { } waiter) Advance(waiter);
    }
}
