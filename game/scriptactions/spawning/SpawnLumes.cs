namespace ScriptActions;

/// Releases some of the small lights that fly to the heroes: life, power, or oil for the next lantern.
public class SpawnLumes : OneShotAction
{
    public ScriptVariable<SceneObject> spawnTarget = new();
    public ScriptVariable<EnemyGroundDead.LumeSpawnType> lumeType = EnemyGroundDead.LumeSpawnType.LifeAndMana;
    public ScriptVariable<int> lumeCount = new(), lumeMinCount = new(), lumeMaxCount = new();
    public ScriptVariable<bool> randomCount = new();            // a number between the two limits, instead of the fixed one
    public ScriptVariable<int> checkpointLumeValue = new();
    public ScriptVariable<float> powerUpLumeRatio = new();      // the chance of power instead of life

    public EnemyGroundDead.LumeSpawnType LumeType => lumeType.value;

    protected override void Act()
    {
        for (int left = randomCount.value ? Dice.Shared.Int(lumeMinCount.value, lumeMaxCount.value + 1) : lumeCount.value; left > 0; left--) SpawnLume();
    }

    public void SpawnLume()
    {
        if (!ObjectOf(spawnTarget).Is(out var spot)) return;
        var (effects, place) = (GlobalFxReferences.Current, spot.Transform.Position);
        if (LumeType == EnemyGroundDead.LumeSpawnType.Checkpoint) CheckPointLumeOnEnable.DropOil(place, checkpointLumeValue.value);
        else FxSpawner.SpawnFx(Dice.Shared.Chance(powerUpLumeRatio.value) ? effects.lumePowerup : effects.lumeLife, place, null);
    }
}
