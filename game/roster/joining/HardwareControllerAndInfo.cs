/// One of the four places for players.
// later: its devices, and who comes back when.
public class HardwareControllerAndInfo
{
    public int index;                           // its own, and its player's
    public int playerprefabIndex;               // the hero
    public PlayerSubType playerSubTypeIndex;
    public bool isAI;
    public RespawnInfo respawnInfo = new();
    public StatisticsManager.PerMapStatistics perMapStatistics = new();
    public int firstChooseIndex = -1;
    public Custom2DController spawnedPlayer;

    public bool activated { get; private set; }

    public void SetActive(bool active) => activated = active;
}

public class RespawnInfo
{
    public int choosePlayerIndex = -1;
}
