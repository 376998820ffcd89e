/// Everything that scenes load and pool before they are shown.
public class PreLoadingDataPerMap : Asset
{
    public List<PerMapData> allMapping = new();
    public string[] alwaysLoadedPvPFX = [];
    public bool duringMerge;
}

/// Everything to load for the scene of this name.
public class PerMapData
{
    public string Name;
    public LevelType levelType;
    public PlayerSubType playerType;
    public EngineObject scene;              // for editing tools
    public ObjectsPerMap enemiesPerMap = new(), gpePerMap = new(), pvpGpePerMap = new(), fxPerMap = new(), skinsPerMap = new();
    public string[] collectibles, soundBanksToLoad;

    public PerMapData() { }
    public PerMapData(string name) => Name = name;

    public List<string> GetAllcollectibles() => [.. collectibles ?? []];
    public List<string> GetAllSoundBanks() => [.. soundBanksToLoad ?? []];
}
