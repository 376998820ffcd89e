/// Knows all enemies of the level.
// later: signing on and off, and the zones of a fight.
public class EnemiesManager : SingletonTavik<EnemiesManager>
{
    readonly List<EnemyListPerCategory> categories = new();

    public List<EnemyListPerCategory> GetAllEnemiesPerCategory() => categories;

    public void UpdatePlayerList() { }

    public bool EnemiesCanBeHit { get; set; } = true;

    public List<SceneObject> GetAllEnemies(bool copy) => [.. categories.SelectMany(category => category.enemyList)];
    public List<SceneObject> GetAllLavaEnemies(bool copy) => [];
}

/// The enemies of one size.
public class EnemyListPerCategory
{
    public List<SceneObject> enemyList = new();
    public List<EnemyFight> fightCompList = new();
}
