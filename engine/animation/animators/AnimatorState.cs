namespace Brondelix.Engine;

/// A state of an animator: it plays one clip, or blends several according to a parameter.
public class AnimatorState
{
    public string name = "";
    public string tag = "";
    public float speed = 1;
    public string speedParameter = "";             // a float parameter that multiplies the speed
    public string mixParameter = "";               // a float parameter that chooses among the clips
    public List<MixedClip> clips = new();          // sorted by parameter value, lowest first
    public List<AnimatorTransition> transitions = new();
    public List<StateCallback> callbacks = new();

    internal int Hash, SpeedIndex = -1, MixIndex = -1;

    /// Adds a transition to another state. `fade` is in seconds. Use 0 for characters drawn from ready-made frames:
    /// they can't blend, so they would show the old state until the fade is over.
    public AnimatorTransition To(string state, float fade = 0)
    {
        var transition = new AnimatorTransition { to = state, fade = fade };
        transitions.Add(transition);
        return transition;
    }

    /// Plays each clip at its own value of the parameter, and blends neighbouring clips in between.
    public AnimatorState Mix(string parameter, params ReadOnlySpan<(float at, Clip clip)> choices)
    {
        mixParameter = parameter;
        foreach (var (at, clip) in choices) clips.Add(new() { value = at, clip = clip });
        return this;
    }

    public AnimatorState With<T>(Action<T>? set = null) where T : StateCallback, new()
    {
        var callback = new T();
        set?.Invoke(callback);
        callbacks.Add(callback);
        return this;
    }
}

/// A clip of a state, and the value of the state's parameter at which it plays alone.
public class MixedClip
{
    public float value;
    public Clip? clip;
}
