/// A hook: while it is on, every soul hangs on it with its hero below, wherever it goes.
public class SetSoulPosOn : Behaviour
{
    public override void OnEnabled()
    {
        if (SpecialRules.singleton.Is(out var rules)) rules.EnableNewRule(SpecialRules.RuleType.CanSpawnInTheAir);
    }

    public override void OnDisabled()
    {
        if (SpecialRules.singleton.Is(out var rules)) rules.DisableRule(SpecialRules.RuleType.CanSpawnInTheAir);
    }

    public override void OnFrame()
    {
        if (!SpecialRules.IsRuleActive(SpecialRules.RuleType.SoulMode)) return;
        foreach (var character in PlayerNetSpawner.SpawnedPlayers)
        {
            if (character == null || !character.PlayerController.Is(out var hero) || hero.underworldSoul == null) continue;
            hero.underworldSoul.Transform.Position = Transform.Position;
            hero.SetTransformPosition(Transform.Position - Vector3.UnitY * UnderworldSoulParam.singleton.elasticJumpAnchorDistance);
        }
    }
}
