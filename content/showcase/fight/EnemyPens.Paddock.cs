using static SpecialRules;
using static SpecialRules.RuleType;

namespace Brondelix.Content;

// A place for riding beaten foes: a long run with hurdles, a post for getting off, and a stable of foes that are tame already.
public sealed partial class EnemyPens
{
    const float Run = 230;                                  // units that the run is long

    void Paddock()
    {
        float middle = MakeRoomForPen("Paddock", "beat one, get on", Run), left = middle - Run / 2;
        var pen = PenAt(middle, Run, "Hound", "Hound");
        (pen.exitOffset, pen.rules) = (40 - Run / 2, Rules());
        for (int i = 0; i < 4; i++) Put(Riding.Hurdle(), left + 76 + 34 * i);
        Put(Riding.HitchingPost(), left + Run - 12);
        var stable = PenAt(MakeRoomForPen("Stable", "get on", 2 * Width), 2 * Width, "Hound", "WingedBeetle", "Porter", "PotmanFriend");
        (stable.startsBeaten, stable.rules) = (true, Rules());
    }

    // While somebody rides, foes attack nobody, and riders can howl.
    static SpecialRuleHolder[] Rules() =>
    [
        Rule(EnemiesPasivity, RuleValues.Of(EnemiesPassivityRule.PasivityCondition.AtLeastOneControlled, true)),
        Rule(OverideAbility, RuleValues.HowlInsteadOf(AbilityType.HeavyAttack)),
    ];

    static SpecialRuleHolder Rule(RuleType rule, SpecialRuleParameters values) => Place("Rule " + rule)
        .Add<SpecialRuleHolder>(h => (h.rule, h.parameters, h.Enabled) = (rule, values, false));
}
