using static SpecialRules;

/// The underworld: each hero hangs on a soul, and only that can be hit.
public class SoulModeRule : SpecialRule
{
    static PlayerControllerCustom[] Heroes => [.. PlayerNetSpawner.SpawnedPlayers.OfType<PlayerControllerCustom>().Where(hero => hero != null)];

    public override void OnApplyRule(SpecialRuleParameters parameters)
    {
        UnderworldSoulParam.PreloadPrefabs();
        foreach (var hero in Heroes)
            if (hero.Get<OnSpawnPlayer>().Is(out var arrival)) arrival.RunSpecialRules();
        foreach (var hero in Heroes)
        {
            hero.ReplaceArrowIcon();
            hero.DesactivateDamageReceiver(true);
            if (hero.Fight != null) hero.Fight.SetCanReceiveDamages(true);
            hero.BlockDamageReceiverChanges();
        }
    }

    public override void OnDisableRule(SpecialRuleParameters parameters)
    {
        UnderworldSoulParam.ReleasePrefabs();
        foreach (var hero in Heroes)
        {
            // Until this call is over the rule still holds, and the sign would stay over the soul.
            TavikUtility.RunNextFrame(() => { if (hero != null) hero.ReplaceArrowIcon(); });
            hero.UnBlockDamageReceiverChanges();
            hero.ActivateDamageReceiver();
        }
    }
}
