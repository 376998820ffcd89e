namespace Brondelix.Engine;

// Parameters can be written at any time, even on an inactive animator. Writing an unknown one does nothing; reading it returns 0.
public partial class Animator
{
    readonly List<int> usedTriggers = new();

    public float GetFloat(int parameter) => IndexOf(parameter) is >= 0 and int at ? values[at] : 0;
    public int GetInt(int parameter) => (int)GetFloat(parameter);
    public bool GetBool(int parameter) => GetFloat(parameter) != 0;

    public void SetFloat(int parameter, float value)
    {
        if (IndexOf(parameter) is >= 0 and int at) values[at] = value;
    }

    public void SetInt(int parameter, int value) => SetFloat(parameter, value);
    public void SetBool(int parameter, bool value) => SetFloat(parameter, value ? 1 : 0);

    /// The trigger stays set until a transition uses it or it is reset.
    public void SetTrigger(int parameter) => SetFloat(parameter, 1);
    public void ResetTrigger(int parameter) => SetFloat(parameter, 0);

    public float GetFloat(string parameter) => GetFloat(Hash(parameter));
    public int GetInt(string parameter) => GetInt(Hash(parameter));
    public bool GetBool(string parameter) => GetBool(Hash(parameter));
    public void SetFloat(string parameter, float value) => SetFloat(Hash(parameter), value);
    public void SetInt(string parameter, int value) => SetInt(Hash(parameter), value);
    public void SetBool(string parameter, bool value) => SetBool(Hash(parameter), value);
    public void SetTrigger(string parameter) => SetTrigger(Hash(parameter));
    public void ResetTrigger(string parameter) => ResetTrigger(Hash(parameter));

    public bool HasParameter(int parameter) => IndexOf(parameter) >= 0;
    public bool HasParameter(string parameter) => HasParameter(Hash(parameter));

    /// All parameters with their types and start values, in the graph's order.
    public IReadOnlyList<AnimatorParameter> Parameters => graph != null ? graph.parameters : [];

    int IndexOf(int parameter) => TryPrepare() ? graph!.IndexOf(parameter) : -1;

    internal float ParameterValue(int at) => values[at];

    // A trigger that started a transition is reset only after all layers have advanced, so that every layer sees it.
    internal void ConsumeTriggers(AnimatorTransition transition)
    {
        foreach (var condition in transition.conditions)
            if (condition.ParameterIndex >= 0 && graph!.parameters[condition.ParameterIndex].type == ParameterType.Trigger) usedTriggers.Add(condition.ParameterIndex);
    }

    void ResetUsedTriggers()
    {
        foreach (int at in usedTriggers) values[at] = 0;
        usedTriggers.Clear();
    }
}
