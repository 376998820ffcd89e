// Which action belongs to each input, and whether its button must be pressed, held or released.
public partial class InputHandler
{
    public static readonly HashSet<InputType> axisInputs =
        [InputType.horizontal, InputType.vertical, InputType.dash, InputType.verticalDash];

    /// Inputs that are on for as long as a button is held. All other buttons' inputs are on for a moment only.
    static readonly HashSet<InputType> heldInputs =
    [
        InputType.jumpHold, InputType.attackHold, InputType.heavyAttackHold, InputType.specialAttackHold, InputType.grabHold, InputType.controlledActionHold,
        InputType.powerUpHold, InputType.powerUpDoubleInput1Hold, InputType.powerUpDoubleInput2Hold, InputType.dashButton,
        InputType.changePlayerLongPress, InputType.changePlayerLeftLongPress, InputType.prototypeActionAHold, InputType.prototypeActionBHold,
    ];

    public static bool IsAxisInput(InputType type) => axisInputs.Contains(type);

    public static bool IsAxisInput(int action) => IsAxisInput(ActionToInputType(Input.Action(action), false));

    static bool IsKnown(InputType type) => type is >= InputType.horizontal and <= InputType.cloudButton;

    static bool IsButton(InputType type) => IsKnown(type) && !IsAxisInput(type);

    /// Reads the button from the player's devices. Also stores the result in `data`, except for `start`, `select` and the prototype actions.
    bool Poll(InputType type, InputPlayer player)
    {
        switch (type)
        {
            case InputType.start: return player.Pressed(ActionId.Start);
            case InputType.select: return player.Pressed(ActionId.Select);
            case InputType.prototypeActionA: return player.Pressed(ActionId.Prototype_Action_A);
            case InputType.prototypeActionAHold: return player.Held(ActionId.Prototype_Action_A);
            case InputType.prototypeActionB: return player.Pressed(ActionId.Prototype_Action_B);
            case InputType.prototypeActionBHold: return player.Held(ActionId.Prototype_Action_B);
        }
        return data.Button(type) = type switch
        {
            InputType.jump => player.Pressed(ActionId.Jump),
            InputType.jumpHold => player.Held(ActionId.Jump),
            InputType.jumpRelease => player.Released(ActionId.Jump),
            InputType.attack => player.Pressed(ActionId.Attack),
            InputType.attackHold => player.Held(ActionId.Attack),
            InputType.heavyAttack => player.Pressed(ActionId.Heavy_Attack),
            InputType.heavyAttackHold => player.Held(ActionId.Heavy_Attack),
            InputType.powerUp => player.Pressed(ActionId.PowerUp),
            InputType.powerUpHold => player.Held(ActionId.PowerUp),
            InputType.powerUpDoubleInput1 => player.Pressed(ActionId.PowerUp_Double_Input_1),
            InputType.powerUpDoubleInput1Hold => player.Held(ActionId.PowerUp_Double_Input_1),
            InputType.powerUpDoubleInput2 => player.Pressed(ActionId.PowerUp_Double_Input_2),
            InputType.powerUpDoubleInput2Hold => player.Held(ActionId.PowerUp_Double_Input_2),
            InputType.grab => player.Pressed(ActionId.Grab),
            InputType.grabHold => player.Held(ActionId.Grab),
            InputType.specialAttack => player.Pressed(ActionId.Special_Attack),
            InputType.specialAttackHold => player.Held(ActionId.Special_Attack),
            InputType.controlledAction => player.Pressed(ActionId.Controlled_Action),
            InputType.controlledActionHold => player.Held(ActionId.Controlled_Action),
            InputType.changePlayer => switchShake || player.Pressed(ActionId.Change_Player),
            InputType.changePlayerShortPress => switchShake || player.ShortPressed(ActionId.Change_Player),
            InputType.changePlayerLongPress => switchShake || player.LongHeld(ActionId.Change_Player),
            InputType.changePlayerLeft => switchShake || player.Pressed(ActionId.Change_Player_Left),
            InputType.changePlayerLeftShortPress => switchShake || player.ShortPressed(ActionId.Change_Player_Left),
            InputType.changePlayerLeftLongPress => switchShake || player.LongHeld(ActionId.Change_Player_Left),
            InputType.dashButton => player.Held(ActionId.DashButton),
            InputType.cloudButton => player.Pressed(ActionId.CloudButton),
            _ => false,
        };
    }

    /// An action without an input of its own counts as `select`.
    public static InputType ActionToInputType(InputAction action, bool hold) => action?.Id switch
    {
        ActionId.Move_Horizontal => InputType.horizontal,
        ActionId.Move_Vertical => InputType.vertical,
        ActionId.enterDoor => InputType.vertical,
        ActionId.Dash => InputType.dash,
        ActionId.VerticalDash => InputType.verticalDash,
        ActionId.Jump => hold ? InputType.jumpHold : InputType.jump,
        ActionId.Attack => hold ? InputType.attackHold : InputType.attack,
        ActionId.Heavy_Attack => hold ? InputType.heavyAttackHold : InputType.heavyAttack,
        ActionId.Special_Attack => hold ? InputType.specialAttackHold : InputType.specialAttack,
        ActionId.PowerUp => hold ? InputType.powerUpHold : InputType.powerUp,
        ActionId.PowerUp_Double_Input_1 => hold ? InputType.powerUpDoubleInput1Hold : InputType.powerUpDoubleInput1,
        ActionId.PowerUp_Double_Input_2 => hold ? InputType.powerUpDoubleInput2Hold : InputType.powerUpDoubleInput2,
        ActionId.Grab => hold ? InputType.grabHold : InputType.grab,
        ActionId.Controlled_Action => hold ? InputType.controlledActionHold : InputType.controlledAction,
        ActionId.Prototype_Action_A => hold ? InputType.prototypeActionAHold : InputType.prototypeActionA,
        ActionId.Prototype_Action_B => hold ? InputType.prototypeActionBHold : InputType.prototypeActionB,
        ActionId.Start => InputType.start,
        ActionId.Change_Player => InputType.changePlayer,
        ActionId.Change_Player_Left => InputType.changePlayerLeft,
        ActionId.DashButton => InputType.dashButton,
        ActionId.CloudButton => InputType.cloudButton,
        _ => InputType.select,
    };

    /// Returns the first action that triggers this input when pressed. Null for hold, release, long and short presses.
    public static InputAction InputTypeToAction(InputType type)
    {
        foreach (var action in Input.Actions)
            if (ActionToInputType(action, false) == type) return action;
        return null;
    }

    /// Whether the player does what a level or a prompt asks for. This works even while the hero's input is blocked.
    /// With `axis`, the stick must be pushed far enough to that side.
    public bool IsInputConditionRespected(int action, AxisInputParameters axis, InputBehaviorType behaviour)
    {
        if (Player is not { } player) return false;
        if (axis is not null)
        {
            float pushed = player.RawAxis(action);
            return MathF.Abs(pushed) >= MathF.Abs(axis.neededValue) && Sign(pushed) == Sign(axis.neededValue);
        }
        return behaviour switch
        {
            InputBehaviorType.Hold => player.Held(action),
            InputBehaviorType.Release => player.Released(action),
            InputBehaviorType.LongPress => player.LongHeld(action),
            InputBehaviorType.ShortPress => player.ShortPressed(action),
            _ => player.Pressed(action),
        };
    }

    public bool IsInputConditionRespected(InputAction action, AxisInputParameters axis, InputBehaviorType behaviour) =>
        action is not null && IsInputConditionRespected(action.Id, axis, behaviour);

    public bool IsInputConditionRespected(InputType type, AxisInputParameters axis, InputBehaviorType behaviour) =>
        IsInputConditionRespected(InputTypeToAction(type), axis, behaviour);
}
