namespace Brondelix.Engine;

// Playing, pausing, stopping: for the system alone, or with all that lie below its object.
public sealed partial class ParticleSystem
{
    enum State { Stopped, Playing, Paused }

    const float LongestStep = 0.05f;            // seconds: longer ones would throw out clumps

    State state;
    bool begins;
    float time, delay, owed, owedByWay;
    Vector3 lastPlace;
    float unseen;                               // seconds
    Bounds reach;                               // around all places where particles were in them

    public bool IsPlaying => state == State.Playing;
    public bool IsPaused => state == State.Paused;
    public bool IsStopped => state == State.Stopped;

    /// Seconds into the effect, or into its present round.
    public float Time => time;

    /// Plays, or has particles that still live.
    public bool IsAlive(bool withChildren = true)
    {
        if (state == State.Playing || count > 0) return true;
        if (withChildren)
            foreach (var child in Transform)
                if (AnyAlive(child)) return true;
        return false;
    }

    static bool AnyAlive(Transform at)
    {
        if (at.Get<ParticleSystem>() is { } system && system.IsAlive(false)) return true;
        foreach (var child in at)
            if (AnyAlive(child)) return true;
        return false;
    }

    /// Starts, or goes on after a pause.
    public void Play(bool withChildren = true) => Tell(withChildren, static system => system.PlayThis());

    /// Everything stands still.
    public void Pause(bool withChildren = true) => Tell(withChildren, static system =>
    {
        if (system.state == State.Playing) system.state = State.Paused;
    });

    /// Nothing new comes out; the particles that are out live on, unless they shall go too.
    public void Stop(bool withChildren = true, bool clear = false)
    {
        Tell(withChildren, static system => system.state = State.Stopped);
        if (clear) Clear(withChildren);
    }

    public void Clear(bool withChildren = true) => Tell(withChildren, static system => system.count = 0);

    /// Moves on by hand. From then on its own time stands still, until it is played again.
    public void Advance(float seconds, bool withChildren = true, bool restart = false)
    {
        AdvanceThis(seconds, restart);
        if (withChildren)
            foreach (var child in Transform) AdvanceBelow(child, seconds, restart);
    }

    static void AdvanceBelow(Transform at, float seconds, bool restart)
    {
        if (at.Get<ParticleSystem>() is { } system) system.AdvanceThis(seconds, restart);
        foreach (var child in at) AdvanceBelow(child, seconds, restart);
    }

    void AdvanceThis(float seconds, bool restart)
    {
        if (restart) (count, time, state) = (0, 0, State.Stopped);
        if (state == State.Paused || state == State.Stopped && time == 0) PlayThis();
        Move(seconds);
        if (state == State.Playing) state = State.Paused;
    }

    void Tell(bool withChildren, Action<ParticleSystem> what)
    {
        what(this);
        if (withChildren)
            foreach (var child in Transform) TellBelow(child, what);
    }

    static void TellBelow(Transform at, Action<ParticleSystem> what)
    {
        if (at.Get<ParticleSystem>() is { } system) what(system);
        foreach (var child in at) TellBelow(child, what);
    }

    void PlayThis()
    {
        if (state != State.Stopped)
        {
            state = State.Playing;
            return;
        }
        (state, time, begins) = (State.Playing, 0, true);
    }

    /// Its next frame goes through a whole round.
    internal bool StartsFull => begins && startsFull && loops;

    // With the first step, so that code can still set up what it has just made.
    void Begin()
    {
        bool fills = StartsFull;
        (begins, owed, owedByWay, lastPlace) = (false, 0, 0, Transform.Position);
        delay = startDelay.At(0, dice.Float());
        if (fills) Move(Round);
    }

    internal override void JoinPlay()
    {
        base.JoinPlay();
        Particles.Add(this);
        if (startsBySelf && state == State.Stopped) PlayThis();
    }

    internal override void LeavePlay()
    {
        base.LeavePlay();
        Particles.Remove(this);
        (state, count) = (State.Stopped, 0);
    }

    /// A frame has passed.
    internal void Frame()
    {
        if (state == State.Paused || state == State.Stopped && count == 0) return;
        float seconds = (inRealTime ? Clock.UnscaledDelta : Clock.Delta) * speed;
        if (!Rests(seconds)) Move(seconds);
    }

    // What comes out evenly looks alike at any time. When nobody has seen it for as long as its particles live, it stands still until somebody does.
    // Between two rare drops there is nothing to see, so it goes on by itself.
    bool IsEven => state == State.Playing && loops && emits && count > 0 && !inWorld && !begins && delay <= 0 && bursts.Length == 0 && rate.MostOver is null;

    bool Rests(float seconds)
    {
        if (IsInView || !IsEven)
        {
            GoOn();
            return false;
        }
        if (IsAtRest) return true;
        reach = unseen == 0 ? around : reach.With(around);
        unseen += seconds;
        return false;
    }

    void GoOn()
    {
        if (IsAtRest) ShowNewLook();
        unseen = 0;
    }

    void Move(float seconds)
    {
        if (begins) Begin();
        for (; seconds > 0; seconds -= LongestStep)
        {
            float step = MathF.Min(seconds, LongestStep);
            Age(step);
            if (state == State.Playing) ThrowOut(step);
        }
        FitBounds();
    }
}
