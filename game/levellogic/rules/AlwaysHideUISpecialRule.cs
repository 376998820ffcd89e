using static SpecialRules;

/// No panels, no signs over the heroes, no warnings.
public class AlwaysHideUISpecialRule : SpecialRule
{
    public override void OnApplyRule(SpecialRuleParameters parameters) => Hide(true);
    public override void OnDisableRule(SpecialRuleParameters parameters) => Hide(false);

    static void Hide(bool hidden)
    {
        PlayerUI.alwaysHideUI = hidden;
        if (hidden || !CinematicManager.isInCinematic && !CustomSceneManager.InPreSceneLoading) PlayerUI.SetPlayerInfoVisibility(!hidden, false);
    }
}
