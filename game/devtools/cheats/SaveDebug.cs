/// Tests saving: `CrashSaves` saves and quits the game at once, and `DeleteTempSaves` deletes the temporary files of a save.
public class SaveDebug : Behaviour
{
    public void CrashSaves() => SaveManager.singleton.SaveCrash();
    public void DeleteTempSaves() => SaveManager.singleton.DeleteTempSaves();
}
