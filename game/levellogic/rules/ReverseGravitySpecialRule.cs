using static SpecialRules;

/// Characters on foot fall up. For a moment, they aren't pulled upright, so that they can turn over.
public class ReverseGravitySpecialRule : SpecialRule
{
    const float UsualAlignSpeed = 5;

    public override void OnApplyRule(SpecialRuleParameters parameters) => SpecialRules.singleton.Run(PauseAligning());

    static IEnumerator<Wait> PauseAligning()
    {
        Custom2DController.alignToIdentitySpeed = 0;
        yield return Wait.Seconds(GlobalGameParam.singleton.timeReverseGravity);
        Custom2DController.alignToIdentitySpeed = UsualAlignSpeed;
    }
}
