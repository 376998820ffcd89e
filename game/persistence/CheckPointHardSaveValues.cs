/// Which checkpoints of the game were ever lit.
public class CheckPointHardSaveValues
{
    public List<CheckPointActivated> checkPointActivated;

    public List<CheckPointActivated> CheckPointActivated =>
        GlobalParam.CheckPointsList.Is(out var all) ? checkPointActivated ??= all.checkPoints.ConvertAll(static each => new CheckPointActivated { checkpoint = each }) : checkPointActivated ?? [];

    /// -1 for one that isn't listed.
    public int SpecialIndexOf(Destination dest) =>
        CheckPointActivated.FindIndex(each => (each.checkpoint.checkpointID, each.checkpoint.scene, each.checkpoint.descriptor) == (dest.checkpointID, dest.scene, dest.descriptor));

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
    public Destination checkpoint;
}
