/// Which checkpoints players may start from: those lit so far, and the beginnings of unlocked levels.
public class CheckPointHardSaveValues
{
    public List<CheckPointActivated> checkPointActivated = new();

    public CheckPointHardSaveValues() => AddMissingEntries();

    public List<CheckPointActivated> CheckPointActivated
    {
        get
        {
            if (checkPointActivated is not { Count: > 0 }) AddMissingEntries();
            return checkPointActivated;
        }
    }

    public void AddMissingEntries()
    {
        checkPointActivated ??= new();
        if (!GlobalParam.CheckPointsList.Is(out var all)) return;
        foreach (var listed in all.checkPoints)
            if (!checkPointActivated.Exists(each => each.IsFor(listed))) checkPointActivated.Add(new() { checkpoint = listed });
    }

    /// -1 for a checkpoint that isn't listed.
    public int SpecialIndexOf(Destination dest) => CheckPointActivated.FindIndex(each => each.IsFor(dest));

    public int MapIndexOf(string mapName) => CheckPointActivated.FindIndex(each => each.checkpoint.checkpointID == 0 && each.checkpoint.scene == mapName);

    public void UnlockCheckPoint(Destination dest) => Unlock(SpecialIndexOf(dest));
    public void UnlockMap(string mapName) => Unlock(MapIndexOf(mapName));

    void Unlock(int index)
    {
        if (index != -1) CheckPointActivated[index].activated = true;
    }

    public bool IsActivated(Destination dest)
    {
        if (GlobalGameParam.singleton.allLevelsAlwaysLoaded) return true;
        if (SpecialIndexOf(dest) is var index and not -1) return CheckPointActivated[index].activated;
        TavikDebug.LogSaveError("Save check failed for level : " + dest.scene);
        return false;
    }
}

public class CheckPointActivated
{
    public bool activated;
    public Destination checkpoint = new();

    public bool IsFor(Destination other) => (checkpoint.checkpointID, checkpoint.scene, checkpoint.descriptor) == (other.checkpointID, other.scene, other.descriptor);
}
