namespace Brondelix.Engine;

/// A separate state machine within an animator. It starts in its first state.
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

    /// Adds a transition that may start from any state of the layer.
    public AnimatorTransition FromAny(string to, float fade = 0)
    {
        var transition = new AnimatorTransition { to = to, fade = fade };
        fromAny.Add(transition);
        return transition;
    }

    internal AnimatorState? Find(int hash)
    {
        foreach (var state in states)
            if (state.Hash == hash) return state;
        return null;
    }

    internal void Prepare(AnimatorGraph graph)
    {
        foreach (var state in states) state.Hash = Animator.Hash(state.name);
        foreach (var transition in fromAny) transition.Prepare(graph, this);
        foreach (var state in states)
        {
            (state.SpeedIndex, state.MixIndex) = (graph.IndexOf(state.speedParameter), graph.IndexOf(state.mixParameter));
            foreach (var transition in state.transitions) transition.Prepare(graph, this);
        }
    }
}
