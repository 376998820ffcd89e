using System.Runtime.CompilerServices;
using static ActionId;
using static Brondelix.Engine.KeyCode;
using static Brondelix.Engine.PadElement;

/// The key, pad element or touch button for each action, until a player changes it. If there are several, prompts show the first one.
static class DefaultControls
{
    static readonly (int action, string name)[] names =
    {
        (Move_Horizontal, "Move Horizontal"), (Move_Vertical, "Move Vertical"), (Jump, "Jump"), (Dash, "Dash"), (ActionId.Attack, "Attack"),
        (PowerUp, "PowerUp"), (Grab, "Grab"), (ActionId.Start, "Start"), (Special_Attack, "Special Attack"), (Select, "Select"),
        (Change_Player, "Change Player"), (Zoom, "Zoom"), (Move, "Move"), (Choose_PowerUp, "Choose PowerUp"), (Go_Down, "Go Down"),
        (RightStickClick, "RightStickClick"), (Change_Player_Left, "Change Player Left"), (Heavy_Attack, "Heavy Attack"),
        (VerticalDash, "VerticalDash"), (enterDoor, "enterDoor"), (CrossUp, "CrossUp"), (CrossDown, "CrossDown"),
        (PowerUp_Double_Input_1, "PowerUp Double Input 1"), (PowerUp_Double_Input_2, "PowerUp Double Input 2"),
        (Controlled_Action, "Controlled Action"), (Prototype_Action_A, "Prototype Action A"), (Prototype_Action_B, "Prototype Action B"),
        (MenuValidate, "MenuValidate"), (MenuCancel, "MenuCancel"), (MenuTriggerLeft, "MenuTriggerLeft"),
        (MenuTriggerRight, "MenuTriggerRight"), (DashButton, "DashButton"), (CloudButton, "CloudButton"),
    };

    [ModuleInitializer]
    internal static void Apply()
    {
        Input.SetActions([.. names.Select(each => new InputAction(each.action, each.name, Axes.Contains(each.action), Spare.Contains(each.action)))],
            new(DeviceKind.Keyboard, keys), new(DeviceKind.Mouse, mouse), new(DeviceKind.Joystick, pad), new(DeviceKind.Custom, touch));
        MenuInput.SetActions(Move_Horizontal, Move_Vertical, MenuValidate, MenuCancel);
    }

    static readonly int[] Axes = [Move_Horizontal, Move_Vertical, Dash, VerticalDash, PowerUp_Double_Input_1, PowerUp_Double_Input_2];
    static readonly int[] Spare = [Special_Attack, Zoom, RightStickClick, PowerUp_Double_Input_1, PowerUp_Double_Input_2];

    // Escape isn't among them, because it is the back key of the menus.
    static readonly Binding[] keys =
    [
        .. AxisBindings(Move_Horizontal, (int)A, (int)D), .. AxisBindings(Move_Horizontal, (int)Left, (int)Right),
        .. AxisBindings(Move_Vertical, (int)S, (int)W), .. AxisBindings(Move_Vertical, (int)Down, (int)Up),
        On(Jump, Space), On(ActionId.Attack, J), On(Heavy_Attack, K), On(Special_Attack, U), On(PowerUp, I),
        On(Grab, L), On(Controlled_Action, O), On(CloudButton, O), On(DashButton, LeftShift), On(DashButton, RightShift),
        On(Change_Player_Left, Q), On(Change_Player, E), On(ActionId.Start, P), On(Select, Tab),
        On(MenuValidate, Enter), On(MenuValidate, Space), On(MenuCancel, Backspace), On(MenuTriggerLeft, Q), On(MenuTriggerRight, E),
        On(PowerUp_Double_Input_1, C), On(PowerUp_Double_Input_2, V), On(Zoom, Z), On(RightStickClick, G), On(enterDoor, W), On(enterDoor, Up),
    ];

    static readonly Binding[] mouse =
    [
        new(ActionId.Attack, (int)MouseElement.LeftButton), new(Heavy_Attack, (int)MouseElement.RightButton),
    ];

    static readonly Binding[] pad =
    [
        new(Move_Horizontal, (int)LeftStickX), .. AxisBindings(Move_Horizontal, (int)DpadLeft, (int)DpadRight),
        new(Move_Vertical, (int)LeftStickY), .. AxisBindings(Move_Vertical, (int)DpadDown, (int)DpadUp),
        new(Dash, (int)RightStickX), new(VerticalDash, (int)RightStickY), On(DashButton, RightStickButton),
        On(Jump, South), On(ActionId.Attack, West), On(Heavy_Attack, North), On(Grab, East),
        On(PowerUp, RightTrigger), On(Controlled_Action, LeftTrigger), On(CloudButton, LeftTrigger), On(Special_Attack, LeftStickButton),
        On(Change_Player_Left, LeftShoulder), On(Change_Player, RightShoulder), On(ActionId.Start, PadElement.Start), On(Select, Back),
        On(MenuValidate, South), On(MenuCancel, East), On(MenuTriggerLeft, LeftShoulder), On(MenuTriggerRight, RightShoulder),
        On(PowerUp_Double_Input_1, LeftTrigger), On(PowerUp_Double_Input_2, RightTrigger), On(Zoom, North), On(RightStickClick, RightStickButton),
        new(enterDoor, (int)LeftStickY, Range: AxisRange.Positive), On(CrossUp, DpadUp), On(CrossDown, DpadDown),
    ];

    static readonly Binding[] touch =
    [
        new(Move_Horizontal, TouchControls.StickHorizontal), new(Move_Vertical, TouchControls.StickVertical),
        On(Jump, TouchElement.Jump), On(ActionId.Attack, TouchElement.Attack), On(Heavy_Attack, TouchElement.HeavyAttack), On(DashButton, TouchElement.Dash),
        On(Grab, TouchElement.Grab), On(PowerUp, TouchElement.PowerUp), On(Special_Attack, TouchElement.SpecialAttack),
        On(Controlled_Action, TouchElement.ControlledAction), On(CloudButton, TouchElement.Cloud), On(Change_Player, TouchElement.ChangePlayer),
        On(Change_Player_Left, TouchElement.ChangePlayerLeft), On(ActionId.Start, TouchElement.Start),
    ];

    static Binding On(int action, KeyCode key) => new(action, (int)key);
    static Binding On(int action, PadElement element) => new(action, (int)element);
    static Binding On(int action, TouchElement element) => new(action, (int)element);

    static Binding[] AxisBindings(int axis, int back, int forth) => [new(axis, forth), new(axis, back, Pole.Negative)];
}
