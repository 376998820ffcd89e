/// The buttons and sticks of a character, read from the player's devices or set by the computer.
/// A level element can take over a button: it blocks the button for others and still reads it itself.
public partial class InputHandler : Behaviour
{
    public const float SWITCH_SHAKE_EVERY = 0.25f;       // seconds

    /// While set, characters ignore sticks and new presses, but not buttons that are held.
    public static bool noInput;

    public Custom2DController controller;
    public InputData data;
    public DisabledInputs disabledInput;
    public bool switchShake;                             // set to change the hero without a press
    public float nextSwitchShake;

    [NotStored] InputType[] allInputTypes;

    public InputType[] AllInputTypes => allInputTypes ??= Enum.GetValues<InputType>();

    /// Null if the computer plays the character: then the computer sets the inputs itself.
    InputPlayer Player => controller != null ? controller.PlayerInput : null;

    public override void OnPhysicsStep() => UpdateInputs();

    /// Reads the sticks. A blocked stick counts as 0, however weak the block is.
    public void UpdateInputs()
    {
        if (Player is not { } player) return;
        data.horizontal = AxisUnlessBlocked(disabledInput.horizontal, player, ActionId.Move_Horizontal);
        data.vertical = AxisUnlessBlocked(disabledInput.vertical, player, ActionId.Move_Vertical);
        data.dash = AxisUnlessBlocked(disabledInput.dash, player, ActionId.Dash);
        data.verticalDash = AxisUnlessBlocked(disabledInput.verticalDash, player, ActionId.VerticalDash);
    }

    static float AxisUnlessBlocked(DisabledType block, InputPlayer player, int action) => block == DisabledType.none ? player.Axis(action) : 0;

    /// Whether the button is pressed, held or released, as the input's name says. False if a block stronger than `level` hides it.
    /// In a pause, presses don't count, because menus use the same buttons. Held buttons do count, or the pause would end a move for which players hold one.
    public bool GetInputValue(InputType type, DisabledType level)
    {
        if (!IsButton(type) || (noInput || PauseManager.IsTimePaused) && !heldInputs.Contains(type) || GetDisabledInputValue(type, level)) return false;
        return Player is { } player ? Poll(type, player) : data.Button(type);
    }

    public bool GetInputValue(int action, DisabledType level, bool hold) => GetInputValue(Input.Action(action), level, hold);

    public bool GetInputValue(InputAction action, DisabledType level, bool hold) => GetInputValue(ActionToInputType(action, hold), level);

    public float GetAxisInputValue(InputType type, DisabledType level) =>
        !IsAxisInput(type) || noInput || GetDisabledInputValue(type, level) ? 0 : data.Axis(type);

    public void SetInputValue(InputType type, float value)
    {
        if (IsAxisInput(type)) data.Axis(type) = value;
    }

    /// Only affects characters played by the computer. For all others, buttons are read from the player's devices each time.
    public void SetInputValue(InputType type, bool value)
    {
        if (!IsButton(type)) return;
        data.Button(type) = value;
        if (type == InputType.changePlayer) data.changePlayerShortPress = value;
    }

    /// Whether the input is blocked more strongly than `level`.
    public bool GetDisabledInputValue(InputType type, DisabledType level) => IsKnown(type) && disabledInput.Level(type) > level;

    public void SetDisabledInputValue(InputType type, DisabledType level)
    {
        if (IsKnown(type)) disabledInput.Level(type) = level;
    }

    public void ResetAllDisabledInput() => disabledInput = default;

    public void ResetAllInput()
    {
        foreach (var type in AllInputTypes)
        {
            SetInputValue(type, false);
            SetInputValue(type, 0f);
        }
    }

    public bool GetInputChargedAttackHold() =>
        IsActive(InputType.specialAttackHold) || IsActive(InputType.heavyAttack) || IsActive(InputType.heavyAttackHold);

    public bool GetInputPowerUp() => IsActive(InputType.powerUp)
        || IsActive(InputType.powerUpDoubleInput1) && IsActive(InputType.powerUpDoubleInput2Hold)
        || IsActive(InputType.powerUpDoubleInput1Hold) && IsActive(InputType.powerUpDoubleInput2);

    public bool GetAtLeastOneInputPowerUp() =>
        IsActive(InputType.powerUp) || IsActive(InputType.powerUpDoubleInput1Hold) || IsActive(InputType.powerUpDoubleInput2Hold);

    public bool GetInputPowerUpHold() => IsActive(InputType.powerUpHold)
        || IsActive(InputType.powerUpDoubleInput1Hold) && IsActive(InputType.powerUpDoubleInput2Hold);

    bool IsActive(InputType type) => GetInputValue(type, DisabledType.none);

    /// Returns 1 if the stick is centred or points right, otherwise -1.
    public float DirectionSign() => Sign(data.horizontal);

    public void Resetshake()
    {
        switchShake = false;
        nextSwitchShake = SWITCH_SHAKE_EVERY;
    }

    /// Does nothing: players choose their controllers in the game's own menus.
    public void CallControllerApplet() { }
}
