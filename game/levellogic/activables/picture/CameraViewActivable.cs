/// While it is set off, a camera that follows nobody glides to its place.
public class CameraViewActivable : Activable
{
    public Transform camera;
    public float speed = 6;                     // of the way that is left, in a second

    bool holds;

    public override void Activate() => holds = true;
    public override void Deactivate() => holds = false;

    public override void OnLateFrame()
    {
        if (holds) camera.Position = Blend(camera.Position, Transform.Position, 1 - MathF.Exp(-speed * Clock.Delta));
    }
}
