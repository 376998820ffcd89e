// Aiming a throw or a shot.
public static partial class MovementUtility
{
    const float DeadZone = 0.1f, PressThreshold = 0.55f, SideThreshold = 0.35f;
    const float RightAimLimit = -75, TopAngle = 90, LeftAimLimit = 255; // degrees; keys turn the aim from one end to the other, over the head
    const float BoundOvershoot = 0.1f;                              // degrees: up and down stop the aim this far before the top or an end. So from the top, down returns it to the side it came from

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
        return Angles.Wrap(angle + Math.Clamp(Angles.ShortestTurn(angle, Angles.OfDirection(stick)), -step, step));
    }

    static float AimByKeys(float vert, float hor, float angle, float step)
    {
        if (MathF.Abs(hor) > PressThreshold && MathF.Abs(vert) > PressThreshold)            // up and right together mean diagonally
        {
            float slant = vert > 0 ? 45 : -45;
            return angle + Math.Clamp((hor > 0 ? slant : 180 - slant) - angle, -step, step);
        }
        if (MathF.Abs(hor) > PressThreshold)
        {
            if (hor < 0) return angle < LeftAimLimit ? angle + step : angle;
            return angle > RightAimLimit ? angle - step : angle;
        }
        if (MathF.Abs(vert) <= PressThreshold) return angle;
        if (MathF.Abs(hor) < SideThreshold) hor = MathF.Cos(angle * Angles.ToRadians);     // the side to which the aim already points
        bool up = vert > 0, left = hor < 0;
        if (up == left)
        {
            float bound = up ? TopAngle : RightAimLimit, next = angle - step;
            return angle >= bound && next <= bound ? bound + BoundOvershoot : next;
        }
        else
        {
            float bound = up ? TopAngle : LeftAimLimit, next = angle + step;
            return angle <= bound && next >= bound ? bound - BoundOvershoot : next;
        }
    }
}
