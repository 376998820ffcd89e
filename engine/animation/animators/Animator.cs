namespace Brondelix.Engine;

/// Plays the states of its graph: clips move the object, its parts or its live skeleton, and call methods by name.
/// It keeps running off screen, because the game relies on its states and clip events.
public partial class Animator : Behaviour
{
    public AnimatorGraph? graph;
    public float speed = 1;                            // at 0 the clips stand still, but `Play` can still change the state
    public bool unscaled;                              // runs on real time, also while the game is paused

    [Stored] List<ClipPair> replacements = new();

    AnimatorGraph? ready;                              // the graph for which the fields below were made
    float[] values = [];
    PlayingLayer[] layers = [];
    ClipMixer? mixer;
    bool mustRestart;

    /// Returns a number that stands for the name of a parameter or state. Code that runs often should use the number, because it is faster.
    public static int Hash(string name)
    {
        uint hash = 2166136261;
        foreach (char letter in name) hash = (hash ^ letter) * 16777619;
        return (int)hash;
    }

    internal override void JoinPlay()
    {
        if (mustRestart && TryPrepare())
            foreach (var layer in layers) layer.Restart();
        mustRestart = false;
        AnimationSystem.Animators.Add(this);
    }

    // Switching the object off restarts the animator; switching off only the animator keeps its states.
    internal override void LeavePlay()
    {
        mustRestart = !Object.InPlay;
        AnimationSystem.Animators.Remove(this);
    }

    bool TryPrepare()
    {
        if (graph == null) return false;
        if (ready == graph) return true;
        ready = graph;
        graph.Prepare();
        values = new float[graph.parameters.Count];
        for (int i = 0; i < values.Length; i++) values[i] = graph.parameters[i].start;
        layers = new PlayingLayer[graph.layers.Count];
        for (int i = 0; i < layers.Length; i++) layers[i] = new(this, graph.layers[i], i);
        mixer = new(Object, givesBack: true);
        return true;
    }

    internal void AdvanceFrame() => Advance(unscaled ? Clock.UnscaledDelta : Clock.Delta);

    /// Advances by this many seconds at once, as a frame would.
    public void Advance(float seconds)
    {
        if (!TryPrepare()) return;
        var before = HookContext.Enter(this);
        try
        {
            foreach (var layer in layers) layer.Advance(seconds * speed, values);
            ResetUsedTriggers();
            foreach (var layer in layers) layer.Move(mixer!);
            mixer!.Finish();
        }
        finally { HookContext.Leave(before); }
    }

    /// Starts a state at a share of its length, even if it is already running. It becomes current at the next evaluation.
    /// Layer -1 means the first layer that has the state.
    public void Play(int state, int layer = -1, float start = 0)
    {
        if (Find(state, ref layer) is { } found) layers[layer].Play(found, start);
    }

    public void Play(string state, int layer = -1, float start = 0) => Play(Hash(state), layer, start);

    /// Blends into a state over this many seconds.
    public void CrossFade(int state, float seconds, int layer = -1, float start = 0)
    {
        if (Find(state, ref layer) is { } found) layers[layer].CrossFade(found, seconds, start);
    }

    public void CrossFade(string state, float seconds, int layer = -1, float start = 0) => CrossFade(Hash(state), seconds, layer, start);

    /// Blends into a state; the blend lasts a share of the running state's length.
    public void CrossFadeByShare(string state, float share, int layer = -1, float start = 0)
    {
        if (Find(Hash(state), ref layer) is { } found) layers[layer].CrossFade(found, share * State(layer).Length, start);
    }

    public bool HasState(int state, int layer = -1) => Find(state, ref layer) is not null;
    public bool HasState(string state, int layer = -1) => HasState(Hash(state), layer);

    AnimatorState? Find(int state, ref int layer)
    {
        if (!TryPrepare()) return null;
        if (layer >= 0) return layer < layers.Length ? layers[layer].Data.Find(state) : null;
        for (layer = 0; layer < layers.Length; layer++)
            if (layers[layer].Data.Find(state) is { } found) return found;
        return null;
    }

    /// The current state; during a cross-fade, this is still the old one.
    public StateInfo State(int layer = 0) => HasLayer(layer) ? layers[layer].Current.Info : StateInfo.None;

    /// The state that a cross-fade leads to.
    public StateInfo NextState(int layer = 0) => HasLayer(layer) ? layers[layer].Next.Info : StateInfo.None;

    public bool IsInTransition(int layer = 0) => HasLayer(layer) && layers[layer].IsFading;

    /// Fills the list with the clips of the current state, the one with the greatest weight first.
    public void GetClips(int layer, List<ClipInfo> into)
    {
        into.Clear();
        if (HasLayer(layer)) layers[layer].Current.List(into);
    }

    public int LayerCount => TryPrepare() ? layers.Length : 0;

    /// The first layer always has a weight of 1.
    public float GetLayerWeight(int layer) => !HasLayer(layer) ? 0 : layer == 0 ? 1 : layers[layer].Weight;

    public void SetLayerWeight(int layer, float weight)
    {
        if (HasLayer(layer)) layers[layer].Weight = Math.Clamp(weight, 0, 1);
    }

    bool HasLayer(int layer) => TryPrepare() && layer >= 0 && layer < layers.Length;
}
