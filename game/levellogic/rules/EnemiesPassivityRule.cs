using static SpecialRules;

/// Enemies don't attack. Takes a `PasivityCondition`, and a flag for whether they can be hit meanwhile.
public class EnemiesPassivityRule : SpecialRule
{
    public enum PasivityCondition { Always = 0, AtLeastOneControlled = 1, NobodyInControlled = 2 }

    public override void OnApplyRule(SpecialRuleParameters parameters)
    {
        if (!EnemiesManager.singleton.Is(out var enemies) || parameters.floatValues is not [var condition, ..]) return;
        enemies.EnableEnemiesPassivity((PasivityCondition)condition);
        if (parameters.boolValues is [var canBeHit, ..]) enemies.SetCanBeHit(canBeHit);
    }

    public override void OnDisableRule(SpecialRuleParameters parameters)
    {
        if (EnemiesManager.singleton.Is(out var enemies)) enemies.DisableEnemiesPassivity();
    }
}
