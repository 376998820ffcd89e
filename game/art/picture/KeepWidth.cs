/// Shows a picture made for wide screens whole on narrower ones too: there the camera sees more above and below.
public class KeepWidth : Behaviour
{
    public float aspect = 16 / 9f;              // of the picture

    Camera eye;
    float height;                               // half of what it sees one unit away

    public override void OnWake()
    {
        eye = Get<Camera>();
        height = MathF.Tan(eye.fieldOfView / 2 * Angles.ToRadians);
    }

    public override void OnLateFrame() => eye.fieldOfView = 2 / Angles.ToRadians * MathF.Atan(height * MathF.Max(1, aspect / eye.Aspect));
}
