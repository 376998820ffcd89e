// What a beaten enemy leaves behind: lights to pick up, and smaller enemies.
public partial class EnemyGroundDead
{
    public enum LumeSpawnType { LifeAndMana = 0, Checkpoint = 1 }

    public Transform whereToSpawnOnDeath;
    public BundleReference[] enemiesSpawnedOnDeath = [];
    public float minSpawnSpeed = 1000, maxSpawnSpeed = 1500;
    public float xRandom = 0.5f, yRandom = 1, minDistance = 2;  // units: width and height of the area into which the smaller enemies are thrown; least length of a throw

    public LumeSpawnType lumeType = LumeSpawnType.Checkpoint;
    public float dropRatio = 1;                                 // chance that any lights drop
    public int minLumeOnDeath = 1, maxLumeOnDeath = 1, checkpointLumeValue = 1;
    public float powerUpLumeRatio = 0.5f;                       // chance that a light holds power instead of life

    public override List<BundleReference> BundleReferences => [.. enemiesSpawnedOnDeath];

    /// Called for beaten enemies, even those that lie there to be ridden.
    public void DropLights(CustomBehavior beaten, SceneObject by) =>
        new LumeDrop(lumeType, dropRatio, minLumeOnDeath, maxLumeOnDeath, checkpointLumeValue, powerUpLumeRatio).DropFrom(beaten, by);

    void LeaveThingsBehind()
    {
        DropLights(controller, killer);
        if (whereToSpawnOnDeath == null) return;
        foreach (var kind in enemiesSpawnedOnDeath ?? [])
            if (kind is { IsValid: true })
                EnemiesManager.SpawnThrownEnemy(kind.Prefab, whereToSpawnOnDeath.Position, Dice.Shared.Float(minSpawnSpeed, maxSpawnSpeed), new(xRandom, yRandom), minDistance);
    }
}
