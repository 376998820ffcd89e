/// Checks which state the animators of its targets play, and how far it has got.
public class AnimatorCondition : AnimatorSwitchCondition
{
    public enum AnimNameType { name = 0, tag = 1 }

    public int layer;
    public AnimNameType stateNameType;
    [Needed] public string stateName = "";
    public bool animatorTimeCheck;
    public TavikMath.FloatConditionType conditionType;
    public float valueToCompare;                    // progress of the state: 1 is the end of the first pass

    public override bool AnimatorCheck(Animator animator)
    {
        if (animator == null || !animator.Object.ActiveInHierarchy) return false;
        var state = animator.State(layer);
        return (stateNameType == AnimNameType.tag ? state.IsTag(stateName) : state.IsName(stateName))
            && (!animatorTimeCheck || TavikMath.CompareValues(state.NormalizedTime, valueToCompare, conditionType));
    }
}
