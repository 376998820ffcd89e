/// In this scene every hero has a soul, and its shots take the place of his blows.
// later: the level's script adds the rules, once they apply themselves.
public class Underworld : Behaviour
{
    static readonly AbilityType[] blows = [AbilityType.Attack, AbilityType.HeavyAttack, AbilityType.SpecialAttack, AbilityType.PowerUp];

    public override void OnStart()
    {
        SpecialRules.singleton.EnableNewRule(SpecialRules.RuleType.SoulMode);
        UnderworldSoulParam.PreloadPrefabs();
        foreach (var blow in blows) GlobalAbilitySet.EnableAbility(blow, false);
        foreach (var hero in PlayerNetSpawner.SpawnedPlayers)
            if (hero.Get<OnSpawnPlayer>().Is(out var arrival)) arrival.RunSpecialRules();
    }

    public override void OnDestroyed()
    {
        if (SpecialRules.singleton.Is(out var rules)) rules.DisableRule(SpecialRules.RuleType.SoulMode);
    }
}
