using static SpecialRules;

namespace Brondelix.Content;

/// The parameters of the special rules, in a designer's words.
public static class RuleValues
{
    /// Parameters for rules that read one choice, and perhaps some flags.
    public static SpecialRuleParameters Of(Enum choice, params bool[] flags) => new() { floatValues = [Convert.ToInt32(choice)], boolValues = flags };

    public static SpecialRuleParameters Blocking(PlayerPrefabType heroes) =>
        new() { boolValues = [.. Enumerable.Range(0, BlockPlayerRule.Values).Select(hero => heroes.HasFlag((PlayerPrefabType)(1 << hero)))] };

    public static SpecialRuleParameters Without(params AbilityType[] moves) =>
        new() { boolValues = [.. GlobalAbilitySet.allAbilityValues.Select(move => !moves.Contains(move))] };

    public static SpecialRuleParameters HowlInsteadOf(params AbilityType[] moves) => new()
    {
        boolValues = new bool[AbilitySetRule.Values],
        floatValues = [.. GlobalAbilitySet.allAbilityValues.Select(move => (float)(moves.Contains(move) ? OverideAbilityType.Howl : OverideAbilityType.None))],
    };
}
