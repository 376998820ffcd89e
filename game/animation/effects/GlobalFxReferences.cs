/// The effects that code asks for by their purpose.
public class GlobalFxReferences
{
    public string hitGroundFx = "", airDashFx = "", miniAirDash = "", armoredBreakFx = "", fxControlNpcAdventure = "", fxControlNpcPvP = "", playerDeathFx = "",
        hitByPlayerDefendFx = "HitByPlayer_Defend", hitByPlayerFx = "HitByPlayer", hitByPlayerHeavyFx = "HitByPlayerHeavy", heroHitByEnemyFx = "HeroHitByEnemy",
        uiResurectPlayerFx = "UI_Resurect", uiDeathPlayerFx = "UI_Death", uiRespawnPlayerFx = "UI_Respawn",
        controlNPCSoul1 = "", controlNPCSoul2 = "", controlNPCSoul3 = "", lumeLife = "", lumePowerup = "", lumeCheckpoint = "", spawnEnemy = "",
        cutPowerUp = "", onDestroyCloud = "", onTeleportControlled = "", onLanding = "";

    [KeepOnReset] static readonly GlobalFxReferences defaults = new();

    /// If no `FxList` is loaded, the names written above are used.
    public static GlobalFxReferences Current => GlobalParam.FxList != null ? GlobalParam.FxList.fxReferences : defaults;
}
