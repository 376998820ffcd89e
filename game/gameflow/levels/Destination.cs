/// A place to go to.
public class Destination
{
    [SceneName] public string scene = "";
    public int checkpointID;
    public string descriptor = "";
}
