// Each beaten player is offered a different hero, as long as there are enough, and takes him with a press.
public partial class PlayerNetSpawner
{
    static bool IsChoosingHero(HardwareControllerAndInfo slot) => slot is { activated: true, isAI: false, IsJoining: false, HasLivingCharacter: false }
        && slot.respawnInfo is { willRespawnSoon: false, nothingToDoNext: false, timeSinceDead: >= DELAY_AFTER_DEATH };

    public static bool AnybodyChoosesHero => Array.Exists(hardwareController, IsChoosingHero);

    /// The hero whom this beaten hero's player would get by pressing the confirm button now; -1 while he has no choice.
    public static int NextHeroAfter(Custom2DController beaten)
    {
        foreach (var slot in hardwareController)
            if (beaten != null && slot.spawnedPlayer == beaten && IsChoosingHero(slot)) return HeroBrowsedBy(slot);
        return -1;
    }

    /// The player who comes back when this soul's hero is revived: he steers the soul, or has taken no other hero since. Null for nobody.
    public static HardwareControllerAndInfo PlayerReturningWith(DeadSoul soul)
    {
        foreach (var slot in hardwareController)
            if (slot.respawnInfo.deadSoul == soul || slot.respawnInfo.deadSoul == null && soul.deadController != null && slot.spawnedPlayer == soul.deadController && IsChoosingHero(slot)) return slot;
        return null;
    }

    /// The beaten player who is looking at this hero; null for nobody.
    public static HardwareControllerAndInfo PlayerBrowsing(int hero)
    {
        foreach (var slot in hardwareController)
            if (IsChoosingHero(slot) && HeroBrowsedBy(slot) == hero) return slot;
        return null;
    }

    public static int HeroBrowsedBy(HardwareControllerAndInfo slot)
    {
        if (slot.IsJoining) return slot.firstChooseIndex;
        if (slot.respawnInfo.choosePlayerIndex is var chosen and not -1) return chosen;
        int first = GetNextAvailable(-1), hero = first;
        while (hero != -1 && IsOfferedToAnother(hero, slot))
            if ((hero = GetNextAvailable(hero)) == first) break;
        return hero;
    }

    // Players who were beaten earlier keep the hero whom they are offered.
    static bool IsOfferedToAnother(int hero, HardwareControllerAndInfo slot)
    {
        foreach (var other in hardwareController)
            if (other != slot && IsChoosingHero(other) && (DiedBefore(other, slot) ? HeroBrowsedBy(other) : other.respawnInfo.choosePlayerIndex) == hero) return true;
        return false;
    }

    static bool DiedBefore(HardwareControllerAndInfo one, HardwareControllerAndInfo other) =>
        (one.respawnInfo.timeSinceDead, other.index).CompareTo((other.respawnInfo.timeSinceDead, one.index)) > 0;
}
