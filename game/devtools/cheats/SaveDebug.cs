/// Breaks saves on purpose, to see whether they mend.
public class SaveDebug : Behaviour
{
    public void CrashSaves() => SaveManager.singleton.SaveCrash();
    public void DeleteTempSaves() => SaveManager.singleton.DeleteTempSaves();
}
