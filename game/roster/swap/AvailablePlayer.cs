/// One of the heroes to choose from.
// later: who has it.
public class AvailablePlayer
{
    public SpawningInfo spawningInfo = new();
}

/// What a hero had left when he was last seen.
public class SpawningInfo
{
    public float lastLifeRatio = 1, lastPowerUpRatio;

    public void Reset(bool onlyLife, float newLifeRatio)
    {
        lastLifeRatio = newLifeRatio;
        if (!onlyLife) lastPowerUpRatio = 0;
    }
}
