namespace Brondelix.Engine;

/// Plays the states of its graph: clips move the object, its parts or its live skeleton, and call methods by name.
/// It goes on off screen, since states and clip events drive play.
public class Animator : Behaviour
{
    public AnimatorGraph? graph;
    public float speed = 1;
    public bool unscaled;                          // runs on real time, also while the game is paused

    /// The number by which parameters and states can be named on hot paths.
    public static int Hash(string name) => throw new NotImplementedException();

    public float GetFloat(int parameter) => throw new NotImplementedException();
    public int GetInt(int parameter) => throw new NotImplementedException();
    public bool GetBool(int parameter) => throw new NotImplementedException();
    public void SetFloat(int parameter, float value) => throw new NotImplementedException();
    public void SetInt(int parameter, int value) => throw new NotImplementedException();
    public void SetBool(int parameter, bool value) => throw new NotImplementedException();

    /// Stays set until a transition uses it or it is reset.
    public void SetTrigger(int parameter) => throw new NotImplementedException();
    public void ResetTrigger(int parameter) => throw new NotImplementedException();

    public float GetFloat(string parameter) => GetFloat(Hash(parameter));
    public int GetInt(string parameter) => GetInt(Hash(parameter));
    public bool GetBool(string parameter) => GetBool(Hash(parameter));
    public void SetFloat(string parameter, float value) => SetFloat(Hash(parameter), value);
    public void SetInt(string parameter, int value) => SetInt(Hash(parameter), value);
    public void SetBool(string parameter, bool value) => SetBool(Hash(parameter), value);
    public void SetTrigger(string parameter) => SetTrigger(Hash(parameter));
    public void ResetTrigger(string parameter) => ResetTrigger(Hash(parameter));

    public bool HasParameter(int parameter) => throw new NotImplementedException();

    /// With type and start value, in the graph's order.
    public IReadOnlyList<AnimatorParameter> Parameters => throw new NotImplementedException();

    /// Starts a state, also the running one, at a share of its length. Layer -1 is the first that has the state.
    public void Play(int state, int layer = -1, float start = 0) => throw new NotImplementedException();
    public void Play(string state, int layer = -1, float start = 0) => Play(Hash(state), layer, start);

    /// Blends over to a state within seconds.
    public void CrossFade(string state, float seconds, int layer = -1, float start = 0) => throw new NotImplementedException();

    /// Blends over within a share of the running state's length.
    public void CrossFadeByShare(string state, float share, int layer = -1, float start = 0) => throw new NotImplementedException();

    public bool HasState(string state, int layer = -1) => throw new NotImplementedException();

    public int LayerCount => throw new NotImplementedException();
    public int LayerIndex(string name) => throw new NotImplementedException();
    public float GetLayerWeight(int layer) => throw new NotImplementedException();
    public void SetLayerWeight(int layer, float weight) => throw new NotImplementedException();

    /// The current state; during a cross-fade still the old one.
    public StateInfo State(int layer = 0) => throw new NotImplementedException();

    /// The state that a cross-fade leads to.
    public StateInfo NextState(int layer = 0) => throw new NotImplementedException();

    public bool IsInTransition(int layer = 0) => throw new NotImplementedException();

    /// Replaces the list's contents by the clips of the current state, the one that counts most first.
    public void GetClips(int layer, List<ClipInfo> into) => throw new NotImplementedException();

    /// Replaces the list's contents by every clip of the graph with its replacement.
    public void GetReplacements(List<ClipPair> into) => throw new NotImplementedException();

    /// Plays other clips in place of the graph's, on this animator only. The playing states go on.
    public void SetReplacements(List<ClipPair> pairs) => throw new NotImplementedException();

    /// Moves time on by hand, as a frame would.
    public void Advance(float seconds) => throw new NotImplementedException();
}
