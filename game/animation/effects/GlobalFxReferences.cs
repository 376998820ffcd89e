/// The effects that code asks for by what they are for.
public class GlobalFxReferences
{
    public string hitGroundFx = "", airDashFx = "", miniAirDash = "", armoredBreakFx = "", fxControlNpcAdventure = "", fxControlNpcPvP = "", playerDeathFx = "",
        hitByPlayerDefendFx = "HitByPlayer_Defend", hitByPlayerFx = "HitByPlayer", hitByPlayerHeavyFx = "HitByPlayerHeavy", heroHitByEnemyFx = "HeroHitByEnemy",
        uiResurectPlayerFx = "UI_Resurect", uiDeathPlayerFx = "UI_Death", uiRespawnPlayerFx = "UI_Respawn",
        controlNPCSoul1 = "", controlNPCSoul2 = "", controlNPCSoul3 = "", lumeLife = "", lumePowerup = "", lumeCheckpoint = "", spawnEnemy = "",
        cutPowerUp = "", onDestroyCloud = "", onTeleportControlled = "", onLanding = "";

    [Lasting] static readonly GlobalFxReferences usual = new();

    /// The usual names stand in where there is no catalogue.
    public static GlobalFxReferences Current => GlobalParam.FxList != null ? GlobalParam.FxList.fxReferences : usual;
}
