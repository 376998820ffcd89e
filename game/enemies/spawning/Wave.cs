/// Enemies that come into an arena together.
public class Wave
{
    public Transform spawnOrigin, spawnTarget;                  // where they appear, and where they are carried, if anywhere
    public float speed;                                         // units a second
    public EnemySpawn[] enemiesToSpawn = [];                    // side by side
    public float timeAfterFinishingWave;                        // seconds from the end of its last enemy to the next wave

    bool finished;

    /// Whether all have come.
    public bool GetFinished() => finished;
    public void SetFinished(bool value) => finished = value;
}

/// The enemies of one kind in a wave.
public class EnemySpawn
{
    public int number;                                          // still to come
    public SceneObject enemyPrefab;
    public float timeBetweenEachSpawn;                          // seconds, also before the first
    public float elapsedTime;                                   // seconds of that which have passed

    public float GetElapsedTime() => elapsedTime;
    public void SetElapsedTime(float seconds) => elapsedTime = seconds;

    /// Asked once a frame.
    public bool TakeOneIfDue()
    {
        bool isDue = elapsedTime >= timeBetweenEachSpawn;
        elapsedTime = isDue ? 0 : elapsedTime + Clock.Delta;
        if (isDue) number--;
        return isDue;
    }
}
