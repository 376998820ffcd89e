/// A hook: while it is on, every soul hangs on it with its hero below, wherever it goes.
public class SetSoulPosOn : Behaviour
{
    public float apart;                             // units from one soul to the next

    static readonly List<SetSoulPosOn> hooks = new();           // that are on

    RigidBody own;
    bool broughtRule;                               // whoever hangs here can be joined

    /// Nobody gets anywhere by himself just now.
    public static bool HoldsAll => hooks.Count > 0 && SpecialRules.IsRuleActive(SpecialRules.RuleType.SoulMode);

    public override void OnStart() => own = Object.GetAbove<RigidBody>();

    public override void OnEnabled()
    {
        hooks.Add(this);
        BringRule();
    }

    // The level may have it for good.
    public override void OnDisabled()
    {
        hooks.Remove(this);
        if (broughtRule && SpecialRules.singleton.Is(out var rules)) rules.DisableRule(SpecialRules.RuleType.CanSpawnInTheAir);
        broughtRule = false;
    }

    void BringRule()
    {
        if (SpecialRules.IsRuleActive(SpecialRules.RuleType.CanSpawnInTheAir) || !SpecialRules.singleton.Is(out var rules)) return;
        rules.EnableNewRule(SpecialRules.RuleType.CanSpawnInTheAir);
        broughtRule = true;
    }

    public override void OnFrame()
    {
        BringRule();                                // another seat takes it away with itself
        if (!SpecialRules.IsRuleActive(SpecialRules.RuleType.SoulMode)) return;
        var heroes = PlayerNetSpawner.SpawnedPlayers;
        for (int i = 0; i < heroes.Count; i++)
            if (heroes[i] != null && heroes[i].PlayerController.Is(out var hero) && hero.underworldSoul != null) Hang(hero, (i - (heroes.Count - 1) / 2f) * apart);
    }

    void Hang(PlayerControllerCustom hero, float aside)
    {
        var place = Transform.Position + Vector3.UnitX * aside;
        hero.underworldSoul.Transform.Position = place;
        hero.SetTransformPosition(place - Vector3.UnitY * UnderworldSoulParam.singleton.elasticJumpAnchorDistance);
        if (own != null) hero.RigidB2D.Velocity = own.Velocity;         // his shots fly the farther for it
    }
}
