// Values that depend on the difficulty.
public partial class GlobalGameParam
{
    public DifficultyMode.Difficulty initialDifficulty = DifficultyMode.Difficulty.Normal;
    public float damageReceivedRatioEasyMode = 0.5f, damageReceivedRatioHardMode = 2;
    public float damageReceivedByEnemiesRatioEasyMode = 1.25f, damageReceivedByBossRatioEasyMode = 1.1f;
    public float damageReceivedByEnemiesRatioHardMode = 0.75f, damageReceivedByBossRatioHardMode = 0.9f;
    public float additionalStunLimitEnemyHardMode = 1, additionalStunLimitEnemyEasyMode = -1;
    public float armourPierceChanceEasyMode = 0.25f;
    public int maxCheckpointBonusEasyMode = 15;
    public float lifeRatioOnResurectionEasyMode = 0.75f, deadSoulTimeToScaleRatioEasyMode = 0.5f;
    public bool soulResurectOnStatuesOnlyhard;
}
