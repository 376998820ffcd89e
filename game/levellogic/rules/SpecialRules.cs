/// The rules that hold in this level for now: reversed gravity, heroes that always fly...
// later: what the rules do themselves.
public class SpecialRules : SingletonNoEdit<SpecialRules>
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

    public class SpecialRule
    {
        public RuleType type;
        public SceneObject target;
    }

    public class SpecialRuleParameters
    {
        public bool[] boolValues = [];
        public float[] floatValues = [];
        public string[] stringValues = [];
    }

    public List<SpecialRule> currentRules = new();

    /// No rule holds in a scene without the registry.
    public static bool IsRuleActive(RuleType type)
    {
        if (singleton == null) return false;
        var rules = singleton.currentRules;
        for (int i = 0; i < rules.Count; i++)
            if (rules[i].type == type) return true;
        return false;
    }

    /// What a rule is about; null while it doesn't hold.
    public static SceneObject TargetOf(RuleType type)
    {
        if (singleton == null) return null;
        foreach (var rule in singleton.currentRules)
            if (rule.type == type) return rule.target;
        return null;
    }

    /// Nothing happens when it holds already.
    public void EnableNewRule(RuleType type, SpecialRuleParameters parameters = null, SceneObject target = null)
    {
        if (!IsRuleActive(type)) currentRules.Add(new() { type = type, target = target });
    }

    public void DisableRule(RuleType type, SpecialRuleParameters parameters = null)
    {
        for (int i = 0; i < currentRules.Count; i++)
        {
            if (currentRules[i].type != type) continue;
            currentRules.RemoveAt(i);
            return;
        }
    }
}
