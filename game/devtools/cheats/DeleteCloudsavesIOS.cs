/// There is no cloud that it could empty here.
public class DeleteCloudsavesIOS : Behaviour
{
    public void DeleteSavesFromCloud() => TavikDebug.DebugLog("!!!! Trying to delete could saves");
    public void DeleteNormalSaveCallback(bool res) => TavikDebug.DebugLog(res ? "!!!! deleted cloud saves" : "!!!! could not delete cloud saves");
}
