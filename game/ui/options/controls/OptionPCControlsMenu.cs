/// The page that sets who plays with which device, and which key does what. Changes work at once, and are saved on leaving the page.
public partial class OptionPCControlsMenu : OptionGlobalSubMenu
{
    public const int Keyboard = 0, Pad = 1, NoController = -1;         // values that the buttons pass to `ChangeControlType`

    public Button[] playersButton = [];
    public Image[] playersButtonOrnement1 = [], playersButtonOrnement2 = [];
    public Button joystickButton, keyboardButton, noControllerButton;
    public SceneObject[] controlTypeOrnement = [];              // ticks beside the buttons for no device, pad and keyboard
    public SceneObject keyBindingHolder, joypadNameGameObject, noControllerAssignedPanel;
    public Text joypadNameText;
    public Dropdown joypadCombo;
    [I2Term] public string noControllerTerm = "UI_MENU/ControlRemapper/None", nobodyTerm = "Keys/Nothing", noPadTerm = "Keys/NoPad";
    public Color selectColor, unselectColor;

    readonly List<Pad> avalaibleJoysticks = new();
    KeyBindingElement[] keyBindingList = [];
    CanvasGroup canvasGroup;
    DeviceKind controllerType;
    bool noControllerAssignement, wasPadJustAssigned;
    Pad currentJoystick;

    public int CurrentPlayer { get; private set; }

    public InputPlayer CurrentPlayerComp => Input.Players[CurrentPlayer];

    static IEnumerable<InputPlayer> Players => Input.Players.Take(Input.PlayerCount);

    public override void OnWake()
    {
        canvasGroup = Object.GetOrAdd<CanvasGroup>();
        joypadNameGameObject.SetActive(false);
        keyBindingList = [.. keyBindingHolder.GetAllBelow<KeyBindingElement>(true)];
        foreach (var row in keyBindingList) row.pcControlsMenu = this;
    }

    public override void OnEnabled()
    {
        Input.AssignsSparePads = false;
        ChangeCurrentPlayer(0, true);
    }

    public override void OnDisabled()
    {
        Input.AssignsSparePads = true;
        if (wasPadJustAssigned) (MenuInput.IsOn, wasPadJustAssigned) = (true, false);
        StopAsking();
    }

    public override void OnFrame()
    {
        if (wasPadJustAssigned) (MenuInput.IsOn, wasPadJustAssigned) = (true, false);
        canCancel = !joypadCombo.IsOpen;
        GivePressedPadToPlayer();
    }

    // ---- the player

    public void ChangeCurrentPlayer(int newPlayer)
    {
        ChangeCurrentPlayer(newPlayer, false);
        OnValidateMenu();
    }

    void ChangeCurrentPlayer(int newPlayer, bool force)
    {
        if (!force && newPlayer == CurrentPlayer) return;
        CurrentPlayer = newPlayer;
        UpdatePlayerButtons();
        if (!CurrentPlayerComp.HasKeyboard && CurrentPlayerComp.Pads.Count == 0 && Input.Pads.Find(static pad => pad.Owner is null) is { } free) CurrentPlayerComp.AddDevice(free);
        ChangeControlType(LastUsedControlType, true);
    }

    int LastUsedControlType => CurrentPlayerComp switch
    {
        { Pads: [var pad, ..], HasKeyboard: var hasBoth } => hasBoth && Input.Keyboard.WasUsedAfter(pad) ? Keyboard : Pad,
        { HasKeyboard: true } => Keyboard,
        _ => NoController,
    };

    // The first player must have a device, so "none" is offered only to the others.
    void UpdatePlayerButtons()
    {
        bool mayHaveNone = CurrentPlayer > 0;
        noControllerButton.Object.SetActive(mayHaveNone);
        joystickButton.up = mayHaveNone ? noControllerButton : noControllerButton.up;
        for (int i = 0; i < playersButton.Length; i++)
        {
            playersButton[i].down = mayHaveNone ? noControllerButton : joystickButton;
            Mark(playersButton[i], i == CurrentPlayer);
            playersButtonOrnement1[i].Object.SetActive(i == CurrentPlayer);
            playersButtonOrnement2[i].Object.SetActive(i == CurrentPlayer);
        }
    }

    void Mark(Button button, bool isChosen) => button.Get<SelectableLook>().looks[(int)SelectableState.Normal].words = isChosen ? selectColor : unselectColor;

    // ---- the player's device

    public void ChangeControlType(int type)
    {
        ChangeControlType(type, false);
        OnValidateMenu();
    }

    void ChangeControlType(int type, bool force)
    {
        if (!force && !noControllerAssignement && type == (int)controllerType) return;
        if (type == Pad) UsePad();
        else if (type == Keyboard) UseKeyboard();
        else UseNoDevice();
        if (!Input.Players.Any(static player => player.HasKeyboard)) Input.Players[0].AddDevice(Input.Keyboard);
        if (!force) AssignDevices();
        ReinitKeyBindingImage();
    }

    // The choice lasts until the program ends.
    void AssignDevices()
    {
        CurrentPlayerComp.StaysOutOfGame = noControllerAssignement;
        foreach (var device in CurrentPlayerComp.Devices) device.IsAssigned = device.Kind == controllerType;        // the player's other device stays free for a friend
    }

    void UsePad()
    {
        var pad = GetAssignableJoystick(CurrentPlayerComp);
        if (GetOtherPlayerWitchKeyboard(CurrentPlayerComp) is not null) CurrentPlayerComp.RemoveDevice(Input.Keyboard);
        if (pad is not null) CurrentPlayerComp.AddDevice(pad);
        currentJoystick = pad is null ? null : CurrentPlayerComp.Pads[0];
        FillAvalaibleJoystickList(addNoAssignItem: pad is null);
        joypadNameText.text = currentJoystick?.Name ?? "";
        joypadCombo.Show(pad is null ? avalaibleJoysticks.Count : avalaibleJoysticks.IndexOf(currentJoystick));
        Show(DeviceKind.Joystick, joystickButton, hasRows: pad is not null);
    }

    // Nobody can take the keyboard from the first player, unless that player also has a pad.
    void UseKeyboard()
    {
        var holder = GetOtherPlayerWitchKeyboard(CurrentPlayerComp);
        if (holder is { Id: 0, Pads.Count: 0 } && !CurrentPlayerComp.HasKeyboard) return;
        CurrentPlayerComp.AddDevice(Input.Keyboard);
        Show(DeviceKind.Keyboard, keyboardButton, hasRows: true);
    }

    void UseNoDevice()
    {
        CurrentPlayerComp.RemoveDevice(Input.Keyboard);
        while (CurrentPlayerComp.Pads.Count > 0) CurrentPlayerComp.RemoveDevice(CurrentPlayerComp.Pads[^1]);
        Show(DeviceKind.Custom, noControllerButton, hasRows: false);
    }

    void Show(DeviceKind kind, Button chosen, bool hasRows)
    {
        (controllerType, noControllerAssignement) = (kind, kind == DeviceKind.Custom);
        foreach (var button in new[] { noControllerButton, joystickButton, keyboardButton }) Mark(button, button == chosen);
        joypadNameGameObject.SetActive(kind == DeviceKind.Joystick);
        keyBindingHolder.SetActive(hasRows);
        noControllerAssignedPanel.SetActive(!hasRows);
        noControllerAssignedPanel.Get<LocalizedText>().Term = kind == DeviceKind.Joystick ? noPadTerm : nobodyTerm;
        for (int i = 0; i < controlTypeOrnement.Length; i++)
            controlTypeOrnement[i].SetActive(kind == i switch { 0 => DeviceKind.Custom, 1 => DeviceKind.Joystick, _ => DeviceKind.Keyboard });
    }

    static InputPlayer GetOtherPlayerWitchKeyboard(InputPlayer player) => Input.Keyboard.Owner is { } owner && owner != player ? owner : null;

    /// Returns a pad that is free or already this player's. If there is none, returns the pad of somebody who isn't playing,
    /// or else the pad of a player who also has the keyboard.
    static Pad GetAssignableJoystick(InputPlayer player) => Input.Pads.Find(pad => pad.Owner is null || pad.Owner == player)
        ?? Input.Pads.Find(static pad => !pad.IsAssigned && !PlayerNetSpawner.IsHardwareControllerActive(pad.Owner.Id))
        ?? Players.FirstOrDefault(other => other != player && other is { HasKeyboard: true, Pads.Count: > 0 })?.Pads[^1];

    // ---- which pad

    void FillAvalaibleJoystickList(bool addNoAssignItem)
    {
        avalaibleJoysticks.Clear();
        avalaibleJoysticks.AddRange(Input.Pads);
        joypadCombo.options = avalaibleJoysticks.ConvertAll(static pad => pad.Owner is { Id: < Input.PlayerCount } holder ? $"{pad.Name} (P{holder.Id + 1})" : pad.Name);
        if (addNoAssignItem) joypadCombo.options.Add(Languages.Translate(noControllerTerm));
        joypadCombo.Show(joypadCombo.Value);
    }

    public void JoystickValueChanged(int newValue)
    {
        if (newValue >= avalaibleJoysticks.Count || avalaibleJoysticks[newValue] is not { IsConnected: true } pad) return;
        bool hadOne = currentJoystick is not null;
        if (hadOne) CurrentPlayerComp.RemoveDevice(currentJoystick);
        CurrentPlayerComp.AddDevice(currentJoystick = pad);
        var first = Input.Players[0];
        if (first.Pads.Count == 0) first.AddDevice(Input.Keyboard);
        AssignDevices();
        if (!hadOne)
        {
            ChangeControlType(Pad, true);
            return;
        }
        joypadNameText.text = pad.Name;
        FillAvalaibleJoystickList(false);
        RefreshKeyBindingImage();
    }

    // A press on a pad without an owner means that somebody wants to play: a player without a device gets it.
    void GivePressedPadToPlayer()
    {
        var pressed = Input.Pads.Find(static pad => pad.Owner is null && pad.PressedAny());
        if (pressed is null) return;
        var receiver = Players.FirstOrDefault(player => player != CurrentPlayerComp && HasNoDevice(player)) ?? (HasNoDevice(CurrentPlayerComp) ? CurrentPlayerComp : null);
        if (receiver is null) return;
        receiver.AddDevice(pressed);
        receiver.StaysOutOfGame = false;
        (MenuInput.IsOn, wasPadJustAssigned) = (false, true);   // the first press on the pad mustn't press a button of the menu
        if (receiver == CurrentPlayerComp) ChangeControlType(Pad, true);
    }

    static bool HasNoDevice(InputPlayer player) => !player.HasKeyboard && player.Pads.Count == 0;

    // ---- leaving

    public override void ApplyModification()
    {
        foreach (var slot in PlayerNetSpawner.ActiveHardwareController.ToArray())
        {
            if (slot.index == 0 || slot.isAI || slot.HasDevice) continue;
            PlayerUI.SetPlayerNotPreChoosed(slot.playerprefabIndex, slot.index, false);
            PlayerNetSpawner.DesactivateHardware(slot.index, false, false);
        }
        ControlsFile.Save();
    }

    public override void ReinitModification()
    {
        ControlsFile.Load();
        RefreshKeyBindingImage();
    }
}
