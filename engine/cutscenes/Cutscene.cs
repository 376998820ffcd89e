namespace Brondelix.Engine;

/// Plays a scripted scene on scaled time: moves things along its tracks and triggers its events when their times come.
/// The tracks depend on the time alone, so a player who skips to the end finds everything as if they had watched.
public class Cutscene : Behaviour
{
    public float length;                       // seconds
    public bool autoplay;                      // starts together with its object
    public bool isSkippable = true;
    public List<CutsceneTrack> tracks = new();

    CutsceneEvent[]? events;                   // sorted by time; null until prepared
    int next;                                  // index of the next event
    bool isUnderWay, isFirstFrame;

    /// Seconds since the cutscene began.
    public float ElapsedTime { get; private set; }

    /// Also false while the cutscene is paused.
    public bool IsPlaying { get; private set; }

    /// Raised when the cutscene ends, by itself or by a skip. Never raised before `Play` has returned, nor after `Stop`.
    public event EventHandler? Finished;

    public override void OnStart()
    {
        if (autoplay) Play();
    }

    /// Does work ahead of time that would otherwise slow down the first frame.
    public void Prepare()
    {
        var found = new List<CutsceneEvent>();
        GetAllBelow(found, inactiveToo: true);
        events = [.. found.OrderBy(each => each.time)];
        foreach (var track in tracks) track.Prepare();
    }

    /// Starts from the beginning, or carries on after a pause.
    public void Play()
    {
        if (!isUnderWay) Begin();
        IsPlaying = true;
    }

    public void Pause() => IsPlaying = false;

    /// Carries on after a pause. A cutscene that has ended in the meantime doesn't start again.
    public void Resume() => IsPlaying = isUnderWay;

    /// Ends the cutscene at once and leaves everything as it is now.
    public void Stop() => (ElapsedTime, IsPlaying, isUnderWay) = (0, false, false);

    /// Jumps to the end. Skipped events still leave their lasting effects.
    public void Skip()
    {
        if (!isUnderWay) Begin();
        while (isUnderWay && next < events!.Length) RunEvent(events[next++], static each => ((CutsceneEvent)each).TriggerWhenSkipped());
        if (isUnderWay) End();
    }

    public override void OnFrame()
    {
        if (!IsPlaying) return;
        float until = MathF.Min(ElapsedTime + (isFirstFrame ? 0 : Clock.Delta), length);    // the first frame shows the very beginning
        isFirstFrame = false;
        while (IsPlaying && next < events!.Length && events[next].time <= until) RunEvent(events[next++], static each => ((CutsceneEvent)each).Trigger());
        if (!IsPlaying) return;
        if (until < length) Show(until);
        else End();
    }

    // A cutscene that is switched off halfway jumps to its end. Otherwise, code that waits for the end would wait forever.
    public override void OnDisabled()
    {
        if (!isUnderWay) return;
        bool isGoing = IsOnAndActive;          // true if the cutscene is being destroyed, and not only switched off: its remaining events are then dropped
        if (isGoing) next = events!.Length;
        Skip();
    }

    void Begin()
    {
        if (events is null) Prepare();
        (next, isUnderWay, isFirstFrame) = (0, true, true);
        foreach (var track in tracks) track.Begin();
        Show(0);
    }

    // Moves the tracks to the event's exact time first, however long the frame is.
    void RunEvent(CutsceneEvent happening, Action<Component> tell)
    {
        Show(happening.time);
        if (happening != null) Life.Call(happening, tell);
    }

    void Show(float time)
    {
        ElapsedTime = time;
        foreach (var track in tracks) track.Show(time);
    }

    void End()
    {
        Show(length);
        Stop();
        Finished?.Invoke(this, EventArgs.Empty);
    }
}
