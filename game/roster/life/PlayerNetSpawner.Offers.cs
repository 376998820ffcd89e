// Beaten players look at different heroes, as long as there are enough: each takes his own with a press.
public partial class PlayerNetSpawner
{
    static bool IsChoosing(HardwareControllerAndInfo slot) => slot is { activated: true, isAI: false, IsJoining: false, HasLivingCharacter: false }
        && slot.respawnInfo is { willRespawnSoon: false, nothingToDoNext: false, timeSinceDead: >= DELAY_AFTER_DEATH };

    public static bool AnybodyChooses => Array.Exists(hardwareController, IsChoosing);

    /// The hero with whom the player of a beaten one goes on if he presses now; -1 while he can't.
    public static int NextHeroAfter(Custom2DController beaten)
    {
        foreach (var slot in hardwareController)
            if (beaten != null && slot.spawnedPlayer == beaten && IsChoosing(slot)) return LooksAt(slot);
        return -1;
    }

    /// Who comes back with him: he steers that light, or has taken no other hero since. Null for nobody.
    public static HardwareControllerAndInfo WhoMissesTheHeroOf(DeadSoul soul)
    {
        foreach (var slot in hardwareController)
            if (slot.respawnInfo.deadSoul == soul || slot.respawnInfo.deadSoul == null && soul.deadController != null && slot.spawnedPlayer == soul.deadController && IsChoosing(slot)) return slot;
        return null;
    }

    /// Of the beaten ones; null for nobody.
    public static HardwareControllerAndInfo WhoLooksAt(int hero)
    {
        foreach (var slot in hardwareController)
            if (IsChoosing(slot) && LooksAt(slot) == hero) return slot;
        return null;
    }

    public static int LooksAt(HardwareControllerAndInfo slot)
    {
        if (slot.respawnInfo.choosePlayerIndex is var chosen and not -1) return chosen;
        int first = GetNextAvailable(-1), hero = first;
        while (hero != -1 && IsOfferedToAnother(hero, slot))
            if ((hero = GetNextAvailable(hero)) == first) break;
        return hero;
    }

    // Whoever was beaten first keeps the one that he sees.
    static bool IsOfferedToAnother(int hero, HardwareControllerAndInfo slot)
    {
        foreach (var other in hardwareController)
            if (other != slot && IsChoosing(other) && (WasBeatenBefore(other, slot) ? LooksAt(other) : other.respawnInfo.choosePlayerIndex) == hero) return true;
        return false;
    }

    static bool WasBeatenBefore(HardwareControllerAndInfo one, HardwareControllerAndInfo other) =>
        (one.respawnInfo.timeSinceDead, other.index).CompareTo((other.respawnInfo.timeSinceDead, one.index)) > 0;
}
