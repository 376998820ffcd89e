// Aiming a throw or a shot.
public static partial class MovementUtility
{
    const float DeadZone = 0.1f, KeyPress = 0.55f, SidePress = 0.35f;
    const float RightEnd = -75, Top = 90, LeftEnd = 255;            // degrees; keys turn the aim from one end to the other, over the head
    const float Nudge = 0.1f;                                       // degrees past a bound, so that the next key press can still move the aim

    /// Turns the angle (degrees) toward the stick, or by the keys as long as they are held.
    public static float Aiming(float vert, float hor, float angle, Custom2DController controller, bool slow)
    {
        var param = GlobalParam.GlobalGameParam;
        float step = Clock.Delta * param.GetAimingSpeed(slow);
        if (InputVisual.GetLastActiveControllerType(controller.PlayerInput) == DeviceKind.Keyboard) return AimByKeys(vert, hor, angle, step) % 360;

        var stick = new Vector2(hor, vert);
        float push = stick.Length();
        if (push <= DeadZone) return angle;
        step *= param.aimingSpeedDependingOnStickMagnitude is { } curve ? curve.At(push) : 1;
        return Angles.Wrap(angle + Math.Clamp(Angles.Between(angle, Angles.OfDirection(stick)), -step, step));
    }

    static float AimByKeys(float vert, float hor, float angle, float step)
    {
        if (MathF.Abs(hor) > KeyPress && MathF.Abs(vert) > KeyPress)                        // up and right together mean diagonally
        {
            float slant = vert > 0 ? 45 : -45;
            return angle + Math.Clamp((hor > 0 ? slant : 180 - slant) - angle, -step, step);
        }
        if (MathF.Abs(hor) > KeyPress)
        {
            if (hor < 0) return angle < LeftEnd ? angle + step : angle;
            return angle > RightEnd ? angle - step : angle;
        }
        if (MathF.Abs(vert) <= KeyPress) return angle;
        if (MathF.Abs(hor) < SidePress) hor = MathF.Cos(angle * Angles.ToRadians);         // the side to which the aim already points
        bool up = vert > 0, left = hor < 0;
        if (up == left)
        {
            float bound = up ? Top : RightEnd, next = angle - step;
            return angle >= bound && next <= bound ? bound + Nudge : next;
        }
        else
        {
            float bound = up ? Top : LeftEnd, next = angle + step;
            return angle <= bound && next >= bound ? bound - Nudge : next;
        }
    }
}
