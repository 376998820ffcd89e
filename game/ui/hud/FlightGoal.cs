/// A place on the HUD that things fly to.
public class FlightGoal : Behaviour
{
    public Transform inLevel;                   // the point in the level right behind this place on the screen, to which things fly
    public ClipPlayer catcher;                  // hops when something lands

    public void Catch()
    {
        if (catcher != null) catcher.Replay();
    }
}
