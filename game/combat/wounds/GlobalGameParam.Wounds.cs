// How a hit stuns and throws.
public partial class GlobalGameParam
{
    public float minStunDuration = 1.5f;
    public bool stunAll, stunWhenPlayersAreHit;
    // Overridden in content/tuning/GameTuning.cs.
    public float stunDurationBonusPerUnitSize = 1, ejectedPlayersCannotMoveRatio = 0.3f, animRatioCanMoveAgainEjected = 0.8f;
    public float timeBeforeBeingAbleToPerformActions = 1.5f, maxHitForceMagnitude = 1000, maxHitForceDuration = 2;
    public float forceOnHitDefendingEnemy = 200;
}
