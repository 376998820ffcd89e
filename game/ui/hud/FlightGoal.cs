/// A place on the HUD that things fly to. They do so in the plane of play, where it keeps a point behind itself.
public class FlightGoal : Behaviour
{
    public Transform inLevel;
    public ClipPlayer catcher;                  // hops when something lands

    public override void OnLateFrame()
    {
        if (Camera.Main.Is(out var camera)) inLevel.Position = camera.ViewToWorld((Transform.Position.Flat() / Screen.Size).At(-camera.Transform.Position.Z));
    }

    public void Catch()
    {
        if (catcher != null) catcher.Replay();
    }
}
