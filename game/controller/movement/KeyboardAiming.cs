/// Lets keys aim as finely as a stick: at first, a key turns the arrow slowly, so that short taps can put it exactly on target.
public struct KeyboardAiming
{
    const float TapTime = 0.2f;                                 // seconds
    const float PressThreshold = 0.1f;

    float heldFor;                                              // seconds

    public float TurnAim(float angle, Custom2DController hero, float vertical, float horizontal)
    {
        bool isTap = heldFor < TapTime && InputVisual.GetLastActiveControllerType(hero.PlayerInput) == DeviceKind.Keyboard;
        heldFor = MathF.Abs(vertical) + MathF.Abs(horizontal) > PressThreshold ? heldFor + Clock.Delta : 0;
        return MovementUtility.Aiming(vertical, horizontal, angle, hero, slow: isTap);
    }
}
