/// An arena. The first hero who enters shuts it, wave follows wave, and it opens when the last enemy is gone.
public class EnemySpawnerTrigger : Behaviour
{
    const string soundEventName = "StartWave", soundEventStopAllName = "EndWaves";

    public Collider[] collidersToEnable = [];                   // its walls
    public Wave[] waves = [];
    public bool networkEnabled = true;                          // while off, it neither starts nor goes on

    readonly List<SceneObject> spawnedEnemies = new();

    public bool started { get; private set; }
    public int currentWaveIndex { get; private set; }
    public bool isOver => started && currentWaveIndex >= waves.Length;

    public override void OnStart() => EnableDisableColliders(started);
    public override void OnEnabled() => EventManager.AddListener(CustomMessage.EnemyUnspawned, OnEnemyUnspawned);
    public override void OnDisabled() => EventManager.RemoveListener(CustomMessage.EnemyUnspawned, OnEnemyUnspawned);

    public override void OnTriggerEnter(Contact contact)
    {
        if (contact.Other.Layer == Layers.Player && networkEnabled) StartSpawning();
    }

    /// Once in a level: the waves use themselves up.
    public void StartSpawning()
    {
        if (started) return;
        started = true;
        AnnounceWave();
        if (Get<BoxCollider>().Is(out var trigger)) trigger.Enabled = false;
        EnableDisableColliders(true);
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
        spawnedEnemies.RemoveNull();                            // who is destroyed outright sends no word
        if (spawnedEnemies.Count > 0) return;
        if (wave.timeAfterFinishingWave > 0) wave.timeAfterFinishingWave -= Clock.Delta;
        else if (++currentWaveIndex < waves.Length) AnnounceWave();
    }

    void End()
    {
        PlaySoundEvent(soundEventStopAllName);
        EnableDisableColliders(false);
        Enabled = false;
    }

    /// The running wave waits for this one too.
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

    void AnnounceWave() => PlaySoundEvent(soundEventName + (currentWaveIndex + 1));

    public void PlaySoundEvent(string eventName) => Audio.Fire(eventName, Object);
}
