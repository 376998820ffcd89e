/// Creates random things at random places: once, or in waves while it is activated.
public class SpawnGameObjectRandomActivable : Activable
{
    public bool triggerOnlyOnce;                    // one wave for each activation
    public int toSpawnCount;                        // things in each wave; at 0, nothing comes
    [Needed] public SceneObject[] toSpawn = [];
    [Needed] public Transform[] whereToSpawn = [];
    public float spawnPeriodMin, spawnPeriodMax;    // seconds between two waves

    readonly List<Transform> available = new();     // the places that this wave hasn't used
    bool activated;
    float lastSpawn, neededTime;                    // seconds since the last wave; seconds from that wave to the next

    public override void Activate()
    {
        if (triggerOnlyOnce) SpawnObjects();
        else
        {
            ResetTimers();
            activated = true;
        }
    }

    public override void Deactivate() => activated = false;

    public override void OnFrame()
    {
        if (!activated) return;
        lastSpawn += Clock.Delta;
        if (lastSpawn < neededTime) return;
        SpawnObjects();
        ResetTimers();
    }

    public void SpawnObjects()
    {
        if (toSpawn.Length == 0 || whereToSpawn.Length == 0) return;
        ResetAvailable();
        for (int i = 0; i < toSpawnCount; i++)
        {
            if (available.Count == 0) ResetAvailable();
            int drawn = Dice.Shared.Int(0, available.Count);
            var (place, template) = (available[drawn], toSpawn[Dice.Shared.Int(0, toSpawn.Length)]);
            available.RemoveAt(drawn);
            if (place != null && template != null) Copy(template, place.Position, Quaternion.Identity);
        }
    }

    void ResetTimers() => (neededTime, lastSpawn) = (Dice.Shared.Float(spawnPeriodMin, spawnPeriodMax), 0);

    void ResetAvailable()
    {
        available.Clear();
        available.AddRange(whereToSpawn);
    }
}
