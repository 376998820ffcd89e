namespace Brondelix.Engine;

public enum Compare { Above, Below, Equal, Unequal }

/// Leads from one state to another. It starts when all its conditions are met.
public class AnimatorTransition
{
    public string to = "";
    public float fade;                             // seconds
    public float exitTime = -1;                    // share of the state's length that must have passed; below 0, the transition can start at any moment
    public float start;                            // share of the new state's length at which that state begins
    public bool canRestartState;                   // for transitions from any state: may it restart the running state?
    public List<AnimatorCondition> conditions = new();

    public AnimatorTransition When(string parameter, Compare compare, float value) => Add(parameter, compare, value);

    /// Adds a condition on a bool or a trigger.
    public AnimatorTransition When(string parameter, bool on = true) => Add(parameter, on ? Compare.Above : Compare.Below, 0.5f);

    public AnimatorTransition AtEnd(float exitTime = 1)
    {
        this.exitTime = exitTime;
        return this;
    }

    internal AnimatorState? Target;

    internal void Prepare(AnimatorGraph graph, AnimatorLayer layer)
    {
        Target = layer.Find(Animator.Hash(to));
        if (Target is null) Log.Error("{0}: a transition leads to \"{1}\", which is no state of the layer \"{2}\"", graph.Name, to, layer.name);
        foreach (var condition in conditions) condition.ParameterIndex = graph.IndexOf(condition.parameter);
    }

    AnimatorTransition Add(string parameter, Compare compare, float value)
    {
        conditions.Add(new() { parameter = parameter, compare = compare, value = value });
        return this;
    }
}

public class AnimatorCondition
{
    public string parameter = "";
    public Compare compare;
    public float value;

    internal int ParameterIndex = -1;

    internal bool IsMet(float[] values) => ParameterIndex >= 0 && compare switch
    {
        Compare.Above => values[ParameterIndex] > value,
        Compare.Below => values[ParameterIndex] < value,
        Compare.Equal => values[ParameterIndex] == value,
        _ => values[ParameterIndex] != value,
    };
}
