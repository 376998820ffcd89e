// Pads come and go. A player who has lost his has some time to plug it in again; one who plays alone gets a pause and the keyboard.
public partial class PlayerNetSpawner
{
    const float GoodNewsTime = 3;                               // seconds that it is shown
    const float LookAgainAfterLoading = 3;                      // real seconds

    static bool isKeyboardLent;                                 // to a player of its own, because there are pads for the first ones

    readonly Dictionary<int, Routine> disconnectedControllers = new();      // by the number of the pad
    Routine waitKeyboardInput;

    public void OnControllerConnected(Pad pad)
    {
        int id = GetAttachedPlayerID(pad.Id);
        if (id == -1) return;
        UIMessagesManager.StartShowingMessage(MessageFor("ControllerReconnected", id), GoodNewsTime, false, UIMessagesManager.InfoIconType.PadGood);
        ReactivateHardware(pad.Id);
        Vibration.StopVibration(pad.Owner);
    }

    public static void ReactivateHardware(int id)
    {
        if (MyInstance.disconnectedControllers.Remove(id, out var removal)) removal.Stop();
        EventManager.SendMessage(id, CustomMessage.ControllerConnected);
    }

    public void OnControllerDisconnected(Pad pad)
    {
        foreach (var slot in hardwareController)
            if (slot.IsJoining) CancelJoining(slot);
        int id = GetAttachedPlayerID(pad.Id);
        if (id == -1) return;
        TavikDebug.LogNetwork(" Controller count at disconnect : " + Input.Pads.Count);
        string message = MessageFor("ControllerDisconnected", id);
        int shown = UIMessagesManager.StartShowingMessage(message, false, UIMessagesManager.InfoIconType.PadError);
        if (GetHardWarePlayerCount() > 1)
        {
            if (!disconnectedControllers.GetValueOrDefault(pad.Id).IsRunning) disconnectedControllers[pad.Id] = Run(DisconnectAfterAWhile(pad.Id, id, shown));
            return;
        }
        if (!ScenesLoader.GetIsLoaded()) disconnectedControllers[pad.Id] = Run(WaitForTimeScaleThen(message, pad.Id, id, shown, UIMessagesManager.InfoIconType.PadError));
        if (IsPlayRunning && !PlayerUI.IsInAdditionalMenu) OpenPause();
        AwaitKeyboard(pad.Id, id, shown);
    }

    /// The slot whose player holds that pad; -1 for none.
    public int GetAttachedPlayerID(int controllerID) =>
        ActiveHardwareController.Find(slot => !slot.isAI && slot.Player.Pads.Exists(pad => pad.Id == controllerID))?.index ?? -1;

    static string MessageFor(string term, int id) => UIMessagesManager.Translate(term) + " \n(Player " + (id + 1) + ")";

    bool IsPlayRunning => Clock.Scale > 0 && firstPlayersAlreadySpawned && IsInGameMap;

    public IEnumerator<Wait> DisconnectAfterAWhile(int controllerID, int playerId, int messageIndex)
    {
        yield return Wait.RealSeconds(Param.timeBeforeUnspawnAfterControllerDisconnect);
        if (!hardwareController[playerId].HasDevice) DesactivateHardware(playerId, false, false);      // he may have found another pad, or the keyboard
        disconnectedControllers.Remove(controllerID);
        UIMessagesManager.HideMessage(messageIndex);
        TavikDebug.LogNetwork("A controller is now fully disconnected! id :" + controllerID);
    }

    /// For a pad that went while a level loaded.
    public IEnumerator<Wait> WaitForTimeScaleThen(string message, int id, int playerId, int messageIndex, UIMessagesManager.InfoIconType iconType)
    {
        while (!ScenesLoader.GetIsLoaded() || !IsPlayRunning) yield return Wait.NextFrame;
        yield return Wait.RealSeconds(LookAgainAfterLoading);
        disconnectedControllers.Remove(id);
        if (Input.Pads.Count > 0) yield break;
        OpenPause();
        AwaitKeyboard(id, playerId, messageIndex);
    }

    void AwaitKeyboard(int id, int playerId, int messageIndex)
    {
        waitKeyboardInput.Stop();
        waitKeyboardInput = Run(ReleaseAtKeyBoardInput(id, playerId, messageIndex));
    }

    /// The message stays until somebody presses something. When that somebody takes the keyboard to another slot, this one goes.
    public static IEnumerator<Wait> ReleaseAtKeyBoardInput(int id, int playerId, int messageIndex)
    {
        yield return Wait.NextFrame;
        do
        {
            yield return Wait.NextFrame;
            if (GetHardWarePlayerCount() <= 1 && !hardwareController[playerId].HasDevice) SteallKeyboard(playerId);
        }
        while (!Input.AnyPressed());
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

    public static void SteallKeyboard(int playerId)
    {
        isKeyboardLent = false;
        Input.Player(playerId)?.Take(Input.Keyboard);
    }

    // With two pads or more the keyboard has a player of its own. When they go it is the first player's again, unless that one has joined.
    void ShareKeyboard()
    {
        if (ActiveHardwareController.Find(static slot => !slot.isAI) is not { } first)
        {
            if (!hardwareController[0].HasDevice) SteallKeyboard(0);        // he had a pad the last time
            return;
        }
        var owner = Input.Keyboard.Owner;
        if (disconnectedControllers.Count > 0 && GetHardWarePlayerCount() > 1)
        {
            if (owner is not null && !IsHardwareControllerActive(owner.Id) && owner.PressedAny()) LendToWhoLostHisPad();
            return;                                             // else nothing changes while a pad may come back
        }
        if (GetHardWarePlayerCount() == 1 && !first.HasDevice) SteallKeyboard(first.index);
        else if (GameOption.IsKeyboardChosen) return;
        else if (Input.Pads.Count < 2)
        {
            if (isKeyboardLent && (owner is null || !IsHardwareControllerActive(owner.Id))) SteallKeyboard(first.index);
        }
        else if (owner is { Pads.Count: > 0 } && Array.Find(hardwareController, static slot => slot.Player.Pads.Count == 0) is { } free)
        {
            SteallKeyboard(free.index);
            isKeyboardLent = true;
        }
    }

    // It is he who presses, and not somebody new who joins.
    static void LendToWhoLostHisPad()
    {
        if (ActiveHardwareController.Find(static slot => !slot.isAI && !slot.HasDevice) is not { } slot) return;
        SteallKeyboard(slot.index);
        Input.SpendPresses();
    }
}
