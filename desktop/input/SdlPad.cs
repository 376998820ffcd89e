using SDL;
using static SDL.SDL3;

namespace Brondelix.Desktop;

/// A real pad that is connected to this machine.
sealed unsafe class SdlPad : Pad
{
    const uint LongestRumble = 10_000;       // ms after which the motors stop by themselves, should the game hang

    readonly SDL_Gamepad* hardware;
    readonly string hardwareId;
    readonly bool hasRumble, hasTriggerMotors;
    bool isOpen = true;

    // Uses the joystick's name, because the gamepad's name is the same for different models.
    public SdlPad(SDL_Gamepad* hardware) : base(SDL_GetJoystickName(SDL_GetGamepadJoystick(hardware)) ?? "Pad", ReadLabels(hardware))
    {
        this.hardware = hardware;
        var joystick = SDL_GetGamepadJoystick(hardware);
        var model = SDL_GetJoystickGUID(joystick);
        hardwareId = $"{Convert.ToHexString(new ReadOnlySpan<byte>(&model, sizeof(SDL_GUID)))} {SDL_GetJoystickSerial(joystick)} {Name}";
        var abilities = SDL_GetGamepadProperties(hardware);
        hasRumble = SDL_GetBooleanProperty(abilities, SDL_PROP_GAMEPAD_CAP_RUMBLE_BOOLEAN, false);
        hasTriggerMotors = SDL_GetBooleanProperty(abilities, SDL_PROP_GAMEPAD_CAP_TRIGGER_RUMBLE_BOOLEAN, false);
    }

    static PadLabels ReadLabels(SDL_Gamepad* hardware)
    {
        // A right Joy-Con by itself is held sideways, so its letters are where a GameCube pad has them. SDL names them as if it were held upright.
        if (SDL_GetGamepadType(hardware) == SDL_GamepadType.SDL_GAMEPAD_TYPE_NINTENDO_SWITCH_JOYCON_RIGHT) return PadLabels.GameCube;
        return (LabelOf(SDL_GamepadButton.SDL_GAMEPAD_BUTTON_SOUTH), LabelOf(SDL_GamepadButton.SDL_GAMEPAD_BUTTON_EAST)) switch
        {
            (SDL_GamepadButtonLabel.SDL_GAMEPAD_BUTTON_LABEL_CROSS, _) => PadLabels.PlayStation,
            (SDL_GamepadButtonLabel.SDL_GAMEPAD_BUTTON_LABEL_B, _) => PadLabels.Switch,
            (_, SDL_GamepadButtonLabel.SDL_GAMEPAD_BUTTON_LABEL_X) => PadLabels.GameCube,
            _ => PadLabels.Xbox,
        };

        SDL_GamepadButtonLabel LabelOf(SDL_GamepadButton button) => SDL_GetGamepadButtonLabel(hardware, button);
    }

    public override string HardwareId => hardwareId;
    public override bool HasRumble => hasRumble;
    public override bool HasTriggerMotors => hasTriggerMotors;

    // For SDL, down is positive; for the game, up is.
    public void Move(SDL_GamepadAxis axis, short value)
    {
        float level = Math.Max(value / 32767f, -1);
        switch (axis)
        {
            case SDL_GamepadAxis.SDL_GAMEPAD_AXIS_LEFTX: Set(PadElement.LeftStickX, level); break;
            case SDL_GamepadAxis.SDL_GAMEPAD_AXIS_LEFTY: Set(PadElement.LeftStickY, -level); break;
            case SDL_GamepadAxis.SDL_GAMEPAD_AXIS_RIGHTX: Set(PadElement.RightStickX, level); break;
            case SDL_GamepadAxis.SDL_GAMEPAD_AXIS_RIGHTY: Set(PadElement.RightStickY, -level); break;
            case SDL_GamepadAxis.SDL_GAMEPAD_AXIS_LEFT_TRIGGER: Set(PadElement.LeftTrigger, level); break;
            case SDL_GamepadAxis.SDL_GAMEPAD_AXIS_RIGHT_TRIGGER: Set(PadElement.RightTrigger, level); break;
        }
    }

    public void SetButton(SDL_GamepadButton button, bool down)
    {
        PadElement? element = button switch
        {
            SDL_GamepadButton.SDL_GAMEPAD_BUTTON_SOUTH => PadElement.South,
            SDL_GamepadButton.SDL_GAMEPAD_BUTTON_EAST => PadElement.East,
            SDL_GamepadButton.SDL_GAMEPAD_BUTTON_WEST => PadElement.West,
            SDL_GamepadButton.SDL_GAMEPAD_BUTTON_NORTH => PadElement.North,
            SDL_GamepadButton.SDL_GAMEPAD_BUTTON_BACK => PadElement.Back,
            SDL_GamepadButton.SDL_GAMEPAD_BUTTON_GUIDE => PadElement.Guide,
            SDL_GamepadButton.SDL_GAMEPAD_BUTTON_START => PadElement.Start,
            SDL_GamepadButton.SDL_GAMEPAD_BUTTON_LEFT_STICK => PadElement.LeftStickButton,
            SDL_GamepadButton.SDL_GAMEPAD_BUTTON_RIGHT_STICK => PadElement.RightStickButton,
            SDL_GamepadButton.SDL_GAMEPAD_BUTTON_LEFT_SHOULDER => PadElement.LeftShoulder,
            SDL_GamepadButton.SDL_GAMEPAD_BUTTON_RIGHT_SHOULDER => PadElement.RightShoulder,
            SDL_GamepadButton.SDL_GAMEPAD_BUTTON_DPAD_UP => PadElement.DpadUp,
            SDL_GamepadButton.SDL_GAMEPAD_BUTTON_DPAD_DOWN => PadElement.DpadDown,
            SDL_GamepadButton.SDL_GAMEPAD_BUTTON_DPAD_LEFT => PadElement.DpadLeft,
            SDL_GamepadButton.SDL_GAMEPAD_BUTTON_DPAD_RIGHT => PadElement.DpadRight,
            _ => null,
        };
        if (element is { } known) Set(known, down ? 1 : 0);
    }

    protected override void OnMotorsChanged()
    {
        if (!isOpen) return;
        if (hasRumble) SDL_RumbleGamepad(hardware, Strength(PadMotor.Heavy), Strength(PadMotor.Light), LongestRumble);
        if (hasTriggerMotors) SDL_RumbleGamepadTriggers(hardware, Strength(PadMotor.LeftTrigger), Strength(PadMotor.RightTrigger), LongestRumble);
    }

    ushort Strength(PadMotor motor) => (ushort)(MotorStrength(motor) * ushort.MaxValue);

    public void Close()
    {
        isOpen = false;
        SDL_CloseGamepad(hardware);
    }
}
