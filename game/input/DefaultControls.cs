using System.Runtime.CompilerServices;
using static ActionId;
using static Brondelix.Engine.KeyCode;
using static Brondelix.Engine.PadElement;

/// The key, pad element or touch button for each action, until a player changes it. If there are several, prompts show the first one.
static class DefaultControls
{
    static readonly (int action, string name)[] actionNames =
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
        Input.SetActions([.. actionNames.Select(each => new InputAction(each.action, each.name, AxisActions.Contains(each.action), ActionsRepeatingOthers.Contains(each.action)))],
            new(DeviceKind.Keyboard, keys), new(DeviceKind.Mouse, mouse), new(DeviceKind.Joystick, pad), new(DeviceKind.Custom, touch));
        MenuInput.SetActions(Move_Horizontal, Move_Vertical, MenuValidate, MenuCancel);
    }

    static readonly int[] AxisActions = [Move_Horizontal, Move_Vertical, Dash, VerticalDash, PowerUp_Double_Input_1, PowerUp_Double_Input_2];
    static readonly int[] ActionsRepeatingOthers = [Special_Attack, Zoom, RightStickClick, PowerUp_Double_Input_1, PowerUp_Double_Input_2];

    // Escape isn't among them, because it is the back key of the menus.
    static readonly Binding[] keys =
    [
        .. AxisBindings(Move_Horizontal, (int)A, (int)D), .. AxisBindings(Move_Horizontal, (int)Left, (int)Right),
        .. AxisBindings(Move_Vertical, (int)S, (int)W), .. AxisBindings(Move_Vertical, (int)Down, (int)Up),
        Bind(Jump, Space), Bind(ActionId.Attack, J), Bind(Heavy_Attack, K), Bind(Special_Attack, U), Bind(PowerUp, I),
        Bind(Grab, L), Bind(Controlled_Action, O), Bind(CloudButton, O), Bind(DashButton, LeftShift), Bind(DashButton, RightShift),
        Bind(Change_Player_Left, Q), Bind(Change_Player, E), Bind(ActionId.Start, P), Bind(Select, Tab),
        Bind(MenuValidate, Enter), Bind(MenuValidate, Space), Bind(MenuCancel, Backspace), Bind(MenuTriggerLeft, Q), Bind(MenuTriggerRight, E),
        Bind(PowerUp_Double_Input_1, C), Bind(PowerUp_Double_Input_2, V), Bind(Zoom, Z), Bind(RightStickClick, G), Bind(enterDoor, W), Bind(enterDoor, Up),
    ];

    static readonly Binding[] mouse =
    [
        new(ActionId.Attack, (int)MouseElement.LeftButton), new(Heavy_Attack, (int)MouseElement.RightButton),
    ];

    static readonly Binding[] pad =
    [
        new(Move_Horizontal, (int)LeftStickX), .. AxisBindings(Move_Horizontal, (int)DpadLeft, (int)DpadRight),
        new(Move_Vertical, (int)LeftStickY), .. AxisBindings(Move_Vertical, (int)DpadDown, (int)DpadUp),
        new(Dash, (int)RightStickX), new(VerticalDash, (int)RightStickY), Bind(DashButton, RightStickButton),
        Bind(Jump, South), Bind(ActionId.Attack, West), Bind(Heavy_Attack, North), Bind(Grab, East),
        Bind(PowerUp, RightTrigger), Bind(Controlled_Action, LeftTrigger), Bind(CloudButton, LeftTrigger), Bind(Special_Attack, LeftStickButton),
        Bind(Change_Player_Left, LeftShoulder), Bind(Change_Player, RightShoulder), Bind(ActionId.Start, PadElement.Start), Bind(Select, Back),
        Bind(MenuValidate, South), Bind(MenuCancel, East), Bind(MenuTriggerLeft, LeftShoulder), Bind(MenuTriggerRight, RightShoulder),
        Bind(PowerUp_Double_Input_1, LeftTrigger), Bind(PowerUp_Double_Input_2, RightTrigger), Bind(Zoom, North), Bind(RightStickClick, RightStickButton),
        new(enterDoor, (int)LeftStickY, Range: AxisRange.Positive), Bind(CrossUp, DpadUp), Bind(CrossDown, DpadDown),
    ];

    static readonly Binding[] touch =
    [
        new(Move_Horizontal, TouchControls.StickHorizontal), new(Move_Vertical, TouchControls.StickVertical),
        Bind(Jump, TouchElement.Jump), Bind(ActionId.Attack, TouchElement.Attack), Bind(Heavy_Attack, TouchElement.HeavyAttack), Bind(DashButton, TouchElement.Dash),
        Bind(Grab, TouchElement.Grab), Bind(PowerUp, TouchElement.PowerUp), Bind(Special_Attack, TouchElement.SpecialAttack),
        Bind(Controlled_Action, TouchElement.ControlledAction), Bind(CloudButton, TouchElement.Cloud), Bind(Change_Player, TouchElement.ChangePlayer),
        Bind(Change_Player_Left, TouchElement.ChangePlayerLeft), Bind(ActionId.Start, TouchElement.Start),
    ];

    static Binding Bind(int action, KeyCode key) => new(action, (int)key);
    static Binding Bind(int action, PadElement element) => new(action, (int)element);
    static Binding Bind(int action, TouchElement element) => new(action, (int)element);

    static Binding[] AxisBindings(int axis, int back, int forth) => [new(axis, forth), new(axis, back, AxisPole.Negative)];
}
