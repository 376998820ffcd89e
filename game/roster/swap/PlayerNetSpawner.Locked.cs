// A level may lock heroes. If no other hero is left for a player, he gets a stand-in, who looks like the first hero but counts as a locked one.
public partial class PlayerNetSpawner
{
    public class RuntimePlayerBlocked
    {
        public bool rasko, yestin, borrak, pellwin;
    }

    const int StandInHero = (int)PlayerType.Rasko;
    const float StandInSwapDelay = 1;                           // seconds until a stand-in changes into a free hero

    [NotStored] public RuntimePlayerBlocked runtimePlayerBlocked = new();
    float timeWithoutAdditiveLockedPlayersRespawn;

    /// Unlocks all heroes, then locks those that the level or the game's settings forbid.
    public void RemoveLockedPlayers()
    {
        currentPlayersPrefabs = defaultPlayers;
        foreach (var hero in defaultPlayers) hero.blocked = false;
        foreach (var entry in availablePlayers) entry.locked = false;
        PlayerUI.SetAllPlayerSelectable();
        if (runtimePlayerBlocked.rasko) BlockThisPlayer((int)PlayerType.Rasko);
        if (runtimePlayerBlocked.yestin || Param.blockYestin) BlockThisPlayer((int)PlayerType.Yestin);
        if (runtimePlayerBlocked.borrak) BlockThisPlayer((int)PlayerType.Borrak);
        if (runtimePlayerBlocked.pellwin || Param.blockPellwin) BlockThisPlayer((int)PlayerType.Pellwin);
    }

    public void BlockThisPlayer(int playerIndex)
    {
        if (EntryOf(playerIndex) is not { } entry) return;
        if (TemplatesOf(playerIndex) is { } templates) templates.blocked = true;
        entry.locked = true;
        if (!Array.Exists(hardwareController, slot => slot.additiveLockedPlayer && slot.playerprefabIndex == playerIndex)) PlayerUI.SetPlayerNotSelectable(playerIndex);
        currentPlayersPrefabs = [.. currentPlayersPrefabs];
    }

    /// Reads again which heroes are locked. A hero who is free now takes the place of his stand-in:
    /// at once if `shouldRespawnUnlockedAdditivePlayers` is true, and a moment later if not.
    public static void ResetLockedAndAvailablePlayers(bool shouldRespawnUnlockedAdditivePlayers)
    {
        MyInstance.RemoveLockedPlayers();
        if (!shouldRespawnUnlockedAdditivePlayers) MyInstance.timeWithoutAdditiveLockedPlayersRespawn = StandInSwapDelay;
        else
            foreach (var slot in hardwareController)
                if (slot.additiveLockedPlayer && slot.HasLivingCharacter && EntryOf(slot.playerprefabIndex) is { locked: false }) EndStandIn(slot, slot.playerprefabIndex);
        PlayerUI.PlayerUIUpdate(false, true);
    }

    void TradeLockedHeroForFreeOne()
    {
        if (timeWithoutAdditiveLockedPlayersRespawn > 0)
        {
            timeWithoutAdditiveLockedPlayersRespawn -= Clock.Delta;
            return;
        }
        if (Array.Find(hardwareController, static each => each.additiveLockedPlayer && each.HasLivingCharacter) is not { } slot) return;
        int hero = EntryOf(slot.playerprefabIndex) is { locked: false } ? slot.playerprefabIndex
            : Array.FindIndex(availablePlayers, static entry => entry is { Available: true, choosed: false, controllerIndex: < 0 });
        if (hero == -1) return;
        EndStandIn(slot, hero);
        PlayerUI.PlayerUIUpdate(true, true);
    }

    static void EndStandIn(HardwareControllerAndInfo slot, int hero)
    {
        var place = slot.spawnedPlayer.GetRigidPosition();
        slot.additiveLockedPlayer = false;
        if (hero != slot.playerprefabIndex) PlayerUI.SetPlayerNotSelectable(slot.playerprefabIndex);
        UnspawnPlayer(slot.index);
        SpawnHero(slot, hero, place);
    }

    /// Returns false while the player must wait for a free hero, or for a friend on a safe place.
    static bool TryJoinAsStandIn(HardwareControllerAndInfo slot)
    {
        if (CountSlotsWithCharacter() < availablePlayers.Count(static entry => !entry.locked)) return false;
        int locked = Array.FindIndex(availablePlayers, static entry => entry is { locked: true, choosed: false, HasLife: true });
        if (locked == -1 || !FindSafeFriend().Is(out var friend)) return false;
        (slot.additiveLockedPlayer, slot.playerprefabIndex) = (true, locked);
        PlayerUI.SetPlayerSelectable(locked);
        if (SpawnHero(slot, StandInHero, Footing.Beside(friend), locked).Is(out var hero)) GiveEnemyTo(hero);
        return true;
    }

    /// Call it in each frame while a player's stand-in for a locked hero is beaten.
    /// The player can't choose another hero, and must wait until the stand-in is revived.
    public void ChooseLockedPlayer(HardwareControllerAndInfo hardContrInfo)
    {
        var (slot, hero) = (hardContrInfo, hardContrInfo.playerprefabIndex);
        if (!HasWaitedAfterDeath(slot)) return;
        if (SpawnedPlayers.Count == 0)
        {
            if (!IsAnyHeroLeft()) BeginGameOver(slot);          // if all other players have left, nobody else would end the game
            else if (ActiveHardwareController.TrueForAll(static each => each.additiveLockedPlayer)) slot.additiveLockedPlayer = false;
            return;
        }
        if (EntryOf(hero) is not { HasLife: true }) return;
        AnnounceChoice(slot);
        PlayerUI.SetPlayerChoosed(hero, true, slot.index);
        if (!slot.respawnInfo.willRespawnSoon) Audio.Fire(PlayerUI.UI_PlayerInfo_Select);
        slot.respawnInfo.willRespawnSoon = true;
        if (!FindSafeFriend().Is(out var friend)) return;
        if (BodyOf(slot).Is(out var body)) ChangePlayerTo(body, hero, PlaceAbove(friend), Param.invincibilityDurationAfterRespawn, 0, StandInHero, hero, false, false);
        else SpawnHero(slot, StandInHero, PlaceAbove(friend), hero);
    }
}
