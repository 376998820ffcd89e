// Decides which device belongs to which player. A lone player has the keyboard, a pad and the touch controls, and may switch between them; if two are used
// at once, a second player may join. Several players keep the device they play with. Unused devices belong to a free slot: a jump on one of them joins the game.
public partial class PlayerNetSpawner
{
    const float DeviceOfferTime = 5;                            // seconds for which somebody may join with a lone player's other device
    const float JoinMessageTime = 7;                            // real seconds for which the message about joining is shown
    public const float InvitationTime = 15;                     // seconds: a device that nobody has used for this long no longer invites anybody to join

    static double deviceOfferedUntil;                           // until then, somebody may join with a lone player's other device
    static bool isJoiningExplained;                             // whether joining was explained since the game was started
    static int joinMessageIndex;                                // number of the message that explains joining
    static InputDevice invitedDevice;                           // the device that the message names
    static InputPlayer newcomer;                                // joins in this frame: has pressed the first player's jump button on that player's other device

    static bool IsPerson(HardwareControllerAndInfo slot) => slot is { activated: true, isAI: false };

    /// Whether nobody plays with this device.
    static bool IsFree(InputDevice device) => device.Owner is not { } owner || !IsPerson(SlotOf(owner.Id));

    // Whether this device's player has left the level. The device is kept for him in case he comes back.
    static bool WaitsForItsPlayer(InputDevice device) => device.Owner is { } owner && SlotOf(owner.Id) is { hasLeft: true };

    static bool MayJoin => Param.enableCoop && normalSpawningBehaviorRunning && ScenesLoader.LoadingFinished && CanJoinOrLeave;

    static bool CanSteerHeroes => IsInGameMap && ScenesLoader.LoadingFinished && !PauseManager.IsPaused && !PlayerUI.IsInAdditionalMenu;

    // Runs before players get this frame's presses: a press that gives a device to another player already counts for that player.
    void ShareDevices()
    {
        newcomer = null;
        if (!isSetUp || !Input.AssignsSparePads || !Input.IsReady) return;      // the options page hands out the devices itself
        if (ActiveHardwareController.Find(static slot => !slot.isAI) is not { } first)
        {
            if (!hardwareController[0].HasDevice) SteallKeyboard(0);            // the pad that the player used before is gone
            return;
        }
        if (!IsInGameMap)
            foreach (var slot in hardwareController) slot.hasLeft = false;
        if (CanSteerHeroes)
            foreach (var slot in hardwareController)
                if (IsPerson(slot)) RecordUsedDevices(slot);
        // Done before a lone player gets the devices of friends who have left the table, or they couldn't join with these again.
        if (CharacterChooser.IsOpen) seatedDevices.RemoveAll(static device => IsFree(device));
        else seatedDevices.Clear();
        bool isAlone = GetHardWarePlayerCount() == 1;
        if (isAlone) GiveFreeDevices(first);
        else HideJoinMessage();
        if (CharacterChooser.IsOpen) SeatPressedDevices(first);
        else if (!isAlone) GiveEachPlayerOneDevice();
        else if (IsInGameMap) HandleSecondDevice(first);
        else GivePressedDevice(first);
    }

    // Opening a menu with a device doesn't count as steering.
    static void RecordUsedDevices(HardwareControllerAndInfo slot)
    {
        foreach (var device in slot.Player.Devices)
        {
            bool isSteering = device switch
            {
                Keyboard or Pad => (device.IsBeingUsed || device is Keyboard && Input.Mouse.IsAnyButtonHeld) && !slot.Player.PressedOn(device, ActionId.Start),
                TouchControls fingers => fingers.AreHeld && MayPlayByTouch(slot),
                _ => false,
            };
            if (isSteering) slot.devicesAtHand.RecordSteering(device);
        }
    }

    // If several play, a pad's owner keeps it, even if he touches the screen by accident.
    static bool MayPlayByTouch(HardwareControllerAndInfo slot) => GetHardWarePlayerCount() == 1 || slot.devicesAtHand.LastSteeringDevice is null or TouchControls;

    // ---- a lone player

    static void GiveFreeDevices(HardwareControllerAndInfo slot)
    {
        if (!slot.Player.HasKeyboard && IsFree(Input.Keyboard) && !(slot.HasDevice && WaitsForItsPlayer(Input.Keyboard)) && (!Input.Keyboard.IsAssigned || !slot.HasDevice)) AssignDevice(Input.Keyboard, slot);
        if (slot.Player.Pads.Count > 0) return;
        foreach (var pad in Input.Pads)
        {
            if (!IsFree(pad) || pad.IsAssigned || slot.HasDevice && WaitsForItsPlayer(pad)) continue;
            AssignDevice(pad, slot);
            return;
        }
    }

    // At the title and on the map, the device that is pressed goes to the first player.
    static void GivePressedDevice(HardwareControllerAndInfo first)
    {
        leaderDevice = Input.Keyboard.PressedAny() ? Input.Keyboard : Input.Pads.Find(static pad => pad.PressedAny()) ?? leaderDevice;
        if (Input.Keyboard.PressedAny() && IsFree(Input.Keyboard) && !Input.Keyboard.IsAssigned) AssignDevice(Input.Keyboard, first);
        if (Input.Pads.Find(static pad => pad.PressedAny()) is not { IsAssigned: false } pressed || pressed.Owner == first.Player) return;
        var place = pressed.Owner;
        foreach (var pad in first.Player.Pads.ToArray())
        {
            if (pad.IsAssigned) continue;
            if (place is null) first.Player.RemoveDevice(pad);
            else place.AddDevice(pad);
        }
        AssignDevice(pressed, first);
    }

    static void HandleSecondDevice(HardwareControllerAndInfo first)
    {
        var atHand = first.devicesAtHand;
        if (atHand.Other != invitedDevice && UIMessagesManager.IsShown(joinMessageIndex)) WithdrawJoinMessage();
        if (atHand.AreUsedByTwo) deviceOfferedUntil = Clock.UnscaledNow + DeviceOfferTime;
        else if (!isJoiningExplained && MayJoin && atHand.IsOtherSteering && !IsOtherDeviceOffered(atHand) && !ThingsPlayersWatch.IsAnyOnScreen) ExplainJoining(atHand.Other);
        if (!MayJoin || !IsOtherDeviceOffered(atHand) || !PressesJump(atHand.Other) || FindFreeSlot() is not { } place) return;
        deviceOfferedUntil = 0;
        newcomer = place.Player;
        AssignDevice(atHand.Other, place);
    }

    // Explains how to join with `device`. It still steers the first player's hero, which may puzzle a friend who has picked it up.
    static void ExplainJoining(InputDevice device)
    {
        (isJoiningExplained, invitedDevice) = (true, device);
        joinMessageIndex = device is Pad
            ? UIMessagesManager.StartShowingMessage("JoinByPad", JoinMessageTime, true, UIMessagesManager.InfoIconType.PadGood)
            : UIMessagesManager.StartShowingMessage("JoinByKeyboard", JoinMessageTime, true, UIMessagesManager.InfoIconType.None);
    }

    // Hides the message when the second device can't join any more: the first player now uses it himself, or it was unplugged.
    // If another device can join later, the message is shown again.
    static void WithdrawJoinMessage()
    {
        HideJoinMessage();
        isJoiningExplained = false;
    }

    // Hides the message that explains joining.
    static void HideJoinMessage()
    {
        if (joinMessageIndex == 0) return;
        UIMessagesManager.HideMessage(joinMessageIndex);
        joinMessageIndex = 0;
    }

    static bool IsOtherDeviceOffered(DevicesAtHand atHand) => Clock.UnscaledNow < deviceOfferedUntil && atHand.Other is { IsAssigned: false };

    // ---- several players

    void GiveEachPlayerOneDevice()
    {
        leaderDevice = null;                                    // with several players, the choice of heroes no longer waits for the device that opened it
        var loser = PlayerWithoutDevice;
        if (loser is not null && FindFreeDevicePressingJump() is { } found) AssignDevice(found, loser);
        foreach (var slot in hardwareController)
            if (IsPerson(slot) && SpareDeviceOf(slot) is { } spare) AssignDevice(spare, (loser ?? FindFreeSlot())?.Player ?? MenuPlayer);
        if (FindFreeSlot() is not { } place) return;
        if (HasNoSlot(Input.Keyboard)) AssignDevice(Input.Keyboard, place);
        else if (Input.Pads.Find(HasNoSlot) is { } pad) AssignDevice(pad, place);
    }

    static HardwareControllerAndInfo PlayerWithoutDevice => Array.Find(hardwareController, static slot => IsPerson(slot) && !slot.HasDevice && !slot.Player.StaysOutOfGame);

    // Devices for which no slot is free still work in the menus.
    static InputPlayer MenuPlayer => Input.Player(Input.SystemPlayerId);

    static bool HasNoSlot(InputDevice device) => device.Owner is not { Id: < SlotCount };

    static InputDevice FindFreeDevicePressingJump()
    {
        if (IsFree(Input.Keyboard) && PressesJump(Input.Keyboard)) return Input.Keyboard;
        return Input.Pads.Find(static pad => IsFree(pad) && PressesJump(pad));
    }

    static bool PressesJump(InputDevice device)
    {
        var player = device.Owner ?? Input.Players[0];
        return player.PressedOn(device, ActionId.Jump) || player.PressedOn(device, ActionId.MenuValidate) || device is Keyboard && player.PressedOn(Input.Mouse, ActionId.Jump);
    }

    /// The device with which the player steered last, or else touched last. Null before that.
    static InputDevice DeviceOf(HardwareControllerAndInfo slot)
    {
        var last = slot.devicesAtHand.LastSteeringDevice;
        if (last is not null) return last;
        foreach (var device in slot.Player.Devices)
            if (device is Keyboard or Pad && device.WasEverUsed && (last is null || device.WasUsedAfter(last))) last = device;
        return last;
    }

    // A player with two devices keeps both until he has steered with one of them in this level.
    static InputDevice SpareDeviceOf(HardwareControllerAndInfo slot)
    {
        if (slot.devicesAtHand.LastSteeringDevice is not { } kept) return null;
        foreach (var device in slot.Player.Devices)
            if (device is Keyboard or Pad && device != kept && !device.IsAssigned) return device;
        return null;
    }

    // ---- free slots

    /// Returns a slot that nobody plays, preferably one without a device. A slot of a friend played by the computer is the last resort.
    static HardwareControllerAndInfo FindFreeSlot()
    {
        HardwareControllerAndInfo best = null;
        foreach (var slot in hardwareController)
            if (!IsPerson(slot) && !slot.Player.StaysOutOfGame && (best is null || Worth(slot) > Worth(best))) best = slot;
        return best;

        static int Worth(HardwareControllerAndInfo slot) => (slot.activated ? 0 : 2) + (slot.HasDevice ? 0 : 1);
    }

    static void AssignDevice(InputDevice device, HardwareControllerAndInfo slot) => AssignDevice(device, slot.Player);

    static void AssignDevice(InputDevice device, InputPlayer player)
    {
        if (device.Owner is { } owner) SlotOf(owner.Id)?.devicesAtHand.RemoveDevice(device);
        player.AddDevice(device);
    }

    public static void SteallKeyboard(int playerId)
    {
        if (SlotOf(playerId) is { } slot) AssignDevice(Input.Keyboard, slot);
    }

    /// Returns the slot in which somebody may join next, or null.
    /// `device` is set only if the newcomer would play with the second device of a lone player.
    public static HardwareControllerAndInfo NextPlayerToJoin(out InputDevice device)
    {
        device = null;
        if (!Param.enableCoop || !MayRespawn) return null;
        if (Array.Find(hardwareController, static slot => slot is { activated: false, HasDevice: true, untouchedFor: < InvitationTime }) is { } place) return place;
        if (GetHardWarePlayerCount() != 1 || ActiveHardwareController.Find(static slot => !slot.isAI) is not { } first || !IsOtherDeviceOffered(first.devicesAtHand)) return null;
        device = first.devicesAtHand.Other;
        return FindFreeSlot();
    }

    // ---- at the supper table, where players pick their heroes

    static readonly List<InputDevice> seatedDevices = new();    // devices that have a selector of their own
    static InputDevice leaderDevice;                            // the device that opened the scene with the table

    /// A device other than `leaderDevice` whose press has just taken the first selector. This press doesn't pick a hero yet: it only says "I'm here".
    public static InputDevice DeviceJustSeated { get; private set; }

    /// Whether a friend already has a selector at the supper table, but the player who opened the table hasn't pressed a button there yet.
    public static bool IsWaitingForLeader => leaderDevice is not null && seatedDevices.Count > 0 && !seatedDevices.Contains(leaderDevice) && (leaderDevice is Keyboard || Input.Pads.Contains(leaderDevice));

    // The first device pressed gets the first player's selector, each further one a selector of its own.
    static void SeatPressedDevices(HardwareControllerAndInfo first)
    {
        DeviceJustSeated = null;
        AddCharacterOf(Input.Keyboard, first);
        foreach (var pad in Input.Pads) AddCharacterOf(pad, first);
    }

    static void AddCharacterOf(InputDevice device, HardwareControllerAndInfo first)
    {
        if (!device.PressedAny() || seatedDevices.Contains(device)) return;
        bool isFirst = seatedDevices.Count == 0 && GetHardWarePlayerCount() == 1;
        if (isFirst && leaderDevice is not null && leaderDevice != device) DeviceJustSeated = device;
        var place = isFirst ? first : IsSeatTaken(device.Owner) ? FindFreeSlot() : null;
        if (place is not null && !(device.IsAssigned && device.Owner is not null)) AssignDevice(device, place);
        if (device.Owner is not null && !IsSeatTaken(device.Owner)) seatedDevices.Add(device);
    }

    // Whether one of the `seatedDevices` belongs to this player. Also true if `player` is null.
    static bool IsSeatTaken(InputPlayer player)
    {
        foreach (var device in seatedDevices)
            if (device.Owner == player) return true;
        return player is null;
    }
}
