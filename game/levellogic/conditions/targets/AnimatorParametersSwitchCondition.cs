/// Checks a parameter of its targets' animators. An animator without that parameter doesn't pass.
public class AnimatorParametersSwitchCondition : AnimatorSwitchCondition
{
    public enum ParameterType { boolType = 0, floatType = 1, intType = 2 }

    /// <summary>
    /// Selects which one of the three values below is compared; the other two are ignored.
    /// </summary>
    public ParameterType paramType;
    [Needed] public string parameterToCompare = "";
    public bool boolValueToCompare;
    public float floatValueToCompare;
    public int intValueToCompare;
    public TavikMath.FloatConditionType conditionType;

    /// Whether `conditionType` is used.
    public bool ShowConditionType => paramType is ParameterType.floatType or ParameterType.intType;

    public override bool AnimatorCheck(Animator animator)
    {
        int parameter = Animator.Hash(parameterToCompare);
        // Must come before the reads below: a missing bool that reads as false would pass when
        // `boolValueToCompare` is false.
        if (animator == null || !animator.HasParameter(parameter)) return false;
        // Both number types are compared as floats, so an `intValueToCompare` of 3 becomes 3.0. A
        // bool only has to be equal.
        return ShowConditionType
            ? TavikMath.CompareValues(animator.GetFloat(parameter), paramType == ParameterType.intType ? intValueToCompare : floatValueToCompare, conditionType)
            : animator.GetBool(parameter) == boolValueToCompare;
    }
}
