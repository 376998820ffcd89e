// Changes that a spawner makes to an enemy. They are undone before the pool hands the enemy out again.
public partial class AI2DController
{
    public const float FlyerDepthOffset = 1;                    // units toward the camera

    public bool spawnWithYZOffset, spawnWithRandomizedScale = true;
    public float randomSpeedMaxChangeRatio;                     // share by which it may be faster or slower than its kind
    public bool spawnWithExactPosition = true;

    (float Run, float MaxRun, float Walk, float MaxWalk, bool Exact)? templateSpeeds;

    // The spawner sets these only after the state "Spawning" has begun: states must read them in their first step, not in `Enter`.
    public Vector3 SpawningTarget { get; set; }                 // the origin means none
    public float SpawningSpeed { get; set; }
    public bool spawnWithoutColliders { get; set; }
    public float Zoffset { get; set; }
    public bool SpawnWithExactPosition { get => spawnWithExactPosition; set => spawnWithExactPosition = value; }

    public override void InitSpawning(Vector3 spawnTarget, float speed, bool spawnWithoutCollider, EnemySpawnerActivable.EnemiesModifiers modifier,
        SpawnEnemies.EnemyModifiers modifiers, bool skipSpawning, EnemiesPropertiesPreset preset)
    {
        if (preset != null) ProcessPreset(preset.enemyModifiers, true, preset.Name);
        ProcessProperties(modifiers, true);
        (SpawningTarget, SpawningSpeed, spawnWithoutColliders) = (spawnTarget, speed, spawnWithoutCollider);
        if (spawnWithoutCollider && colliders != null) colliders.Active = false;
        VaryFromTemplate();
        if (skipSpawning && stateMachine != null && stateMachine.GetState(StateNames.Spawning) is EnemySpawning spawning) spawning.skipSpawning = true;
        if (FightE is not { enemySizeType: EnemySizeType.flying }) return;
        Transform.Position -= FlyerDepthOffset * Vector3.UnitZ;
        if (!Same(SpawningTarget, Vector3.Zero)) SpawningTarget -= FlyerDepthOffset * Vector3.UnitZ;
    }

    void VaryFromTemplate()
    {
        var tuning = GlobalGameParam.singleton;
        if (spawnWithRandomizedScale) SetLocalScaleForce(Transform.LocalScale * (1 + tuning.maxScaleRandomEnemies * Dice.Shared.Float()));
        if (randomSpeedMaxChangeRatio > 0)
        {
            float factor = Dice.Shared.Float(float.Max(0, 1 - randomSpeedMaxChangeRatio), 1 + randomSpeedMaxChangeRatio);
            (runSpeed, maxRunSpeedX, walkSpeed, maxWalkSpeedX) = (runSpeed * factor, maxRunSpeedX * factor, walkSpeed * factor, maxWalkSpeedX * factor);
        }
        if (!spawnWithYZOffset) return;
        Zoffset = -Dice.Shared.Float() * tuning.maxZRandomEnemies;
        Transform.Position += Vector3.UnitZ * Zoffset;
    }

    void UndoSpawning()
    {
        ResetModifier();
        ResetPreset();
        (runSpeed, maxRunSpeedX, walkSpeed, maxWalkSpeedX, spawnWithExactPosition) = templateSpeeds ??= (runSpeed, maxRunSpeedX, walkSpeed, maxWalkSpeedX, spawnWithExactPosition);
        (SpawningTarget, SpawningSpeed, spawnWithoutColliders, Zoffset) = (Vector3.Zero, 0, false, 0);
        ResetScale();
    }
}
