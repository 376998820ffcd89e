/// The best run of a level, as its slot of the save holds it.
public class LevelGhostSaveData
{
    public List<GhostSaveData> allGhosts = new();       // only the first is used
}

/// One run. Once it is in a slot it must stay as it is.
public class GhostSaveData
{
    public List<TimeGhost.TimeGhostAction> ghostValues = new();
}
