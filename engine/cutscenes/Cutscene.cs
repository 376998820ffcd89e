namespace Brondelix.Engine;

/// Tells a scene by itself: it moves things along its tracks and sets off the events below it, each at its time, on scaled time.
/// What the tracks show depends on the time alone: who jumps to the end finds everything as if they had watched.
public class Cutscene : Behaviour
{
    public float length;                       // seconds
    public bool playsAtOnce;                   // as soon as it is there
    public bool isSkippable = true;
    public List<CutsceneTrack> tracks = new();

    CutsceneEvent[]? events;                   // by time, once it is prepared
    int next;                                  // of them
    bool isUnderWay, isFresh;

    /// Seconds since it began.
    public float RunningTime { get; private set; }

    /// False also while it is held.
    public bool IsPlaying { get; private set; }

    /// It has come to its end, by itself or by a jump. Never told while `Play` runs, nor after `Stop`.
    public event EventHandler? Finished;

    public override void OnStart()
    {
        if (playsAtOnce) Play();
    }

    /// Does ahead of time what its first frame would have to do.
    public void Prepare()
    {
        var found = new List<CutsceneEvent>();
        GetAllBelow(found, inactiveToo: true);
        events = [.. found.OrderBy(each => each.time)];
        foreach (var track in tracks) track.Prepare();
    }

    /// From the beginning, or on from where it is held.
    public void Play()
    {
        if (!isUnderWay) Begin();
        IsPlaying = true;
    }

    public void Pause() => IsPlaying = false;

    /// For who has held it: one that is over by now stays so.
    public void GoOn() => IsPlaying = isUnderWay;

    /// For good, and everything stays as it stands.
    public void Stop() => (RunningTime, IsPlaying, isUnderWay) = (0, false, false);

    /// Jumps to the end. What was left out still leaves its mark.
    public void Skip()
    {
        if (!isUnderWay) Begin();
        while (isUnderWay && next < events!.Length) Reach(events[next++], static each => ((CutsceneEvent)each).LeaveOut());
        if (isUnderWay) End();
    }

    public override void OnFrame()
    {
        if (!IsPlaying) return;
        float until = MathF.Min(RunningTime + (isFresh ? 0 : Clock.Delta), length);         // the first frame shows how it begins
        isFresh = false;
        while (IsPlaying && next < events!.Length && events[next].time <= until) Reach(events[next++], static each => ((CutsceneEvent)each).Trigger());
        if (!IsPlaying) return;
        if (until < length) Show(until);
        else End();
    }

    // Switched off on its way it ends whole, or whoever waits for it would do so forever.
    public override void OnDisabled()
    {
        if (!isUnderWay) return;
        bool isGoing = IsOnAndActive;          // for good: nothing is left to be told
        if (isGoing) next = events!.Length;
        Skip();
    }

    void Begin()
    {
        if (events is null) Prepare();
        (next, isUnderWay, isFresh) = (0, true, true);
        foreach (var track in tracks) track.Begin();
        Show(0);
    }

    // An event finds everything as it is at its moment, however long the frame.
    void Reach(CutsceneEvent happening, Action<Component> tell)
    {
        Show(happening.time);
        if (happening != null) Life.Call(happening, tell);
    }

    void Show(float time)
    {
        RunningTime = time;
        foreach (var track in tracks) track.Show(time);
    }

    void End()
    {
        Show(length);
        Stop();
        Finished?.Invoke(this, EventArgs.Empty);
    }
}
