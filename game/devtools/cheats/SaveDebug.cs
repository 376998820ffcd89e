/// Breaks saves on purpose, to test whether they recover.
public class SaveDebug : Behaviour
{
    public void CrashSaves() => SaveManager.singleton.SaveCrash();
    public void DeleteTempSaves() => SaveManager.singleton.DeleteTempSaves();
}
