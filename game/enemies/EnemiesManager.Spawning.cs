// Bringing enemies into the level, and taking them out: on request, or when the camera has left them far behind.
public partial class EnemiesManager
{
    public enum DestroyType { Enemies = 0, LavaMonsters = 1, EnemiesAndLavaMonsters = 2, EmptyControlled = 3, All = 4 }

    const float SimpleEnemyMaxDistance = 400;                   // units from the camera beyond which simple enemies, those without a controller, are removed

    /// Takes an enemy from the pool; returns null without a template. If there is a target, the enemy travels there at this speed.
    public static SceneObject SpawnEnemy(SceneObject template, Vector3 position, float speed = 0, Vector3? spawnTarget = null, bool spawnWithoutColliders = false,
        EnemySpawnerActivable.EnemiesModifiers modifier = null, SpawnEnemies.EnemyModifiers modifiers = null, bool skipSpawningState = false,
        EnemiesPropertiesPreset preset = null)
    {
        if (DebugParameters.LogSpawning) TavikDebug.LogSpawning("SpawnEnemy : " + (template != null ? template.Name : "null prefab"));
        if (template == null) return null;
        var enemy = PrefabPool.Instantiate(template, position, Quaternion.Identity);
        if (enemy.Get<CustomBehavior>().Is(out var character))
            character.InitSpawning(spawnTarget ?? Vector3.Zero, speed, spawnWithoutColliders, modifier, modifiers, skipSpawningState, preset);
        return enemy;
    }

    /// Returns a random place between the two points. Each enemy of a wave runs to a place of its own, so that they don't stand in one heap.
    public static Vector3 PlaceToRunTo(Vector3 from, Vector3 target, float minimumDistance)
    {
        var way = (target - from).Flat();
        return (from.Flat() + Unit(way) * Dice.Shared.Float(minimumDistance, way.Length())).WithZ(target.Z);
    }

    /// Flings an enemy upward with this force, in a random direction within the spread.
    public static void SpawnThrownEnemy(SceneObject template, Vector3 start, float force, Vector2 spread, float minDistance)
    {
        var way = new Vector2((Dice.Shared.Float() - 0.5f) * spread.X, float.Max(1, Dice.Shared.Float() * spread.Y));
        var target = start + (Unit(way) * Dice.Shared.Float(minDistance, way.Length())).WithZ(-0.1f);
        if (SpawnEnemy(template, start, force, target, spawnWithoutColliders: true).Is(out var young) && young.Get<AI2DController>().Is(out var body))
            body.SpawnWithExactPosition = false;
    }

    public void DestroyAllEnemies(DestroyType type)
    {
        var doomed = new List<CustomBehavior>();
        if (type is DestroyType.Enemies or DestroyType.EnemiesAndLavaMonsters or DestroyType.All) doomed.AddRange(AllControllers());
        if (type is DestroyType.LavaMonsters or DestroyType.EnemiesAndLavaMonsters or DestroyType.All)
            doomed.AddRange(allNoControllerEnemyComp.Where(fight => fight != null).Select(fight => fight.Get<CustomBehavior>()));
        if (type is DestroyType.EmptyControlled or DestroyType.All)
        {
            Release(PlayerNetSpawner.EmptyControlledControllers);
            Release(PlayerNetSpawner.EmptyControlledAndWaitingControllableControllers);
        }
        foreach (var enemy in doomed)
            if (enemy != null) enemy.Death(null);
    }

    static void Release(List<Custom2DController> twins)
    {
        foreach (var twin in twins.ToArray())
            if (twin != null) PrefabPool.Release(twin.Object);
        twins.Clear();
    }

    IEnumerator<Wait> DestroyFarEnemies()
    {
        for (float pause = Dice.Shared.Float(2, 3); ;)
        {
            if (PlayerCamera.singleton.Is(out var camera) && PlayerNetSpawner.MyInstance.Is(out var roster) && roster.firstPlayersAlreadySpawned)
            {
                var eye = camera.GetCameraCompPosition().Flat();
                foreach (var category in allEnemiesPerCategory) DestroyFar(category.fightCompList, eye, GetEnemySizeCategory(category.type).distanceWhenDestroyed);
                DestroyFar(allNoControllerEnemyComp, eye, SimpleEnemyMaxDistance);
            }
            yield return Wait.Seconds(pause);
        }
    }

    // Goes through the list backward, because an enemy that dies leaves the list at once.
    static void DestroyFar<T>(List<T> enemies, Vector2 eye, float far) where T : FightComponent
    {
        if (far <= 0) return;
        for (int i = enemies.Count - 1; i >= 0; i = int.Min(i, enemies.Count) - 1)
        {
            FightComponent fight = enemies[i];
            if (fight != null && fight.Enabled && Vector2.DistanceSquared(fight.Transform.Position.Flat(), eye) > far * far
                && fight.CustomBehavior.Is(out var enemy) && enemy.KillWhenOffCam()) enemy.Death(null);
        }
    }
}
