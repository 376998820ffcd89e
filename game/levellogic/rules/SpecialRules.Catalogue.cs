// The class of each rule, and the parameters that it needs.
public partial class SpecialRules
{
    /// How many values a rule reads. The content builder checks a designer's parameters against this.
    public abstract class SpecialRuleEditing(int bools = 0, int floats = 0, bool target = false)
    {
        public readonly int boolCount = bools, floatCount = floats;
        public readonly bool target = target;
    }

    public class BlockPlayerRuleParametersEditing() : SpecialRuleEditing(bools: BlockPlayerRule.Values);
    public class RemoveBlockPlayerRuleParametersEditing() : SpecialRuleEditing(bools: 1);
    public class AbilitySetRuleEditing() : SpecialRuleEditing(bools: AbilitySetRule.Values);
    public class PlayerSubtypeEditing() : SpecialRuleEditing(floats: 1);
    public class OverideAbilityRuleEditing() : SpecialRuleEditing(bools: AbilitySetRule.Values, floats: AbilitySetRule.Values);
    public class EnemiesPassivityRuleEditing() : SpecialRuleEditing(bools: 1, floats: 1);
    public class SoulModeRuleParametersEditing : SpecialRuleEditing;
    public class AspireDeadSoulSpecialRuleParametersEditing() : SpecialRuleEditing(target: true);
    public class NoAnimSoundsSpecialRuleEditing() : SpecialRuleEditing(floats: 1);

    /// Null for a number that names no rule.
    public static SpecialRule GetNewRuleWithType(RuleType type)
    {
        SpecialRule rule = type switch
        {
            RuleType.AlwaysFlyMode => new FlyModeRule(),
            RuleType.BlockPlayersRule => new BlockPlayerRule(),
            RuleType.AbilitySet => new AbilitySetRule(),
            RuleType.PlayerSubtype => new PlayerSubtypeRule(),
            RuleType.OverideAbility => new OverideAbilityRule(),
            RuleType.EnemiesPasivity => new EnemiesPassivityRule(),
            RuleType.SoulMode => new SoulModeRule(),
            RuleType.CanSpawnInTheAir => new CanSpawnInTheAirSpecialRule(),
            RuleType.LavaMonsterNoTouchGround => new SetLavaMonsterTouchGroundRule(),
            RuleType.AlwaysFadeToBlackOnRevive => new AlwaysFadeToBlackOnReviveSpecialRule(),
            RuleType.NoControlledOnRespawn => new NoControlledOnRespawnSpecialRule(),
            RuleType.CameraFocusControlledSpecialRule => new CameraFocusControlledSpecialRule(),
            RuleType.ReverseGravitySpecialRule => new ReverseGravitySpecialRule(),
            RuleType.AspireDeadSoulSpecialRule => new AspireDeadSoulSpecialRule(),
            RuleType.DeadSoulBreakSpecialRule => new DeadSoulBreakSpecialRule(),
            RuleType.HowlNoCallAlliesRule => new HowlNoCallAlliesRule(),
            RuleType.AlwaysHideUISpecialRule => new AlwaysHideUISpecialRule(),
            RuleType.AutoResetSpecialRule => new AutoResetSpecialRule(),
            RuleType.AlliesDontCopyShootSpecialRule => new AlliesDontCopyShootSpecialRule(),
            RuleType.NoRespawnSpecialRule => new NoRespawnSpecialRule(),
            RuleType.HighFightZonesSpecialRule => new HighFightZonesSpecialRule(),
            RuleType.UWShootDependOnSpeedSpecialRule => new UWShootDependOnSpeedSpecialRule(),
            RuleType.NoAnimSoundsSpecialRule => new NoAnimSoundsSpecialRule(),
            RuleType.OneShotSpecialRule => new OneShotSpecialRule(),
            RuleType.AutoAtkSpecialRule => new AutoAtkSpecialRule(),
            RuleType.ChangeControlledActionInputSpecialRule => new ChangeControlledActionInputSpecialRule(),
            _ => null,
        };
        if (rule is not null) rule.type = type;
        return rule;
    }

    /// Null for a rule without parameters.
    public static SpecialRuleEditing GetParameterEditingPerRuleType(RuleType type) => type switch
    {
        RuleType.BlockPlayersRule => new BlockPlayerRuleParametersEditing(),
        RuleType.AbilitySet => new AbilitySetRuleEditing(),
        RuleType.PlayerSubtype => new PlayerSubtypeEditing(),
        RuleType.OverideAbility => new OverideAbilityRuleEditing(),
        RuleType.EnemiesPasivity => new EnemiesPassivityRuleEditing(),
        RuleType.SoulMode => new SoulModeRuleParametersEditing(),
        RuleType.AspireDeadSoulSpecialRule => new AspireDeadSoulSpecialRuleParametersEditing(),
        RuleType.NoAnimSoundsSpecialRule => new NoAnimSoundsSpecialRuleEditing(),
        _ => null,
    };

    public static SpecialRuleEditing GetRemoveParameterEditingPerRuleType(RuleType type) =>
        type == RuleType.BlockPlayersRule ? new RemoveBlockPlayerRuleParametersEditing() : null;
}
