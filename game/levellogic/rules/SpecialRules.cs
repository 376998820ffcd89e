/// The rules that hold in this level for now: reversed gravity, heroes that always fly... None outlives the level.
public partial class SpecialRules : SingletonNoEdit<SpecialRules>
{
    /// Stored data hold the numbers.
    public enum RuleType
    {
        AlwaysFlyMode = 0, BlockPlayersRule = 1, AbilitySet = 2, PlayerSubtype = 3, OverideAbility = 4, EnemiesPasivity = 5, SoulMode = 6,
        CanSpawnInTheAir = 7, LavaMonsterNoTouchGround = 8, AlwaysFadeToBlackOnRevive = 9, NoControlledOnRespawn = 10,
        CameraFocusControlledSpecialRule = 11, ReverseGravitySpecialRule = 12, AspireDeadSoulSpecialRule = 13, DeadSoulBreakSpecialRule = 14,
        HowlNoCallAlliesRule = 15, AlwaysHideUISpecialRule = 16, AutoResetSpecialRule = 17, AlliesDontCopyShootSpecialRule = 18,
        NoRespawnSpecialRule = 19, HighFightZonesSpecialRule = 20, UWShootDependOnSpeedSpecialRule = 21, NoAnimSoundsSpecialRule = 22,
        OneShotSpecialRule = 23, AutoAtkSpecialRule = 24, ChangeControlledActionInputSpecialRule = 25,
    }

    /// What a rule does itself. Most do nothing: others ask whether they hold.
    public abstract class SpecialRule
    {
        public RuleType type;

        public virtual void OnApplyRule(SpecialRuleParameters parameters) { }

        /// Runs in place of the other when the rule is given a target.
        public virtual void OnApplyRule(SpecialRuleParameters parameters, SceneObject target) { }

        public virtual void OnUpdate() { }
        public virtual void OnDisableRule(SpecialRuleParameters parameters) { }
    }

    /// What each place means is up to the rule; enumerations travel as floats.
    public class SpecialRuleParameters
    {
        public bool[] boolValues = [];
        public float[] floatValues = [];
        public string[] stringValues = [];
    }

    [Runtime] public readonly List<SpecialRule> currentRules = new();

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

    /// No rule holds in a scene without the registry.
    public static bool IsRuleActive(RuleType type) => singleton != null && singleton.GetRuleObject(type) is not null;

    public SpecialRule GetRuleObject(RuleType type)
    {
        for (int i = 0; i < currentRules.Count; i++)
            if (currentRules[i].type == type) return currentRules[i];
        return null;
    }

    /// Nothing happens when it holds already.
    public void EnableNewRule(RuleType type, SpecialRuleParameters parameters = null, SceneObject target = null)
    {
        if (GetRuleObject(type) is not null || GetNewRuleWithType(type) is not { } rule) return;
        currentRules.Add(rule);
        if (target != null) rule.OnApplyRule(Whole(parameters), target);
        else rule.OnApplyRule(Whole(parameters));
    }

    public override void OnFrame()
    {
        for (int i = 0; i < currentRules.Count; i++) currentRules[i].OnUpdate();
    }

    public void DisableRule(RuleType type, SpecialRuleParameters parameters = null)
    {
        if (GetRuleObject(type) is not { } rule) return;
        rule.OnDisableRule(Whole(parameters));
        currentRules.Remove(rule);
    }

    public void ClearRules(object sender)
    {
        foreach (var rule in currentRules.ToArray()) rule.OnDisableRule(new());
        currentRules.Clear();
    }

    // Rules needn't ask whether a list is there.
    static SpecialRuleParameters Whole(SpecialRuleParameters given) =>
        new() { boolValues = given?.boolValues ?? [], floatValues = given?.floatValues ?? [], stringValues = given?.stringValues ?? [] };
}
