/// The results of a level that was finished or skipped.
public class AdditionalContentSceneInfo
{
    public string scene = "";
    public int WorldId;
    public int bestTime;                        // whole seconds; 0 for none
    public bool diamondUnlock, levelIsDone;
}
