/// Moves a camera that follows nobody smoothly to this object's position while it is activated.
public class CameraViewActivable : Activable
{
    public Transform camera;
    public float speed = 6;                     // greater values are faster

    bool holds;

    public override void Activate() => holds = true;
    public override void Deactivate() => holds = false;

    public override void OnLateFrame()
    {
        if (holds) camera.Position = Blend(camera.Position, Transform.Position, 1 - MathF.Exp(-speed * Clock.Delta));
    }
}
