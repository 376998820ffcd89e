// The four player slots.
public partial class PlayerNetSpawner
{
    public static HardwareControllerAndInfo[] hardwareController = NewSlots();

    static readonly List<HardwareControllerAndInfo> activeHardwareController = new();

    static HardwareControllerAndInfo[] NewSlots() => [.. Enumerable.Range(0, SlotCount).Select(static index => new HardwareControllerAndInfo { index = index })];

    /// Returns null for a number that no slot has.
    public static HardwareControllerAndInfo SlotOf(int id) => (uint)id < hardwareController.Length ? hardwareController[id] : null;

    /// The slots of all who play, in the order in which they joined.
    public static List<HardwareControllerAndInfo> ActiveHardwareController
    {
        get
        {
            foreach (var slot in hardwareController)
            {
                if (slot.activated) activeHardwareController.AddUniqueList(slot);
                else activeHardwareController.Remove(slot);
            }
            return activeHardwareController;
        }
    }

    public static int ActiveHardwareCount => ActiveHardwareController.Count;

    /// Only the slots that people play.
    public static List<HardwareControllerAndInfo> PlayerSlots => ActiveHardwareController.FindAll(static slot => !slot.isAI);

    /// How many people play; friends played by the computer don't count.
    public static int GetHardWarePlayerCount()
    {
        int count = 0;
        foreach (var slot in hardwareController)
            if (slot is { activated: true, isAI: false }) count++;
        return count;
    }

    public static bool IsHardwareControllerActive(int id) => SlotOf(id) is { activated: true };
    public static bool IsPlayerSpawned(int id) => SlotOf(id) is { } slot && slot.spawnedPlayer != null;
    public static bool IsAtLeastTwoCharacterSpawn() => CountSlotsWithCharacter() >= 2;

    static int CountSlotsWithCharacter()
    {
        int count = 0;
        foreach (var slot in hardwareController)
            if (slot.activated && slot.spawnedPlayer != null) count++;
        return count;
    }

    public static HardwareControllerAndInfo GetHardWareFromPlayer(Custom2DController controller) => controller != null ? SlotOf(controller.playerIdInputs) : null;

    /// Also finds the slot of a character that doesn't know its player.
    public static HardwareControllerAndInfo GetHardWareFromPlayerV2(Custom2DController controller)
    {
        if (controller == null) return null;
        foreach (var slot in hardwareController)
            if (slot.spawnedPlayer == controller) return slot;
        return GetHardWareFromPlayer(controller);
    }

    /// Resets the `respawnInfo` of all slots. The first player always stays, and gets the keyboard if he has no device. `force` removes all others.
    public static void InitHardwareController(bool force)
    {
        activeHardwareController.Clear();
        foreach (var slot in hardwareController)
        {
            slot.respawnInfo.firstSpawnRoutine.Stop();
            slot.respawnInfo = new();
        }
        if (force) RenewSlots();
        if (hardwareController[0] is { activated: false, playerprefabIndex: 0 }) hardwareController[0].playerprefabIndex = GameOption.LastPlayedHero;
        hardwareController[0].SetActive(true);
        if (!hardwareController[0].HasDevice) SteallKeyboard(0);
    }

    // Keeps the number of lost lives, because players may go on with the level that they have begun.
    static void RenewSlots()
    {
        var before = hardwareController;
        hardwareController = NewSlots();
        foreach (var slot in before) hardwareController[slot.index].perMapStatistics.LivesLostInRun = slot.perMapStatistics.LivesLostInRun;
    }

    /// Removes the heroes first: without their slots they would play on.
    public static void RemoveAllPlayers()
    {
        UnspawnAllPlayers();
        InitHardwareController(true);
    }

    public static void ResetHardwareRespawn(HardwareControllerAndInfo slot)
    {
        var info = slot.respawnInfo;
        info.nothingToDoNext = info.willRespawnSoon = info.soundEventDone = false;
        info.timeSinceDead = info.timeSinceLastStickMoveChooseNextPlayer = info.timeWaitingForFriend = 0;
        info.choosePlayerIndex = info.tappedHero = -1;
        if (info.deadSoul != null) info.deadSoul.SetIsNotControlled();
        info.deadSoul = null;
    }
}
