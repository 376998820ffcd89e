/// Shows a picture made for wide screens in full on narrower ones too: the camera then sees more above and below.
public class KeepWidth : Behaviour
{
    public float aspect = 16 / 9f;              // width of the picture, divided by its height

    Camera camera;
    float height;                               // half the height that the camera sees one unit away

    public override void OnWake()
    {
        camera = Get<Camera>();
        height = MathF.Tan(camera.fieldOfView / 2 * Angles.ToRadians);
    }

    public override void OnLateFrame() => camera.fieldOfView = 2 / Angles.ToRadians * MathF.Atan(height * MathF.Max(1, aspect / camera.Aspect));
}
