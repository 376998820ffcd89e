/// An arena. The first hero who enters closes it, wave follows wave, and it opens when the last enemy is gone.
/// Heroes who were shut out are brought in, and beaten heroes come back between the walls: from outside, nobody could end the fight.
public class EnemySpawnerTrigger : Behaviour, IChecked
{
    const string soundEventName = "StartWave", soundEventStopAllName = "EndWaves";

    public Collider[] collidersToEnable = [];                   // its walls
    public Wave[] waves = [];
    public bool networkEnabled = true;                          // while off, it neither starts nor goes on

    readonly List<SceneObject> spawnedEnemies = new();
    (RespawnMode mode, int index)? previousRespawn;
    SceneObject arenaBounds;                                    // keeps heroes between the walls

    public bool started { get; private set; }
    public int currentWaveIndex { get; private set; }
    public bool isOver => started && currentWaveIndex >= waves.Length;

    public override void OnWake() => EventManager.AddListener(CustomMessage.EnemyUnspawned, OnEnemyUnspawned);      // its enemies can also be beaten while it is off
    public override void OnStart() => EnableDisableColliders(started);
    public override void OnDestroyed() => EventManager.RemoveListener(CustomMessage.EnemyUnspawned, OnEnemyUnspawned);

    public override void OnTriggerEnter(Contact contact)
    {
        if (contact.Other.Layer == Layers.Player && networkEnabled) StartSpawning();
    }

    /// Works only once in a level, because the waves have no enemies left afterwards.
    public void StartSpawning()
    {
        if (started) return;
        started = true;
        AnnounceWave();
        if (Get<BoxCollider>().Is(out var trigger)) trigger.Enabled = false;
        EnableDisableColliders(true);
        MoveRespawnIntoArena();
    }

    void MoveRespawnIntoArena()
    {
        if (!RespawnPath.CurrentRespawnPath.Is(out var path) || FindPointInside(path) is not (>= 0 and var inside)) return;
        previousRespawn = (path.respawnMode, path.targetPlayerPathIndex);
        path.ChangeRespawnModeToTarget(inside);
        var (left, right) = FindWalls();
        arenaBounds = new("Ring", Transform);
        arenaBounds.Transform.Position = new((left + right) / 2, path.pathPoints[inside].Y, 0);
        arenaBounds.Add<KeepHeroesInside>().reach = (right - left) / 2;
    }

    void RestoreRespawnPlace()
    {
        if (arenaBounds != null) Destroy(arenaBounds);
        if (previousRespawn is { } before && RespawnPath.CurrentRespawnPath.Is(out var path)) (path.respawnMode, path.targetPlayerPathIndex) = before;
    }

    int FindPointInside(RespawnPath path)
    {
        var (left, right) = FindWalls();
        return Array.FindIndex(path.pathPoints, place => place.X > left && place.X < right);
    }

    // Returns where the outermost walls are, or (0, 0) if there are fewer than two.
    (float left, float right) FindWalls()
    {
        float[] walls = [.. collidersToEnable.Where(static wall => wall != null).Select(static wall => wall.GetCenter().X)];
        return walls.Length < 2 ? default : (walls.Min(), walls.Max());
    }

    public override void OnFrame()
    {
        if (!networkEnabled || !started) return;
        if (isOver) End();
        else if (waves[currentWaveIndex] is { spawnOrigin: var origin } wave && origin != null && !wave.GetFinished()) SpawnNext(wave);
        else AwaitNext(waves[currentWaveIndex]);
    }

    void SpawnNext(Wave wave)
    {
        bool goesOn = false;
        foreach (var entry in wave.enemiesToSpawn)
        {
            if (entry.enemyPrefab == null || entry.number <= 0) continue;
            goesOn = true;
            if (!entry.TakeOneIfDue()) continue;
            var target = wave.spawnTarget != null ? wave.spawnTarget.Position : Vector3.Zero;
            Spawned(EnemiesManager.SpawnEnemy(entry.enemyPrefab, wave.spawnOrigin.Position, wave.speed, target, spawnWithoutColliders: true));
        }
        wave.SetFinished(!goesOn);
    }

    void AwaitNext(Wave wave)
    {
        spawnedEnemies.RemoveNull();                            // an enemy that is destroyed outright sends no message
        if (spawnedEnemies.Count > 0) return;
        if (wave.timeAfterFinishingWave > 0) wave.timeAfterFinishingWave -= Clock.Delta;
        else if (++currentWaveIndex < waves.Length) AnnounceWave();
    }

    void End()
    {
        PlaySoundEvent(soundEventStopAllName);
        EnableDisableColliders(false);
        RestoreRespawnPlace();
        Enabled = false;
    }

    /// Makes the running wave wait for this enemy too.
    public void Spawned(SceneObject enemy) => spawnedEnemies.AddUniqueList(enemy);

    void OnEnemyUnspawned(object sender)
    {
        if (sender is SceneObject enemy) spawnedEnemies.Remove(enemy);
    }

    public void EnableDisableColliders(bool enable)
    {
        foreach (var wall in collidersToEnable)
            if (wall != null) wall.Enabled = enable;
    }

    public IEnumerable<Mistake> SetupMistakes()
    {
        if (collidersToEnable.Length < 2 || Object.IsTemplate) yield break;
        var path = Object.Scene.Roots.Select(static root => root.GetBelow<RespawnPath>(true)).FirstOrDefault(static each => each != null);
        if (path == null || FindPointInside(path) == -1)
            yield return new(nameof(collidersToEnable), "would shut out a hero who comes back after being beaten: give the level's RespawnPath a place between them");
    }

    [AudioEvent] IEnumerable<string> SoundNames => [.. waves.Select(static (_, index) => SoundOf(index)), soundEventStopAllName];

    static string SoundOf(int wave) => soundEventName + (wave + 1);

    void AnnounceWave() => PlaySoundEvent(SoundOf(currentWaveIndex));

    public void PlaySoundEvent(string eventName) => Audio.Fire(eventName, Object);
}
