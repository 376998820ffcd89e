namespace Brondelix.Engine;

/// The states of an animator, what they play and what leads from one to the other.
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

    /// Later layers lie over the earlier ones, as far as their weight says.
    public AnimatorLayer Layer(string name, float weight = 1)
    {
        var layer = new AnimatorLayer { name = name, weight = weight };
        layers.Add(layer);
        return layer;
    }
}
