/// Enemies that come into an arena together.
public class Wave
{
    public Transform spawnOrigin, spawnTarget;                  // where the enemies appear; where they are carried to, if set
    public float speed;                                         // units a second
    public EnemySpawn[] enemiesToSpawn = [];                    // all kinds come at the same time
    public float timeAfterFinishingWave;                        // seconds from when its last enemy is gone until the next wave

    bool finished;

    /// Whether all enemies of the wave have been spawned.
    public bool GetFinished() => finished;
    public void SetFinished(bool value) => finished = value;
}

/// The enemies of one kind in a wave.
public class EnemySpawn
{
    public int number;                                          // how many are still to come
    public SceneObject enemyPrefab;
    public float timeBetweenEachSpawn;                          // seconds before each enemy, the first one included
    public float elapsedTime;                                   // seconds since the last one

    public float GetElapsedTime() => elapsedTime;
    public void SetElapsedTime(float seconds) => elapsedTime = seconds;

    /// Call it once a frame.
    public bool TakeOneIfDue()
    {
        bool isDue = elapsedTime >= timeBetweenEachSpawn;
        elapsedTime = isDue ? 0 : elapsedTime + Clock.Delta;
        if (isDue) number--;
        return isDue;
    }
}
