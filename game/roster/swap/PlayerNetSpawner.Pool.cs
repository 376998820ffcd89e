// The heroes that all players share. A hero's number is his place in this pool.
public partial class PlayerNetSpawner
{
    public static AvailablePlayer[] availablePlayers = [new(), new(), new(), new()];

    /// Returns null for a number that no hero has.
    public static AvailablePlayer EntryOf(int hero) => (uint)hero < availablePlayers.Length ? availablePlayers[hero] : null;

    public static bool isPlayerAvailable(int index) => EntryOf(index) is { Available: true, choosed: false };

    /// The first free hero; -1 if there is none.
    public static int ChooseAvailablePlayerId() => Array.FindIndex(availablePlayers, static entry => entry.Available);

    /// Returns the next free hero after the given one, or the given one if only he is free; -1 if no hero is free.
    public static int GetNextAvailable(int uniquePlayerPrefabID)
    {
        for (int step = 1; step <= availablePlayers.Length; step++)
            if ((uniquePlayerPrefabID + step) % availablePlayers.Length is var hero && isPlayerAvailable(hero) && !PlayerUI.PlayerIsLock(hero)) return hero;
        return -1;
    }

    public static int GetPreviousAvailable(int uniquePlayerPrefabID)
    {
        int count = availablePlayers.Length;
        for (int step = 1; step <= count; step++)
            if ((Math.Max(uniquePlayerPrefabID, 0) - step + count) % count is var hero && isPlayerAvailable(hero) && !PlayerUI.PlayerIsLock(hero)) return hero;
        return -1;
    }

    /// Marks the hero whom a player is about to choose. Others may still take him.
    public static void PreChooseThisPlayer(int index, int playerIndex, bool updateUI)
    {
        if (!isPlayerAvailable(index)) return;
        availablePlayers[index].controllerIndex = playerIndex;
        if (!updateUI) return;
        PlayerUI.PlayerUIUpdate(false, true);
        PlayerUI.SetPlayerPreChoosed(index, playerIndex);
    }

    /// The hero now belongs to the slot. He has `seconds` to appear before the pool is checked for mistakes.
    public static void Reserve(int hero, HardwareControllerAndInfo slot, float seconds)
    {
        if (EntryOf(hero) is not { } entry) return;
        entry.GiveTo(slot.index);
        if (MyInstance != null) MyInstance.nextBugCheck = seconds;
    }

    /// Whether the hero has life left and belongs to nobody else.
    public static bool MayTake(int hero, HardwareControllerAndInfo slot) =>
        EntryOf(hero) is { HasLife: true, locked: false } entry && (!entry.choosed || entry.controllerIndex == slot.index);

    public static void ReleaseThisPlayer(int index)
    {
        if (EntryOf(index) is not { } entry) return;
        PlayerUI.SetPlayerNotPreChoosed(index, entry.controllerIndex, false);
        PlayerUI.SetPlayerChoosed(index, false, entry.controllerIndex);
        entry.Free();
    }

    public static void ReleaseUnlessTaken(int hero)
    {
        if (EntryOf(hero) is { choosed: false }) ReleaseThisPlayer(hero);
    }

    // Frees all heroes whom the slot's player has reserved or is about to choose.
    static void ReleaseChoice(HardwareControllerAndInfo slot)
    {
        for (int hero = 0; hero < availablePlayers.Length; hero++)
            if (availablePlayers[hero].controllerIndex == slot.index) ReleaseThisPlayer(hero);
    }

    /// Gives all heroes full life and no power.
    public static void ResetSpawningInfo()
    {
        foreach (var entry in availablePlayers) entry.spawningInfo.Reset(false, 1);
        foreach (var slot in hardwareController)
        {
            if (slot.spawnedPlayer == null) continue;
            if (slot.spawnedPlayer.HealthManager.Is(out var health)) health.SetFullLife();
            if (slot.spawnedPlayer.FightP.Is(out var fight)) fight.CurrentPowerUpRessource = 0;
        }
    }
}
