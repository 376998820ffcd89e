// What a beaten enemy leaves behind: lights to pick up, and smaller enemies.
public partial class EnemyGroundDead
{
    public enum LumeSpawnType { LifeAndMana = 0, Checkpoint = 1 }

    const float NearTheScreen = 1.5f;                           // times the view

    public Transform whereToSpawnOnDeath;
    public BundleReference[] enemiesSpawnedOnDeath = [];
    public float minSpawnSpeed = 1000, maxSpawnSpeed = 1500;
    public float xRandom = 0.5f, yRandom = 1, minDistance = 2;  // units: where they are thrown

    public LumeSpawnType lumeType = LumeSpawnType.Checkpoint;
    public float dropRatio = 1;                                 // the chance that any drops
    public int minLumeOnDeath = 1, maxLumeOnDeath = 1, checkpointLumeValue = 1;
    public float powerUpLumeRatio = 0.5f;                       // the chance of power instead of life

    public override List<BundleReference> BundleReferences => [.. enemiesSpawnedOnDeath];

    void LeaveThingsBehind()
    {
        if (PlayerCamera.singleton != null && PlayerCamera.IsInCameraScaled(controller.Transform.Position, NearTheScreen) && Dice.Shared.Chance(dropRatio))
            for (int left = Dice.Shared.Whole(minLumeOnDeath, maxLumeOnDeath + 1); left > 0; left--) DropLume();
        if (whereToSpawnOnDeath == null) return;
        foreach (var kind in enemiesSpawnedOnDeath ?? [])
            if (kind is { IsValid: true })
                EnemiesManager.ThrowOut(kind.Prefab, whereToSpawnOnDeath.Position, Dice.Shared.Float(minSpawnSpeed, maxSpawnSpeed), new(xRandom, yRandom), minDistance);
    }

    void DropLume()
    {
        var (effects, place) = (GlobalFxReferences.Current, controller.Transform.Position);
        var hero = killer != null ? killer.Get<Custom2DController>() : null;
        if (lumeType == LumeSpawnType.Checkpoint) CheckPointLumeOnEnable.Drop(place, checkpointLumeValue);
        else if (hero == null) return;
        else if (Dice.Shared.Chance(powerUpLumeRatio))
        {
            if (HasPower(hero) && !PlayerNetSpawner.AreChildren) FxSpawner.SpawnFx(effects.lumePowerup, place, null);
        }
        else if (hero.GetPlayerPrefabType() == PlayerPrefabType.Pellwin && hero.CheckSkillUnlocked(SkillType.regeneration)) FxSpawner.SpawnFx(effects.lumeLife, place, null);
    }

    static bool HasPower(Custom2DController hero) => hero.GetPlayerPrefabType() switch
    {
        PlayerPrefabType.Rasko => hero.CheckSkillUnlocked(SkillType.powerUpRasko),
        PlayerPrefabType.Yestin => hero.CheckSkillUnlocked(SkillType.powerUpYestin),
        PlayerPrefabType.Borrak => hero.CheckSkillUnlocked(SkillType.powerUpBorrak),
        PlayerPrefabType.Pellwin => hero.CheckSkillUnlocked(SkillType.powerUpPellwin),
        _ => false,
    };
}
