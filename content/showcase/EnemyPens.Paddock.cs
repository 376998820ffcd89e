using static SpecialRules;
using static SpecialRules.RuleType;

namespace Brondelix.Content;

// Where beaten foes can be ridden: a long run with hurdles, and a post at which one gets off.
public sealed partial class EnemyPens
{
    const float Run = 230, HurdleHeight = 6;                // units

    void Paddock()
    {
        float middle = Plot("Paddock", "beat one, get on", Run), left = middle - Run / 2;
        PenAt(left + 40, 2 * Run, "Hound", "Hound");
        for (int i = 0; i < 4; i++) Hurdle(left + 76 + 34 * i);
        Put(HitchingPosts.Make(), left + Run - 12);
        PenAt(Plot("Aloft", "she carries you"), Width, TrialCreatures.Flyer);

        Rule(EnemiesPasivity, RuleValues.Of(EnemiesPassivityRule.PasivityCondition.AtLeastOneControlled, true));
        Rule(OverideAbility, RuleValues.Howling(AbilityType.HeavyAttack));

        static void Rule(RuleType rule, SpecialRuleParameters values) => Place("Rule " + rule).Put<SpecialRuleHolder>(h => (h.rule, h.parameters) = (rule, values));
    }

    void Hurdle(float x)
    {
        Solid("Hurdle", x, HurdleHeight / 2 - 0.5f, 1.4f, HurdleHeight).Tagged(GroundTags.NotWall);
        things.Put("things/gate", X(x), Y(-0.4f), 0.62f);
    }
}
