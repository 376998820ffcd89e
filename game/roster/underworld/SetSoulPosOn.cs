/// A moving coat hook, or another thing that carries the lights of all heroes while this component is on. The heroes hang below their lights.
public class SetSoulPosOn : Behaviour
{
    public float spacing;                           // units from one light to the next

    static readonly List<SetSoulPosOn> soulHooks = new();       // hooks that are on

    RigidBody own;
    bool hasEnabledRule;                            // this hook turned on the rule that lets players join in mid-air

    /// Whether a hook holds all heroes, so that nobody can move by himself.
    public static bool HoldsAllSouls => soulHooks.Count > 0 && SpecialRules.IsRuleActive(SpecialRules.RuleType.SoulMode);

    public override void OnStart() => own = Object.GetAbove<RigidBody>();

    public override void OnEnabled()
    {
        soulHooks.Add(this);
        AllowJoiningInMidAir();
    }

    // Turns the rule off only if this hook turned it on: the level may need it.
    public override void OnDisabled()
    {
        soulHooks.Remove(this);
        if (hasEnabledRule && SpecialRules.singleton.Is(out var rules)) rules.DisableRule(SpecialRules.RuleType.CanSpawnInTheAir);
        hasEnabledRule = false;
    }

    void AllowJoiningInMidAir()
    {
        if (SpecialRules.IsRuleActive(SpecialRules.RuleType.CanSpawnInTheAir) || !SpecialRules.singleton.Is(out var rules)) return;
        rules.EnableNewRule(SpecialRules.RuleType.CanSpawnInTheAir);
        hasEnabledRule = true;
    }

    public override void OnFrame()
    {
        AllowJoiningInMidAir();                     // another hook may have turned the rule off
        if (!SpecialRules.IsRuleActive(SpecialRules.RuleType.SoulMode)) return;
        var heroes = PlayerNetSpawner.SpawnedPlayers;
        for (int i = 0; i < heroes.Count; i++)
            if (heroes[i] != null && heroes[i].PlayerController.Is(out var hero) && hero.underworldSoul != null) HangSoul(hero, (i - (heroes.Count - 1) / 2f) * spacing);
    }

    void HangSoul(PlayerControllerCustom hero, float aside)
    {
        var place = Transform.Position + Vector3.UnitX * aside;
        hero.underworldSoul.Transform.Position = place;
        hero.SetTransformPosition(place - Vector3.UnitY * UnderworldSoulParam.singleton.elasticJumpAnchorDistance);
        if (own != null) hero.RigidB2D.Velocity = own.Velocity;         // the hero gets the hook's speed, because in some levels his shots fly farther the faster he moves
    }
}
