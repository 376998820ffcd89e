/// The special rules that are active right now, such as reversed gravity or heroes that always fly. All of them end with the level.
public partial class SpecialRules : SingletonNoEdit<SpecialRules>
{
    /// Stored data contains these numbers.
    public enum RuleType
    {
        AlwaysFlyMode = 0, BlockPlayersRule = 1, AbilitySet = 2, PlayerSubtype = 3, OverideAbility = 4, EnemiesPasivity = 5, SoulMode = 6,
        CanSpawnInTheAir = 7, LavaMonsterNoTouchGround = 8, AlwaysFadeToBlackOnRevive = 9, NoControlledOnRespawn = 10,
        CameraFocusControlledSpecialRule = 11, ReverseGravitySpecialRule = 12, AspireDeadSoulSpecialRule = 13, DeadSoulBreakSpecialRule = 14,
        HowlNoCallAlliesRule = 15, AlwaysHideUISpecialRule = 16, AutoResetSpecialRule = 17, AlliesDontCopyShootSpecialRule = 18,
        NoRespawnSpecialRule = 19, HighFightZonesSpecialRule = 20, UWShootDependOnSpeedSpecialRule = 21, NoAnimSoundsSpecialRule = 22,
        OneShotSpecialRule = 23, AutoAtkSpecialRule = 24, ChangeControlledActionInputSpecialRule = 25,
    }

    /// What a rule does itself. Most rules do nothing: other code checks whether they are active.
    public abstract class SpecialRule
    {
        public RuleType type;

        public virtual void OnApplyRule(SpecialRuleParameters parameters) { }

        /// Called instead of the method above when the rule is given a target.
        public virtual void OnApplyRule(SpecialRuleParameters parameters, SceneObject target) { }

        public virtual void OnUpdate() { }
        public virtual void OnDisableRule(SpecialRuleParameters parameters) { }
    }

    /// Each rule decides what its values mean. Enumerations are passed as floats.
    public class SpecialRuleParameters
    {
        public bool[] boolValues = [];
        public float[] floatValues = [];
        public string[] stringValues = [];
    }

    [NotStored] public readonly List<SpecialRule> currentRules = new();

    public override void OnEnabled()
    {
        EventManager.AddListener(CustomMessage.AllScenesLoaded, ClearRules);
        EventManager.AddListener(CustomMessage.BeforeSceneLoading, ClearRules);
    }

    public override void OnDisabled()
    {
        EventManager.RemoveListener(CustomMessage.AllScenesLoaded, ClearRules);
        EventManager.RemoveListener(CustomMessage.BeforeSceneLoading, ClearRules);
    }

    /// In a scene without this registry, no rule is active.
    public static bool IsRuleActive(RuleType type) => singleton != null && singleton.GetRuleObject(type) is not null;

    public SpecialRule GetRuleObject(RuleType type)
    {
        for (int i = 0; i < currentRules.Count; i++)
            if (currentRules[i].type == type) return currentRules[i];
        return null;
    }

    /// Does nothing if the rule is already active.
    public void EnableNewRule(RuleType type, SpecialRuleParameters parameters = null, SceneObject target = null)
    {
        if (GetRuleObject(type) is not null || GetNewRuleWithType(type) is not { } rule) return;
        currentRules.Add(rule);
        if (target != null) rule.OnApplyRule(WithoutNulls(parameters), target);
        else rule.OnApplyRule(WithoutNulls(parameters));
    }

    public override void OnFrame()
    {
        for (int i = 0; i < currentRules.Count; i++) currentRules[i].OnUpdate();
    }

    public void DisableRule(RuleType type, SpecialRuleParameters parameters = null)
    {
        if (GetRuleObject(type) is not { } rule) return;
        rule.OnDisableRule(WithoutNulls(parameters));
        currentRules.Remove(rule);
    }

    public void ClearRules(object sender)
    {
        foreach (var rule in currentRules.ToArray()) rule.OnDisableRule(new());
        currentRules.Clear();
    }

    // Replaces missing lists with empty ones, so that rules needn't check for null.
    static SpecialRuleParameters WithoutNulls(SpecialRuleParameters given) =>
        new() { boolValues = given?.boolValues ?? [], floatValues = given?.floatValues ?? [], stringValues = given?.stringValues ?? [] };
}
