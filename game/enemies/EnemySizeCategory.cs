/// What enemies of one size have in common.
// later: how they share the room around a hero.
public struct EnemySizeCategory
{
    public float timeGroundCheckUpdate;             // seconds between two looks at the slopes under them
}
