namespace Brondelix.Engine;

/// A state that an animator is in, and how far it has come.
internal sealed class PlayingState(Animator animator)
{
    public AnimatorState? State;
    public float Time;                                 // in passes of the clip; grows past 1
    float timeBefore;
    bool isNew;

    public void Start(AnimatorState? state, float at)
    {
        State = state;
        Time = timeBefore = at;
        isNew = true;
    }

    /// Whether the state has started but hasn't been evaluated yet.
    public bool IsNew => isNew;

    public void Stop() => State = null;

    /// Moves time on, except at the first evaluation: that one shows the state's beginning.
    public void Advance(float seconds)
    {
        if (State is null) return;
        if (Loops) Time = Clip.ForgetPasses(Time);
        timeBefore = Time;
        if (!isNew) Time += seconds * Speed / ClipDuration;
    }

    /// Calls the events that the clip has passed since the last `RaiseEvents`. After the first time, `IsNew` is false.
    public void RaiseEvents()
    {
        if (State is null) return;
        bool first = isNew;
        isNew = false;
        float from = timeBefore;
        timeBefore = Time;
        if (Main is { } clip) ClipEvents.Raise(animator, clip, from, Time, first);
    }

    /// Whether a looping state has passed this share of its length since the last evaluation.
    /// For other states, and for shares of 1 or more: whether the state has ever passed that share.
    public bool HasPassed(float share)
    {
        if (isNew || Time < share) return false;
        if (!Loops || share >= 1) return true;
        return MathF.Floor(Time - share) > MathF.Floor(timeBefore - share);
    }

    float Speed => State!.speed * (State.SpeedIndex >= 0 ? animator.ParameterValue(State.SpeedIndex) : 1);

    public bool Loops => Main is { loops: true };

    float ClipDuration
    {
        get
        {
            ChooseClips(out var clip, out var other, out float share);
            float length = clip == null ? 1 : clip.Duration;
            return other == null ? length : length + (other.Duration - length) * share;
        }
    }

    /// Seconds that one pass takes at the state's own speed.
    public float Length
    {
        get
        {
            float speed = MathF.Abs(Speed);
            return speed > 0 ? ClipDuration / speed : ClipDuration;
        }
    }

    /// The clip with the greater weight.
    Clip? Main
    {
        get
        {
            ChooseClips(out var clip, out var other, out float share);
            return share > 0.5f ? other : clip;
        }
    }

    /// Chooses one clip, or the two whose values lie on either side of the state's parameter.
    void ChooseClips(out Clip? clip, out Clip? other, out float share)
    {
        var clips = State!.clips;
        (clip, other, share) = (null, null, 0);
        if (clips.Count == 0) return;
        float value = State.MixIndex >= 0 ? animator.ParameterValue(State.MixIndex) : 0;
        int at = 0;
        while (at < clips.Count - 1 && clips[at + 1].value <= value) at++;
        clip = animator.ClipToPlay(clips[at].clip);
        if (at == clips.Count - 1 || value <= clips[at].value) return;
        other = animator.ClipToPlay(clips[at + 1].clip);
        share = (value - clips[at].value) / (clips[at + 1].value - clips[at].value);
    }

    public void List(List<ClipInfo> into)
    {
        if (State is null) return;
        ChooseClips(out var clip, out var other, out float share);
        if (share > 0.5f) (clip, other, share) = (other, clip, 1 - share);
        if (clip != null) into.Add(new(clip, 1 - share));
        if (other != null) into.Add(new(other, share));
    }

    public void Move(ClipMixer mixer, float weight)
    {
        if (State is null) return;
        ChooseClips(out var clip, out var other, out float share);
        if (clip != null) mixer.Add(clip, Time, weight * (1 - share));
        if (other != null) mixer.Add(other, Time, weight * share);
    }

    public StateInfo Info => State is null ? StateInfo.None : new()
    {
        Name = State.name,
        Tag = State.tag,
        Hash = State.Hash,
        Length = Length,
        NormalizedTime = Time,
        Loops = Loops,
    };
}
