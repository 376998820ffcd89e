namespace Brondelix.Engine;

/// A game pad. The window has its own version with real motors; this one is for tests.
public class Pad(string name, PadLabels labels = PadLabels.Xbox) : InputDevice(PadElementCount)
{
    internal const int PadElementCount = (int)PadElement.Guide + 1;

    readonly float[] motors = new float[4];

    public override DeviceKind Kind => DeviceKind.Joystick;
    public override string Name => name;
    public PadLabels Labels => labels;

    /// Distinguishes this pad from others of its model, as far as the hardware can. A returning pad is recognised by it.
    public virtual string HardwareId => name;

    public virtual bool HasRumble => true;
    public virtual bool HasTriggerMotors => false;

    public bool IsConnected { get; internal set; }

    internal InputPlayer? LastOwner { get; set; }

    private protected override string NameOf(int element) => (PadElement)element switch
    {
        PadElement.LeftStickX => "Left Stick X",
        PadElement.LeftStickY => "Left Stick Y",
        PadElement.RightStickX => "Right Stick X",
        PadElement.RightStickY => "Right Stick Y",
        PadElement.LeftTrigger => "Left Trigger",
        PadElement.RightTrigger => "Right Trigger",
        PadElement.South => "A",
        PadElement.East => "B",
        PadElement.West => "X",
        PadElement.North => "Y",
        PadElement.LeftShoulder => "Left Shoulder",
        PadElement.RightShoulder => "Right Shoulder",
        PadElement.LeftStickButton => "Left Stick Button",
        PadElement.RightStickButton => "Right Stick Button",
        PadElement.DpadUp => "D-Pad Up",
        PadElement.DpadRight => "D-Pad Right",
        PadElement.DpadDown => "D-Pad Down",
        PadElement.DpadLeft => "D-Pad Left",
        var other => other.ToString(),
    };

    public void Press(PadElement element) => Press((int)element);
    public void Release(PadElement element) => Release((int)element);
    public void Set(PadElement element, float level) => Set((int)element, level);

    /// How strongly a motor runs, 0 to 1.
    public float MotorStrength(PadMotor motor) => motors[(int)motor];

    /// Runs the motor until it is set to 0. Does nothing if the pad has no such motor.
    public void SetMotor(PadMotor motor, float strength)
    {
        if (!(motor >= PadMotor.LeftTrigger ? HasTriggerMotors : HasRumble)) return;
        motors[(int)motor] = Math.Clamp(strength, 0, 1);
        OnMotorsChanged();
    }

    public void SetMotors(float strength)
    {
        SetMotor(PadMotor.Heavy, strength);
        SetMotor(PadMotor.Light, strength);
    }

    public void StopMotors()
    {
        Array.Clear(motors);
        OnMotorsChanged();
    }

    /// Called when a motor changes. The window's pads pass it on to the hardware.
    protected virtual void OnMotorsChanged() { }
}

public enum PadMotor { Heavy, Light, LeftTrigger, RightTrigger }

/// What is printed on a pad's buttons. Pads of other makers are named after the one that they resemble.
public enum PadLabels { Xbox, PlayStation, Switch, GameCube }

/// South is the lowest of the four face buttons, whatever is printed on it.
public enum PadElement
{
    LeftStickX, LeftStickY, RightStickX, RightStickY, LeftTrigger, RightTrigger,
    South, East, West, North, LeftShoulder, RightShoulder, Back, Start, LeftStickButton, RightStickButton,
    DpadUp, DpadRight, DpadDown, DpadLeft, Guide,
}
