/// What enemies of one size have in common.
// later: how they share the room around a hero.
public struct EnemySizeCategory
{
    public float timeGroundCheckUpdate;             // seconds between two looks at the slopes under them
    public float randomXMaxChange;                  // units by which their shots stray
    public bool hitOnlyOneInGroup;
    public int canIterruptPlayerAtCombo;            // from this blow of a hero's row on, their hits end it
}
