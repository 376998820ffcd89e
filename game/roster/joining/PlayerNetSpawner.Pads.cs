// Pads come and go. A player who loses a pad has some time to plug it in again. If he plays alone, the game pauses, and he can go on with the keyboard.
public partial class PlayerNetSpawner
{
    const float ReconnectedMessageTime = 3;                     // seconds for which the message of a pad's return is shown
    const float PadCheckDelay = 3;                              // real seconds to wait after a load before looking for pads again

    readonly Dictionary<int, Routine> disconnectedControllers = new();      // by the pad's number: the routine that waits for a lost pad
    readonly Dictionary<int, int> lossMessages = new();                     // by the pad's number: the number of the message about its loss
    Routine waitKeyboardInput;

    public void OnControllerConnected(Pad pad)
    {
        if (GetHardWarePlayerCount() > 1 && (IsFree(pad) || pad.Owner.Devices.Exists(device => device is Keyboard or Pad && device != pad)))
        {
            // Nobody needs this pad: somebody who has lost his gets it, or else a new player.
            if (PlayerWithoutDevice is { } loser) AssignDevice(pad, loser);
            else if (!IsFree(pad)) AssignDevice(pad, FindFreeSlot()?.Player ?? MenuPlayer);
        }
        bool isSeenMissing = lossMessages.Remove(pad.Id, out int shown) && UIMessagesManager.IsShown(shown);
        if (isSeenMissing) UIMessagesManager.HideMessage(shown);
        int id = GetAttachedPlayerID(pad.Id);
        if (id == -1) return;
        if (isSeenMissing || IsInGameMap && !CharacterChooser.IsOpen && !(PlayerUI.Current.Is(out var hud) && hud.HintActive)) ShowReconnected(id);
        ReactivateHardware(pad.Id);
        Vibration.StopVibration(pad.Owner);
    }

    // With a lone player, the pad may belong to a friend who is about to join: the message then names nobody.
    static void ShowReconnected(int id)
    {
        const string Term = "ControllerReconnected";
        string message = GetHardWarePlayerCount() > 1 ? MessageFor(Term, id) : UIMessagesManager.Translate(Term);
        UIMessagesManager.StartShowingMessage(message, ReconnectedMessageTime, false, UIMessagesManager.InfoIconType.PadGood);
    }

    public static void ReactivateHardware(int id)
    {
        if (MyInstance.disconnectedControllers.Remove(id, out var removal)) removal.Stop();
        EventManager.SendMessage(id, CustomMessage.ControllerConnected);
    }

    public void OnControllerDisconnected(Pad pad)
    {
        int id = GetAttachedPlayerID(pad.Id);
        if (id == -1) return;
        var slot = hardwareController[id];
        bool isMissed = DeviceOf(slot) == pad;
        slot.devicesAtHand.RemoveDevice(pad);
        if (!isMissed) return;
        if (slot.IsJoining)
        {
            CancelJoining(slot);
            return;
        }
        if (CharacterChooser.IsOpen && GetHardWarePlayerCount() > 1)
        {
            DesactivateHardware(id, false, false);
            return;
        }
        TavikDebug.LogNetwork(" Controller count at disconnect : " + Input.Pads.Count);
        string message = MessageFor("ControllerDisconnected", id);
        int shown = ShowDeviceLost(pad.Id, message);
        if (GetHardWarePlayerCount() > 1)
        {
            if (!disconnectedControllers.GetValueOrDefault(pad.Id).IsRunning) disconnectedControllers[pad.Id] = Run(DisconnectAfterAWhile(pad.Id, id, shown));
            return;
        }
        if (!ScenesLoader.GetIsLoaded()) disconnectedControllers[pad.Id] = Run(WaitForTimeScaleThen(message, pad.Id, id, shown, UIMessagesManager.InfoIconType.PadError));
        if (IsPlayRunning && !PlayerUI.IsInAdditionalMenu) OpenPause();
        AwaitKeyboard(pad.Id, id, shown);
    }

    int ShowDeviceLost(int pad, string message) =>
        lossMessages[pad] = UIMessagesManager.StartShowingMessage(message, false, UIMessagesManager.InfoIconType.PadError);

    /// The slot whose player holds that pad; -1 for none.
    public int GetAttachedPlayerID(int controllerID) =>
        ActiveHardwareController.Find(slot => !slot.isAI && slot.Player.Pads.Exists(pad => pad.Id == controllerID))?.index ?? -1;

    static string MessageFor(string term, int id) => UIMessagesManager.Translate(term) + " \n(Player " + (id + 1) + ")";

    bool IsPlayRunning => Clock.Scale > 0 && firstPlayersAlreadySpawned && IsInGameMap;

    public IEnumerator<Wait> DisconnectAfterAWhile(int controllerID, int playerId, int messageIndex)
    {
        var slot = hardwareController[playerId];
        float until = Clock.UnscaledNow + Param.timeBeforeUnspawnAfterControllerDisconnect;
        yield return Wait.NextFrame;                            // in this frame, the pad still belongs to the player
        while (Clock.UnscaledNow < until && IsPerson(slot) && !slot.HasDevice)
        {
            // Shows the message again if another one has replaced it, such as the news that a friend's pad is back.
            if (!UIMessagesManager.IsAnyShown) messageIndex = ShowDeviceLost(controllerID, MessageFor("ControllerDisconnected", playerId));
            yield return Wait.NextFrame;
        }
        if (IsPerson(slot) && !slot.HasDevice) DesactivateHardware(playerId, false, false);     // the player has found neither another pad nor the keyboard
        disconnectedControllers.Remove(controllerID);
        UIMessagesManager.HideMessage(messageIndex);
        TavikDebug.LogNetwork("A controller is now fully disconnected! id :" + controllerID);
    }

    /// Opens the pause for a pad that was lost while a level loaded.
    public IEnumerator<Wait> WaitForTimeScaleThen(string message, int id, int playerId, int messageIndex, UIMessagesManager.InfoIconType iconType)
    {
        while (!ScenesLoader.GetIsLoaded() || !IsPlayRunning) yield return Wait.NextFrame;
        yield return Wait.RealSeconds(PadCheckDelay);
        disconnectedControllers.Remove(id);
        if (Input.Pads.Count > 0 || !UIMessagesManager.IsShown(messageIndex)) yield break;      // another pad is there, or a key press has hidden the message: the player carries on with that device
        OpenPause();
        AwaitKeyboard(id, playerId, messageIndex);
    }

    void AwaitKeyboard(int id, int playerId, int messageIndex)
    {
        waitKeyboardInput.Stop();
        waitKeyboardInput = Run(ReleaseAtKeyBoardInput(id, playerId, messageIndex));
    }

    // Whether a button is held. That counts as a press here, because the pause menu may have reacted to the press itself and used it up.
    static bool IsAnythingHeld => Input.Keyboard.IsBeingUsed || Input.Mouse.IsAnyButtonHeld || Input.Pads.Exists(static pad => pad.IsBeingUsed);

    /// The message about a lost pad stays until somebody presses a button.
    /// This is for a player who was alone. If somebody else joins while he still has no device, he leaves the game.
    public static IEnumerator<Wait> ReleaseAtKeyBoardInput(int id, int playerId, int messageIndex)
    {
        yield return Wait.NextFrame;
        do
        {
            yield return Wait.NextFrame;
            if (GetHardWarePlayerCount() <= 1 && !hardwareController[playerId].HasDevice) SteallKeyboard(playerId);
        }
        while (!Input.AnyPressed() && !IsAnythingHeld);
        UIMessagesManager.HideMessage(messageIndex);
        while (GetHardWarePlayerCount() <= 1 || !hardwareController[playerId].HasDevice)
        {
            if (GetHardWarePlayerCount() > 1 && SpawnedPlayers.Count > 1 && Input.Pads.Count > 0)
            {
                DesactivateHardware(playerId, false, false);
                yield break;
            }
            yield return Wait.NextFrame;
        }
    }
}
