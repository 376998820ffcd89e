namespace Brondelix.Engine;

/// A state machine of its own within an animator. It starts in its first state.
public class AnimatorLayer
{
    public string name = "";
    public float weight = 1;
    public List<AnimatorState> states = new();
    public List<AnimatorTransition> fromAny = new();

    public AnimatorState State(string name, Clip? clip = null, string tag = "", float speed = 1)
    {
        var state = new AnimatorState { name = name, tag = tag, speed = speed };
        if (clip != null) state.clips.Add(new() { clip = clip });
        states.Add(state);
        return state;
    }

    /// A transition that may start in any state of the layer.
    public AnimatorTransition FromAny(string to, float fade = 0.1f)
    {
        var transition = new AnimatorTransition { to = to, fade = fade };
        fromAny.Add(transition);
        return transition;
    }
}
