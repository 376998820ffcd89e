namespace ScriptActions;

/// Turns on a special rule in the level, until a script removes it or the level ends.
public class AddSpecialRule : ScriptAction, IChecked
{
    public SpecialRules.RuleType rule;
    public SpecialRules.SpecialRuleParameters parameters = new();
    public ScriptVariable<SceneObject> target = new();          // only for the rules that need one

    public IEnumerable<Mistake> SetupMistakes() => SpecialRuleHolder.MistakesOf(rule, parameters, target.value);

    public override void OnEnter() => OnFrame();

    public override void OnFrame()
    {
        if (!SpecialRuleHolder.HasLoaded) return;
        SpecialRules.singleton.EnableNewRule(rule, parameters, target.value);
        Finish();
    }
}
