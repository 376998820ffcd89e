// How enemies appear, vary and die.
public partial class GlobalGameParam
{
    // Overridden in content/tuning/GameTuning.cs.
    public float distanceEnemiesStartAttack = 4, maxZRandomEnemies = 1, maxYRandomEnemies = 1, maxScaleRandomEnemies = 0.1f;
    public Vector3 entityPositionToCenter = new(0, 2, 0);
    public int maxLavaMonsterCount = 30;
    public float yforceOnDeath = 100;
    public Curve yModificationOnDeath;
    public float xforceOnDeath = 100;
    public Curve xModificationOnDeath;
    /// <summary>
    /// The initial value belongs to the last name only: `deathDurationOffset` and
    /// `torqueToAddOnDeath` start at 0.
    /// </summary>
    public float deathDurationOffset, torqueToAddOnDeath, minRandomMultiplierDeathForces = 0.5f;
    /// <summary>
    /// Keep it at or above `minRandomMultiplierDeathForces`, so that the two form a range; the
    /// defaults run from half to double.
    /// </summary>
    public float maxRandomMultiplierDeathForces = 2;
    public string fxOnEnemyDeath = "";
    public float distanceFromCamSpawnerActive = 200;
    [AudioEvent] public string endOfFightSoundEvent = "_Evt_Fight_Jingle_End";
}
