/// Knows all enemies of the level and the heroes they are after. It gives the enemies places to fight from, and lets them take turns.
public partial class EnemiesManager : SingletonTavik<EnemiesManager>
{
    /// <summary>
    /// OnWake reads position i as the size with number i, while GetEnemySizeCategory searches by
    /// the `enemySizeType` field. Both agree only if each entry stands at the index of its own
    /// type.
    /// </summary>
    public EnemySizeCategory[] enemySizeCategory = [];          // in the order of `EnemySizeType`

    /// <summary>
    /// `allEnemiesWithController` repeats the objects of all the category lists in one flat list,
    /// so whatever adds or removes an enemy must change both.
    /// </summary>
    readonly List<SceneObject> allEnemiesWithController = new(), allNoControllerEnemies = new();
    readonly List<FightComponent> allNoControllerEnemyComp = new();             // fight components of the enemies without a controller, in the same order
    readonly List<EnemyListPerCategory> allEnemiesPerCategory = new();

    public static EnemiesManager MyInstance => singleton;

    public override void OnWake()
    {
        base.OnWake();
        // Lists that already exist mean the setup is done. Going on would add each size a second
        // time and start both routines again.
        if (allEnemiesPerCategory.Count > 0) return;
        for (int i = 0; i < enemySizeCategory.Length; i++)
        {
            // The index in this list equals the number of the size, and ListOf depends on that.
            allEnemiesPerCategory.Add(new() { type = (EnemySizeType)i });
            // Sizes without zones are left out, so here an index is no size number: if only 0 and
            // 2 compute zones, size 2 is at index 1. Search by `type`.
            if (enemySizeCategory[i].computeFightZone) allFightZonesPerCategory.Add(new() { type = (EnemySizeType)i });
        }
        Run(DestroyFarEnemies());
        Run(UpdateAllFightZone());
    }

    public override void OnEnabled()
    {
        EventManager.AddListener(CustomMessage.EnemySpawned, EnemySpawn);
        EventManager.AddListener(CustomMessage.EnemyUnspawned, EnemyUnspawn);
    }

    public override void OnDisabled()
    {
        EventManager.RemoveListener(CustomMessage.EnemySpawned, EnemySpawn);
        EventManager.RemoveListener(CustomMessage.EnemyUnspawned, EnemyUnspawn);
    }

    public override void OnFrame()
    {
        // Drops only destroyed enemies. One with a controller that is merely switched off stays
        // listed until it unspawns or GetAllEnemiesCount is called.
        foreach (var category in allEnemiesPerCategory) category.DropDestroyed();
        allEnemiesWithController.RemoveNull();
        // Runs backwards so that a removal shifts only entries already checked. Both lists lose
        // the same index, which keeps each enemy beside its fight component.
        for (int i = allNoControllerEnemies.Count - 1; i >= 0; i--)
        {
            if (allNoControllerEnemies[i] != null && allNoControllerEnemies[i].ActiveInHierarchy) continue;
            allNoControllerEnemies.RemoveAt(i);
            allNoControllerEnemyComp.RemoveAt(i);
        }
    }

    // ---- adding and removing enemies

    static FightComponent FightOf(object sender) => sender is SceneObject enemy && enemy != null ? enemy.Get<FightComponent>() : null;

    static bool IsSimpleEnemy(FightComponent fight) => fight is SimpleFight;

    /// <summary>
    /// The enemy counts in the statistics only if TryAddEnemy accepts it, so a sleeping enemy isn't
    /// counted when its message is turned down.
    /// </summary>
    void EnemySpawn(object sender)
    {
        if (!FightOf(sender).Is(out var fight) || !TryAddEnemy(fight)) return;
        if (fight.takeIntoSpawnedEnemiesStats && GlobalGameplayManager.singleton.Is(out var game) && game.adventureBehavior != null)
            game.adventureBehavior.AddSpawnedEnemy();
    }

    bool TryAddEnemy(FightComponent fight)
    {
        if (IsSimpleEnemy(fight))
        {
            allNoControllerEnemies.AddUniqueList(fight.Object);
            allNoControllerEnemyComp.AddUniqueList(fight);
            return true;
        }
        // Refuses other kinds of fight, and sizes without a list: with five entries in
        // `enemySizeCategory`, size 5 gets null from ListOf.
        if (fight is not EnemyFight enemy || ListOf(enemy.enemySizeType) is not { } category) return false;
        // `&&` binds before `||`: the enemy is refused if it sleeps, or if it has a body that a
        // hero controls. An enemy without a body passes.
        if (Sleeps(enemy) || enemy.controller.Is(out var body) && body.isControlled) return false;
        // The object and its fight component go in together, because DropDestroyed and
        // GetAllEnemiesCount use one index for both lists.
        category.enemyList.AddUniqueList(enemy.Object);
        category.fightCompList.AddUniqueList(enemy);
        allEnemiesWithController.AddUniqueList(enemy.Object);
        // Runs when the size goes from no enemies to one; with a second or third enemy the count
        // is higher and the call is skipped.
        if (category.enemyList.Count == 1) UpdateZonesFor(category.type);
        return true;
    }

    // A sleeping enemy isn't in the lists: it is added when it wakes.
    static bool Sleeps(EnemyFight enemy) => enemy.controller.Is(out var body) && body.IsIn(StateNames.WaitForTrigger);

    /// <summary>
    /// Also called directly by GetAllEnemiesCount. Removing an enemy that was never listed does
    /// nothing, so sleeping ones may unspawn too.
    /// </summary>
    void EnemyUnspawn(object sender)
    {
        if (!FightOf(sender).Is(out var fight)) return;
        if (IsSimpleEnemy(fight))
        {
            allNoControllerEnemies.Remove(fight.Object);
            allNoControllerEnemyComp.Remove(fight);
        }
        else if (fight is EnemyFight enemy && ListOf(enemy.enemySizeType) is { } category)
        {
            category.enemyList.Remove(enemy.Object);
            category.fightCompList.Remove(enemy);
            allEnemiesWithController.Remove(enemy.Object);
        }
    }

    // ---- lists of enemies. The manager uses them itself, so change only copies

    EnemyListPerCategory ListOf(EnemySizeType type) => (uint)type < allEnemiesPerCategory.Count ? allEnemiesPerCategory[(int)type] : null;

    /// Returns all zeros for a size that the level doesn't know.
    public EnemySizeCategory GetEnemySizeCategory(EnemySizeType type)
    {
        // The entries are structs, so the caller gets a copy. For an unknown size the result's own
        // type reads `little`, as that is 0; don't use it to tell whether the size was found.
        foreach (var category in enemySizeCategory)
            if (category.enemySizeType == type) return category;
        return default;
    }

    public List<EnemyListPerCategory> GetAllEnemiesPerCategory() => allEnemiesPerCategory;
    /// <summary>
    /// A known size gives the manager's own list, an unknown one a new empty list, so callers can
    /// loop without a null check.
    /// </summary>
    public List<SceneObject> GetEnemiesPerCategory(EnemySizeType type) => ListOf(type)?.enemyList ?? [];
    /// <summary>
    /// Unlike GetEnemiesPerCategory, this returns null for an unknown size.
    /// </summary>
    public List<EnemyFight> GetEnemiesFightCompPerCategory(EnemySizeType type) => ListOf(type)?.fightCompList;
    /// <summary>
    /// Ask for a copy if the loop may spawn or unspawn enemies: a list that changes during
    /// `foreach` throws.
    /// </summary>
    public List<SceneObject> GetAllEnemies(bool copy) => copy ? [.. allEnemiesWithController] : allEnemiesWithController;

    /// Returns a new list.
    public List<EnemyFight> GetAllEnemyFightComponents() => [.. allEnemiesPerCategory.SelectMany(category => category.fightCompList)];

    /// Returns a new list.
    public List<Custom2DController> GetAllControllables() => [.. AllControllers().Where(enemy => enemy.GetIsControllable())];

    /// <summary>
    /// Skips destroyed enemies, which may stay in the lists until the next OnFrame.
    /// </summary>
    IEnumerable<AI2DController> AllControllers() =>
        GetAllEnemyFightComponents().Where(fight => fight != null && fight.controller != null).Select(fight => fight.controller);

    /// First removes enemies that are switched off or have fallen asleep.
    public int GetAllEnemiesCount()
    {
        int count = 0;
        foreach (var category in allEnemiesPerCategory)
        {
            // Must come first: the loop below reads the object and the fight component without
            // checking for null.
            category.DropDestroyed();
            // EnemyUnspawn removes entry i from the list being walked, hence backwards: if entry 1
            // of 3 goes, the old entry 2 moves to 1 and has already been checked.
            for (int i = category.enemyList.Count - 1; i >= 0; i--)
                if (!category.enemyList[i].ActiveInHierarchy || Sleeps(category.fightCompList[i])) EnemyUnspawn(category.enemyList[i]);
            count += category.enemyList.Count;
        }
        return count;
    }

    public List<SceneObject> GetAllLavaEnemies(bool copy) => copy ? [.. allNoControllerEnemies] : allNoControllerEnemies;
    /// <summary>
    /// The manager's own list; index i belongs to the same enemy as index i of GetAllLavaEnemies.
    /// </summary>
    public List<FightComponent> GetAllLavaEnemyFightComponents() => allNoControllerEnemyComp;
    /// <summary>
    /// Doesn't tidy up first, so it may include enemies switched off since the last OnFrame.
    /// </summary>
    public int GetAllLavaEnemiesCount() => allNoControllerEnemies.Count;

    public void HideAllEnemiesLiveBar()
    {
        foreach (var fight in GetAllEnemyFightComponents().Concat(allNoControllerEnemyComp))
            if (fight != null && fight.Get<HealthManager>().Is(out var health)) health.HideLifeBarInstant();
    }
}

/// The enemies of one size, and their fight components in the same order.
public class EnemyListPerCategory
{
    public EnemySizeType type;
    public List<SceneObject> enemyList = new();
    public List<EnemyFight> fightCompList = new();

    /// <summary>
    /// If either half of a pair is gone, both are removed, so the two lists keep the same length
    /// and order.
    /// </summary>
    public void DropDestroyed()
    {
        for (int i = enemyList.Count - 1; i >= 0; i--)
        {
            if (enemyList[i] != null && fightCompList[i] != null) continue;
            enemyList.RemoveAt(i);
            fightCompList.RemoveAt(i);
        }
    }
}

/// An enemy, and how far it is from something.
public class EnemiesAndDifference(SceneObject enemy, float difference)
{
    public SceneObject enemy = enemy;
    public float difference = difference;
}
