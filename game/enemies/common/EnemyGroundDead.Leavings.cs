// What a beaten enemy leaves behind: lights to pick up, and smaller enemies.
public partial class EnemyGroundDead
{
    public enum LumeSpawnType { LifeAndMana = 0, Checkpoint = 1 }

    public Transform whereToSpawnOnDeath;
    public BundleReference[] enemiesSpawnedOnDeath = [];
    public float minSpawnSpeed = 1000, maxSpawnSpeed = 1500;
    public float xRandom = 0.5f, yRandom = 1, minDistance = 2;  // units: where they are thrown

    public LumeSpawnType lumeType = LumeSpawnType.Checkpoint;
    public float dropRatio = 1;                                 // the chance that any drops
    public int minLumeOnDeath = 1, maxLumeOnDeath = 1, checkpointLumeValue = 1;
    public float powerUpLumeRatio = 0.5f;                       // the chance of power instead of life

    public override List<BundleReference> BundleReferences => [.. enemiesSpawnedOnDeath];

    /// Also from one who only lies there and can be ridden.
    public void DropLights(CustomBehavior beaten, SceneObject by) =>
        new LumeDrop(lumeType, dropRatio, minLumeOnDeath, maxLumeOnDeath, checkpointLumeValue, powerUpLumeRatio).From(beaten, by);

    void LeaveThingsBehind()
    {
        DropLights(controller, killer);
        if (whereToSpawnOnDeath == null) return;
        foreach (var kind in enemiesSpawnedOnDeath ?? [])
            if (kind is { IsValid: true })
                EnemiesManager.ThrowOut(kind.Prefab, whereToSpawnOnDeath.Position, Dice.Shared.Float(minSpawnSpeed, maxSpawnSpeed), new(xRandom, yRandom), minDistance);
    }
}
