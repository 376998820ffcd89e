/// A place on the HUD that things fly to.
public class FlightGoal : Behaviour
{
    public Transform inLevel;                   // behind it in the plane of play, where they fly
    public ClipPlayer catcher;                  // hops when something lands

    public void Catch()
    {
        if (catcher != null) catcher.Replay();
    }
}
