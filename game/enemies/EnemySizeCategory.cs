/// Values that enemies of one size share, mostly on how they divide the room around a hero. In units and seconds.
public struct EnemySizeCategory
{
    public bool computeFightZone;                   // enemies fight from places beside the heroes
    public bool computeOtherEnemies;                // they leave a place to other enemies who head for it
    public EnemySizeType enemySizeType;
    public int maxNumberNearTarget;                 // enemies at one place
    public float rangeX;                            // distance from a hero at which enemies stand to fight him; also the basic range of their attacks
    public float offsetFromPlayerInWaitingZone, offsetFromEachOtherInWaitingZone;
    public float randomXMaxChange;                  // largest random error of their positions and shots
    public float inFightZoneRange;
    public float offsetRecalibration;               // units by which an enemy may miss its place beside a hero and still reach him
    public float priorityChangeEveryDistance;       // units; enemies choose the place with the most points, and each time it is this much farther away, it loses one point
    public int directionBonus, currentFightZoneBonus;
    public float distanceWhenStartSlowing;          // units from the target within which enemies slow down and count as arrived
    public int canIterruptPlayerAtCombo;            // from this blow of a hero's combo on, hits by these enemies interrupt the combo
    public float distanceWhenDestroyed;             // from the camera; 0 for never
    public bool hitOnlyOneInGroup;
    public bool goOutOfSpawningOnGroundCheckTrigger;
    public float timeGroundCheckUpdate;             // seconds between two checks of the slope under an enemy

    /// How far attacks reach. An attack may add its own `rangeBonus`.
    public readonly float Reach => rangeX + randomXMaxChange + offsetRecalibration;
}
