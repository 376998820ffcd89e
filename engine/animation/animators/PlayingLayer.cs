namespace Brondelix.Engine;

/// A layer of an animator while it plays.
internal sealed class PlayingLayer
{
    public readonly AnimatorLayer Data;
    public float Weight;
    public PlayingState Current, Next;

    readonly Animator animator;
    readonly int index;
    readonly Dictionary<AnimatorState, StateCallback[]> callbacks = new();
    float fadeElapsed, fadeTime;
    AnimatorState? announcedCurrent, announcedNext;    // states for which `OnStateEnter` has been called

    // requests from code since the last evaluation
    AnimatorState? toPlay, requestedFadeState;
    float playStart, fadeStart, fadeSeconds;

    public PlayingLayer(Animator animator, AnimatorLayer data, int index)
    {
        (this.animator, Data, this.index, Weight) = (animator, data, index, data.weight);
        (Current, Next) = (new(animator), new(animator));
        foreach (var state in data.states)
            if (state.callbacks.Count > 0) callbacks[state] = [.. state.callbacks.Select(callback => EngineObject.Copy(callback))];
        Restart();
    }

    public bool IsFading => Next.State is not null;

    /// Leaves the playing states and begins again with the layer's first state.
    public void Restart()
    {
        Leave(ref announcedCurrent, Current);
        Leave(ref announcedNext, Next);
        Current.Start(Data.states.Count > 0 ? Data.states[0] : null, 0);
        Next.Stop();
        announcedCurrent = announcedNext = toPlay = requestedFadeState = null;
    }

    public void Play(AnimatorState state, float start) => (toPlay, playStart, requestedFadeState) = (state, start, null);

    public void CrossFade(AnimatorState state, float seconds, float start) =>
        (requestedFadeState, fadeSeconds, fadeStart) = (state, seconds, start);

    public void Advance(float seconds, float[] values)
    {
        ApplyRequests();
        Current.Advance(seconds);
        Next.Advance(seconds);
        if (IsFading)
        {
            if (!Next.IsNew) fadeElapsed += seconds;
            if (fadeElapsed >= fadeTime) EndFade();
        }
        if (!IsFading) Follow(values);
        RunCallbacks();
        Current.RaiseEvents();
        Next.RaiseEvents();
    }

    void ApplyRequests()
    {
        if (toPlay is { } played)
        {
            if (IsFading) EndFade();
            Switch(played, playStart);
        }
        if (requestedFadeState is { } wanted) Fade(wanted, fadeSeconds, fadeStart);
        toPlay = requestedFadeState = null;
    }

    void Follow(float[] values)
    {
        if (Current.State is not { } state) return;
        if (!StartFirstTransition(Data.fromAny, values, true)) StartFirstTransition(state.transitions, values, false);
    }

    bool StartFirstTransition(List<AnimatorTransition> transitions, float[] values, bool fromAny)
    {
        foreach (var transition in transitions)
        {
            if (transition.Target is not { } target || fromAny && target == Current.State && !transition.canRestartState) continue;
            if (!CanStart(transition, values)) continue;
            animator.ConsumeTriggers(transition);
            Fade(target, transition.fade, transition.start);
            return true;
        }
        return false;
    }

    bool CanStart(AnimatorTransition transition, float[] values)
    {
        if (transition.exitTime >= 0 && !Current.HasPassed(transition.exitTime)) return false;
        if (transition.exitTime < 0 && transition.conditions.Count == 0) return false;
        foreach (var condition in transition.conditions)
            if (!condition.IsMet(values)) return false;
        return true;
    }

    void Fade(AnimatorState state, float seconds, float start)
    {
        if (IsFading) EndFade();                       // a new fade ends the running one at once
        if (seconds <= 0 || Current.State is null)
        {
            Switch(state, start);
            return;
        }
        Next.Start(state, start);
        (fadeElapsed, fadeTime) = (0, seconds);
    }

    void Switch(AnimatorState state, float start)
    {
        Leave(ref announcedCurrent, Current);
        Current.Start(state, start);
    }

    void EndFade()
    {
        Leave(ref announcedCurrent, Current);
        (Current, Next, announcedCurrent, announcedNext) = (Next, Current, announcedNext, null);
        Next.Stop();
    }

    void RunCallbacks()
    {
        Enter(ref announcedCurrent, Current);
        Enter(ref announcedNext, Next);
        Call(Current, static (callback, animator, state, layer) => callback.OnStateUpdate(animator, state, layer));
        Call(Next, static (callback, animator, state, layer) => callback.OnStateUpdate(animator, state, layer));
    }

    void Enter(ref AnimatorState? heard, PlayingState playing)
    {
        if (heard is not null || playing.State is null) return;
        heard = playing.State;
        Call(playing, static (callback, animator, state, layer) => callback.OnStateEnter(animator, state, layer));
    }

    void Leave(ref AnimatorState? heard, PlayingState playing)
    {
        if (heard is null) return;
        if (!playing.IsNew) playing.RaiseEvents();     // the clip's last events, up to this moment
        heard = null;
        Call(playing, static (callback, animator, state, layer) => callback.OnStateExit(animator, state, layer));
    }

    void Call(PlayingState playing, Action<StateCallback, Animator, StateInfo, int> call)
    {
        if (playing.State is not { } state || !callbacks.TryGetValue(state, out var heard)) return;
        var info = playing.Info;
        foreach (var callback in heard)
        {
            try { call(callback, animator, info, index); }
            catch (Exception error) { Log.Exception(error, animator); }
        }
    }

    public void Move(ClipMixer mixer)
    {
        float share = IsFading ? Math.Clamp(fadeElapsed / fadeTime, 0, 1) : 0;
        Current.Move(mixer, 1 - share);
        Next.Move(mixer, share);
        mixer.EndLayer(index == 0 ? 1 : Weight);
    }
}
