namespace Brondelix.Engine;

// Playing, pausing and stopping: this system alone, or also those on child objects.
public sealed partial class ParticleSystem
{
    enum State { Stopped, Playing, Paused }

    const float LongestStep = 0.05f;            // seconds; in longer steps, particles would come out in clumps

    State state;
    bool isBeginning;
    float time, delay, owedByTime, owedByDistance;
    Vector3 lastPlace;
    float unseenSeconds;                        // seconds since it was last in view
    Bounds unseenBounds;                        // box around all places that particles have reached since the effect was last in view

    public bool IsPlaying => state == State.Playing;
    public bool IsPaused => state == State.Paused;
    public bool IsStopped => state == State.Stopped;

    /// Seconds into the effect; if it loops, into the current round.
    public float Time => time;

    /// Whether it is playing or still has particles.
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

    /// Starts, or carries on after a pause.
    public void Play(bool withChildren = true) => ForEachSystem(withChildren, static system => system.PlayThis());

    /// Freezes the effect, particles included.
    public void Pause(bool withChildren = true) => ForEachSystem(withChildren, static system =>
    {
        if (system.state == State.Playing) system.state = State.Paused;
    });

    /// Stops throwing out particles. Existing ones live on, unless `clear` is set.
    public void Stop(bool withChildren = true, bool clear = false)
    {
        ForEachSystem(withChildren, static system => system.state = State.Stopped);
        if (clear) Clear(withChildren);
    }

    public void Clear(bool withChildren = true) => ForEachSystem(withChildren, static system => system.count = 0);

    /// Moves the effect on by this many seconds. Afterwards, it is paused until it is played again.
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

    void ForEachSystem(bool withChildren, Action<ParticleSystem> what)
    {
        what(this);
        if (withChildren)
            foreach (var child in Transform) ForEachBelow(child, what);
    }

    static void ForEachBelow(Transform at, Action<ParticleSystem> what)
    {
        if (at.Get<ParticleSystem>() is { } system) what(system);
        foreach (var child in at) ForEachBelow(child, what);
    }

    void PlayThis()
    {
        if (state != State.Stopped)
        {
            state = State.Playing;
            return;
        }
        (state, time, isBeginning) = (State.Playing, 0, true);
    }

    /// Whether the next frame plays a whole round at once, so that the effect begins full of particles.
    internal bool WillPrewarm => isBeginning && prewarmed && loops;

    // Runs with the first step, not before, so that code can still set up a system that it has just made.
    void Begin()
    {
        bool fills = WillPrewarm;
        (isBeginning, owedByTime, owedByDistance, lastPlace) = (false, 0, 0, Transform.Position);
        delay = startDelay.At(0, dice.Float());
        if (fills) Move(CycleLength);
    }

    internal override void JoinPlay()
    {
        base.JoinPlay();
        Particles.Add(this);
        if (autoplay && state == State.Stopped) PlayThis();
    }

    internal override void LeavePlay()
    {
        base.LeavePlay();
        Particles.Remove(this);
        (state, count) = (State.Stopped, 0);
    }

    /// Called once a frame.
    internal void RunFrame()
    {
        if (state == State.Paused || state == State.Stopped && count == 0) return;
        float seconds = (inRealTime ? Clock.UnscaledDelta : Clock.Delta) * speed;
        if (!TrySleep(seconds)) Move(seconds);
    }

    // An even stream of particles looks the same at any time. If nobody has seen it for as long as its particles live, it rests until somebody does.
    // An effect that has no particles at the moment, as between two rare drops, doesn't rest: it couldn't be seen, and so would never wake.
    bool IsSteadyStream => state == State.Playing && loops && emits && count > 0 && !inWorldSpace && !isBeginning && delay <= 0 && bursts.Length == 0 && rate.MostCurve is null;

    bool TrySleep(float seconds)
    {
        if (IsInView || !IsSteadyStream)
        {
            WakeUp();
            return false;
        }
        if (IsAsleep) return true;
        unseenBounds = unseenSeconds == 0 ? particleBounds : unseenBounds.With(particleBounds);
        unseenSeconds += seconds;
        return false;
    }

    void WakeUp()
    {
        if (IsAsleep) MarkChanged();
        unseenSeconds = 0;
    }

    void Move(float seconds)
    {
        if (isBeginning) Begin();
        for (; seconds > 0; seconds -= LongestStep)
        {
            float step = MathF.Min(seconds, LongestStep);
            UpdateParticles(step);
            if (state == State.Playing) EmitFor(step);
        }
        FitBounds();
    }
}
