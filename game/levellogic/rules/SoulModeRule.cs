using static SpecialRules;

/// The underworld: each hero hangs from a light, and only that light can be hit.
public class SoulModeRule : SpecialRule
{
    const float LeapSpeed = 70;                         // units a second at which a new light leaps out of its hero's chest

    static PlayerControllerCustom[] Heroes => [.. PlayerNetSpawner.SpawnedPlayers.OfType<PlayerControllerCustom>().Where(hero => hero != null)];

    public override void OnApplyRule(SpecialRuleParameters parameters)
    {
        UnderworldSoulParam.PreloadPrefabs();
        foreach (var hero in Heroes)
            if (hero.Get<OnSpawnPlayer>().Is(out var arrival)) SpawnSoul(hero, arrival);
        foreach (var hero in Heroes)
        {
            hero.ReplaceArrowIcon();
            hero.DesactivateDamageReceiver(true);
            if (hero.Fight != null) hero.Fight.SetCanReceiveDamages(true);
            hero.BlockDamageReceiverChanges();
        }
    }

    // Heroes who are already in the level see their light leap out of their chest.
    static void SpawnSoul(PlayerControllerCustom hero, OnSpawnPlayer arrival)
    {
        bool isNew = hero.underworldSoul == null;
        if (isNew) arrival.nextSoulPos = hero.GetPosition() + hero.visualCenterOffset.WithZ(0);
        arrival.RunSpecialRules();
        if (isNew && hero.underworldSoul.Is(out var soul)) soul.LeapOut(LeapSpeed);
    }

    public override void OnDisableRule(SpecialRuleParameters parameters)
    {
        UnderworldSoulParam.ReleasePrefabs();
        foreach (var hero in Heroes)
        {
            // Moves the player's sign from the light back over the hero's head. This waits a frame,
            // because the rule is still active during this call and would keep the sign over the light.
            TavikUtility.RunNextFrame(() => { if (hero != null) hero.ReplaceArrowIcon(); });
            hero.UnBlockDamageReceiverChanges();
            hero.ActivateDamageReceiver();
        }
    }
}
