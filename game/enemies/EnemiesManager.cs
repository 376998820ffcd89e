/// Knows all enemies of the level.
// later: signing on and off, and the zones of a fight.
public class EnemiesManager : SingletonTavik<EnemiesManager>
{
    readonly List<EnemyListPerCategory> categories = new();

    public List<EnemyListPerCategory> GetAllEnemiesPerCategory() => categories;
}

/// The enemies of one size.
public class EnemyListPerCategory
{
    public List<EnemyFight> fightCompList = new();
}
