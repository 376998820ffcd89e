/// Writes a parameter of animators when it is activated.
public class AnimatorParametersTargetActivable : ReferenceActivable, IChecked
{
    public enum ParameterType { boolType = 0, floatType = 1, intType = 2 }

    public ParameterType paramType;
    [Needed] public string parameterToChange = "";
    public bool newBoolValue;
    public float newFloatValue;
    public int newIntValue;
    public bool setRandomValue;                     // gives a float a random whole number, from 0 to one less than `randomMaxValue`
    public int randomMaxValue;

    public override Type[] CompatibleTypes => ObjectOrComponent<Animator>();

    public IEnumerable<Mistake> SetupMistakes()
    {
        if (paramType == ParameterType.floatType && setRandomValue && randomMaxValue < 1) yield return new(nameof(randomMaxValue), "is below 1: say how many values there are to choose from");
    }

    public override void OnEnabled()
    {
        ActsOnFirstBelow<Animator>(SetParameters);
        base.OnEnabled();
    }

    void SetParameters(bool activated, Animator animator)
    {
        if (!activated) return;
        if (paramType == ParameterType.boolType) animator.SetBool(parameterToChange, newBoolValue);
        else if (paramType == ParameterType.intType) animator.SetInt(parameterToChange, newIntValue);
        else animator.SetFloat(parameterToChange, setRandomValue ? Dice.Shared.Int(0, randomMaxValue) : newFloatValue);
    }
}
