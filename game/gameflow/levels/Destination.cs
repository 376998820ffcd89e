/// A scene to go to, and the checkpoint where heroes appear.
public class Destination
{
    [SceneName] public string scene = "";
    public int checkpointID;
    public string descriptor = "";
}
