/// A place on the HUD that things fly to.
public class FlightGoal : Behaviour
{
    public Transform pointInLevel;              // the point in the level right behind this place on the screen, to which things fly
    public ClipPlayer catcher;                  // hops when something lands

    public void ShowArrival()
    {
        if (catcher != null) catcher.Replay();
    }
}
