/// Only writes to the log: there are no cloud saves to delete here.
public class DeleteCloudsavesIOS : Behaviour
{
    public void DeleteSavesFromCloud() => TavikDebug.DebugLog("!!!! Trying to delete could saves");
    public void DeleteNormalSaveCallback(bool res) => TavikDebug.DebugLog(res ? "!!!! deleted cloud saves" : "!!!! could not delete cloud saves");
}
