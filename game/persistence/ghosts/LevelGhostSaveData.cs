/// The best run of a level, as stored in the level's slot of the save.
public class LevelGhostSaveData
{
    public List<GhostSaveData> allGhosts = new();       // only the first is used
}

/// One run. Once it is in a slot it must not change, because another thread may be saving it.
public class GhostSaveData
{
    public List<TimeGhost.TimeGhostAction> ghostValues = new();
}
