/// While it is activated, a camera that follows nobody glides to this object's position.
public class CameraViewActivable : Activable
{
    public Transform camera;
    public float speed = 6;                     // greater values are faster

    bool isActivated;

    public override void Activate() => isActivated = true;
    public override void Deactivate() => isActivated = false;

    public override void OnLateFrame()
    {
        if (isActivated) camera.Position = Blend(camera.Position, Transform.Position, 1 - MathF.Exp(-speed * Clock.Delta));
    }
}
