/// One of the heroes to choose from.
public class AvailablePlayer
{
    public PlayerAndPrefabs playerPrefabs;
    public SpawningInfo spawningInfo = new();
    public int controllerIndex = -1;            // the slot whose player has this hero, or is about to choose him; -1 for none
    public bool choosed;                        // a slot has this hero
    public bool locked;                         // can't be played in this level
    public bool available = true;

    public bool HasLife => spawningInfo.lastLifeRatio > 0;
    public bool Available { get => !locked && HasLife && available; set => available = value; }

    public void Free() => (available, choosed, controllerIndex) = (true, false, -1);
    public void GiveTo(int slot) => (available, choosed, controllerIndex) = (false, true, slot);
}

/// The life and power that a hero had left when he was last seen. Without life he is out until somebody revives him.
public class SpawningInfo
{
    public float lastLifeRatio = 1, lastPowerUpRatio;

    public void Reset(bool onlyLife, float newLifeRatio)
    {
        lastLifeRatio = newLifeRatio;
        if (!onlyLife) lastPowerUpRatio = 0;
    }
}
