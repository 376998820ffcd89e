public partial class SaveManager
{
    /// The farthest checkpoint ever reached in that scene, or else its first one; null if the scene has none.
    public static Destination MostAdvancedCheckPointInScene(string scene) => GetSavedData().savedGameValues.checkPointPerScene.Find(each => each.scene == scene)
        ?? (GlobalParam.CheckPointsList.Is(out var all) ? all.GetCheckPointsPerSceneOrdered(scene).FirstOrDefault() : null);

    public static void SaveCheckPoint(string scene, CheckPoint cp, bool realSave) => SaveCheckPoint(new() { scene = scene, checkpointID = cp.id, descriptor = cp.descriptor }, realSave);

    /// Makes this the checkpoint from which the game continues.
    public static void SaveCheckPoint(Destination cp, bool forceSave)
    {
        if (cp is null) return;
        TavikDebug.LogSave(" save checkpoint : " + cp.checkpointID);
        var values = GetSavedData().savedGameValues;
        if (MostAdvancedCheckPointInScene(cp.scene) is var farthest && (farthest is null || farthest.checkpointID < cp.checkpointID))
        {
            values.checkPointPerScene.Remove(farthest);
            values.checkPointPerScene.Add(cp);
            TavikDebug.LogSave(" save actual checkpoint true progress ");
        }
        GetSavedData().savedCheckPointValues.UnlockCheckPoint(cp);
        (values.scene, values.checkPointID) = (cp.scene, cp.checkpointID);
        if (forceSave) SaveNormalSave();
    }
}
