// Who may play, and how heroes come back.
public partial class GlobalGameParam
{
    public bool poolPlayers = true;
    public float timeBeforeUnspawnAfterControllerDisconnect = 10;
    public bool enableCoop, alwaysResetPlayerChoosePvP;
    public SceneObject defaultPvPControllable;
    public float lifeRatioOnResurection = 0.25f, invincibilityDurationAfterRespawn = 3;
    public bool blockPellwin, blockYestin, blockVozeruRari;
    public string deathAdventureSoundEvent = "DeathAdventure", deathPvpOneLife = "DeathPvpOneLife";
    public string deathPvpFinal = "DeathPvpFinal";
    public SceneObject respawnPathTriggerPrefab;
}
