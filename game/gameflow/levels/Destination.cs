/// A place to go to.
public class Destination
{
    public string scene = "";
    public int checkpointID;
    public string descriptor = "";
}
