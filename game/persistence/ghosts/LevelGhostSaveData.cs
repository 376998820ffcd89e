/// The best run of a level, as stored in the level's slot of the save.
public class LevelGhostSaveData
{
    public List<GhostSaveData> allGhosts = new();       // only the first is used
}

/// One run. Don't change a run once it is part of a save, because another thread may still be writing it to the file.
public class GhostSaveData
{
    public List<TimeGhost.TimeGhostAction> ghostValues = new();
}
