namespace Brondelix.Engine;

/// An animator's states, the clips they play, and the transitions between them.
public class AnimatorGraph : Asset
{
    public List<AnimatorParameter> parameters = new();
    public List<AnimatorLayer> layers = new();

    public AnimatorGraph Float(string name, float start = 0) => Add(name, ParameterType.Float, start);
    public AnimatorGraph Int(string name, int start = 0) => Add(name, ParameterType.Int, start);
    public AnimatorGraph Bool(string name, bool start = false) => Add(name, ParameterType.Bool, start ? 1 : 0);
    public AnimatorGraph Trigger(string name) => Add(name, ParameterType.Trigger, 0);

    AnimatorGraph Add(string name, ParameterType type, float start)
    {
        parameters.Add(new() { name = name, type = type, start = start });
        return this;
    }

    /// Adds a layer. Each layer is blended over the earlier ones by its weight.
    public AnimatorLayer Layer(string name, float weight = 1)
    {
        var layer = new AnimatorLayer { name = name, weight = weight };
        layers.Add(layer);
        return layer;
    }

    readonly Dictionary<int, int> parameterIndices = new(); // places of the parameters in their list, by hash
    bool prepared;

    internal int IndexOf(int parameter) => parameterIndices.TryGetValue(parameter, out int at) ? at : -1;
    internal int IndexOf(string parameter) => parameter == "" ? -1 : IndexOf(Animator.Hash(parameter));

    /// Looks up all names once, when the first animator needs them.
    internal void Prepare()
    {
        if (prepared) return;
        prepared = true;
        for (int i = 0; i < parameters.Count; i++) parameterIndices[Animator.Hash(parameters[i].name)] = i;
        foreach (var layer in layers) layer.Prepare(this);
    }
}
