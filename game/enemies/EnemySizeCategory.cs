/// What enemies of one size have in common: how they share the room around a hero. Units and seconds.
public struct EnemySizeCategory
{
    public bool computeFightZone;                   // they fight from places beside the heroes
    public bool computeOtherEnemies;                // and leave a place to those who head for it
    public EnemySizeType enemySizeType;
    public int maxNumberNearTarget;                 // in one place
    public float rangeX;                            // from a hero to his places, and how far attacks reach
    public float offsetFromPlayerInWaitingZone, offsetFromEachOtherInWaitingZone;
    public float randomXMaxChange;                  // by which they stand and shoot amiss
    public float inFightZoneRange;
    public float offsetRecalibration;               // a margin on reaches and places
    public float priorityChangeEveryDistance;       // a place that far off is worth one less
    public int directionBonus, currentFightZoneBonus;
    public float distanceWhenStartSlowing;          // and within which one has arrived
    public int canIterruptPlayerAtCombo;            // from this blow of a hero's row on, their hits end it
    public float distanceWhenDestroyed;             // from the camera; 0 for never
    public bool hitOnlyOneInGroup;
    public bool goOutOfSpawningOnGroundCheckTrigger;
    public float timeGroundCheckUpdate;             // between two looks at the slopes under them

    /// Of an attack without a bonus.
    public readonly float Reach => rangeX + randomXMaxChange + offsetRecalibration;
}
