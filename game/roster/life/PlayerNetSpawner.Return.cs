// A player whose hero was beaten takes another and comes back: beside a friend, or on the level's path when none is left standing.
// If no hero is free, he steers a soul; if no hero has life left, the last checkpoint is loaded.
public partial class PlayerNetSpawner
{
    public const float DELAY_AFTER_DEATH = 2;                   // seconds until the player may choose another hero
    const float DropHeight = 5;                                 // units above a friend at which a returning hero appears
    const float ReloadAfter = 2;                                // seconds after the game is over
    const int LivesForgiven = 3;                                // subtracted from the count of lost lives at a game over. Otherwise, the offer to skip the level could come back after every reload

    static bool mutexLoadLastCheckPoint = true;                 // false while a checkpoint is being loaded

    /// False from a game over until the last checkpoint is loaded.
    public static bool mutexLoadLastCheckPointDelayed { get; private set; } = true;

    Routine reload;

    static PlayerControllerCustom BodyOf(HardwareControllerAndInfo slot) => slot.spawnedPlayer != null ? slot.spawnedPlayer.PlayerController : null;

    /// Call it in each frame for a slot without a living hero.
    public void ChooseNewPlayer(HardwareControllerAndInfo hardContrInfo)
    {
        if (PauseManager.IsPaused || AtLeastOnePlayerTryingToControlNpc() || !HasWaitedAfterDeath(hardContrInfo)) return;
        if (hardContrInfo.isAI)
        {
            RespawnFriend(hardContrInfo);
            return;
        }
        AnnounceChoice(hardContrInfo);
        if (!SpawnedPlayers.Exists(static hero => hero != null && !hero.IsDead)) ReturnAlone(hardContrInfo);
        else if (AreFriendsHelpless() && !SendFriendHome()) BeginGameOver(hardContrInfo);
        else ReturnToFriends(hardContrInfo);
    }

    static bool HasWaitedAfterDeath(HardwareControllerAndInfo slot)
    {
        PlayerUI.SetPlayerInfoVisibility(true, false);
        slot.respawnInfo.timeSinceDead += Clock.Delta;
        return slot.respawnInfo.timeSinceDead >= DELAY_AFTER_DEATH;
    }

    static void AnnounceChoice(HardwareControllerAndInfo slot)
    {
        if (!slot.respawnInfo.soundEventDone) Audio.Fire(PlayerUI.UI_PlayerInfo_Enter);
        slot.respawnInfo.soundEventDone = true;
    }

    static bool HasChosenHero(HardwareControllerAndInfo slot) =>
        PlayerState_ChoosePlayer.ChoosePlayerUpdate(slot, ref slot.respawnInfo.choosePlayerIndex, ref slot.respawnInfo.timeSinceLastStickMoveChooseNextPlayer, false);

    static void CancelChoice(HardwareControllerAndInfo slot)
    {
        var info = slot.respawnInfo;
        if (MayTake(info.choosePlayerIndex, slot))
        {
            ReleaseThisPlayer(info.choosePlayerIndex);
            Audio.Fire(PlayerUI.UI_PlayerInfo_Exit_Solo);
        }
        (info.willRespawnSoon, info.choosePlayerIndex) = (false, -1);
    }

    // ---- friends are still standing

    static void ReturnToFriends(HardwareControllerAndInfo slot)
    {
        var info = slot.respawnInfo;
        if (!info.willRespawnSoon)
        {
            if (info.deadSoul == null && !Array.Exists(availablePlayers, static entry => entry is { choosed: false, HasLife: true, locked: false })) GiveSoulTo(slot);
            if (HasChosenHero(slot)) ConfirmChoice(slot);
        }
        else if (!MayTake(info.choosePlayerIndex, slot)) CancelChoice(slot);
        else if (FindSafeFriend().Is(out var friend) ? ReturnBeside(friend, slot) : FindSafePlaceAfterWait(slot) is { } place && Respawn(slot, place, 0))
            RosterEffects.SendLightFromPortrait(slot.playerprefabIndex, slot, slot.spawnedPlayer.GetRigidPosition());
    }

    static void ConfirmChoice(HardwareControllerAndInfo slot)
    {
        PlayerUI.SetPlayerChoosed(PanelsBelongToHeroes ? slot.respawnInfo.choosePlayerIndex : slot.index, true, slot.index);
        Audio.Fire(PlayerUI.UI_PlayerInfo_Select);
        slot.respawnInfo.willRespawnSoon = true;
    }

    // Gives the player the soul of his own hero, or else the last one that nobody steers.
    static void GiveSoulTo(HardwareControllerAndInfo slot)
    {
        DeadSoul taken = null;
        foreach (var soul in DeadSouls)
        {
            if (soul.userControllable) continue;
            taken = soul;
            if (soul.deadController == slot.spawnedPlayer) break;
        }
        if (taken == null) return;
        taken.SetIsControlled(slot.index);
        slot.respawnInfo.deadSoul = taken;
    }

    static bool ReturnBeside(Custom2DController friend, HardwareControllerAndInfo slot)
    {
        if (!Respawn(slot, PlaceAbove(friend), 0)) return false;
        ApplyFromOtherState(slot.spawnedPlayer, friend);
        return true;
    }

    // Heroes drop in from above, but not onto a moving floor: it would be gone when they land.
    static Vector2 PlaceAbove(Custom2DController friend)
    {
        var place = Footing.Beside(friend);
        bool floorMoves = friend.IsGrounded && friend.GroundCheckComp != null && friend.GroundCheckComp.isOnPlatformMover;
        return floorMoves ? place : place + Footing.Up * Footing.HeadRoom(place, DropHeight);
    }

    static bool Respawn(HardwareControllerAndInfo slot, Vector2 place, float delay)
    {
        int chosen = slot.respawnInfo.choosePlayerIndex;
        float shelter = Param.invincibilityDurationAfterRespawn;
        if (BodyOf(slot).Is(out var body)) return ChangePlayerTo(body, chosen, place, shelter, delay, -1, -1, false, true) && slot.spawnedPlayer != null;
        if (SpawnedPlayers.Count == 0) MoveCameraToGoodPlace(place.WithZ(0), true, 0, false, true);
        if (!SpawnHero(slot, chosen, place).Is(out var hero)) return false;
        ProtectHero(hero, shelter);
        GiveEnemyTo(hero);
        return true;
    }

    // ---- all heroes in the level are beaten

    void ReturnAlone(HardwareControllerAndInfo slot)
    {
        if (slot.respawnInfo.willRespawnSoon) CancelChoice(slot);
        if (!IsAnyHeroLeft())
        {
            BeginGameOver(slot);
            return;
        }
        if (CinematicManager.isInCinematic || RespawnPath.CurrentRespawnPath == null || !HasChosenHero(slot)) return;
        int hero = slot.respawnInfo.choosePlayerIndex;
        var place = GetRespawnPosition(CameraMiddle);
        if (!Respawn(slot, place.Flat(), NeedsNoFade(place) ? 0 : CameraMoveDelay)) return;
        slot.respawnInfo.nothingToDoNext = !slot.HasLivingCharacter;
        Audio.Fire(PlayerUI.UI_PlayerInfo_Select);
        RosterEffects.SendLightFromPortrait(hero, slot, place.Flat());
    }

    /// Whether any hero is left for the players. One whose portrait is hidden counts only while a player is about to choose him.
    /// The hero of a beaten friend played by the computer never counts.
    public static bool IsAnyHeroLeft()
    {
        for (int hero = 0; hero < availablePlayers.Length; hero++)
            if (availablePlayers[hero] is { HasLife: true, locked: false } entry && !(entry.choosed && SlotOf(entry.controllerIndex) is { isAI: true, HasLivingCharacter: false })
                && (!PlayerUI.PlayerIsLock(hero) || Save.PlayerIsUnlock(hero) && PlayerUI.GetPlayerPreChoosed(hero)))
                return true;
        return false;
    }

    /// Whether a beaten player can go on with another hero.
    public static bool CanReturnAsAnotherHero => canSpawnPlayer && IsAnyHeroLeft();

    /// Where a hero comes back on the level's path; the origin if there is no path.
    public static Vector3 GetRespawnPosition(Vector3 currentPos)
    {
        if (!RespawnPath.CurrentRespawnPath.Is(out var path)) return Vector3.Zero;
        return (path.respawnMode == RespawnMode.PreviousOne || !path.HasTarget ? path.ClosestPointBehind(currentPos.Flat()) : path.GetTargetPosition()).WithZ(0);
    }

    void BeginGameOver(HardwareControllerAndInfo slot)
    {
        if (!ScenesLoader.LoadingFinished) return;
        slot.respawnInfo.nothingToDoNext = true;
        if (!mutexLoadLastCheckPointDelayed) return;            // another slot has already ended the game
        Audio.Fire(CustomSceneManager.c_GameOver_Map);
        StatisticsManager.NoPerMapDataResetOnNextLoading = false;
        reload = Run(LoadLastCheckPointDelayed(ReloadAfter));
        var counts = hardwareController[0].perMapStatistics;
        int offerEvery = Math.Min(Param.maxDeathBeforeSkipWindow, Save.overrideMaxDeathBeforeSkipWindow);
        if (offerEvery > 0 && counts.LivesLost % offerEvery == 0) counts.SetLivesLost((ushort)Math.Max(counts.LivesLost - LivesForgiven, 0));
    }

    public static IEnumerator<Wait> LoadLastCheckPointDelayed(float delay)
    {
        if (!mutexLoadLastCheckPoint || !mutexLoadLastCheckPointDelayed) yield break;
        mutexLoadLastCheckPointDelayed = false;
        yield return Wait.Seconds(delay);
        if (!mutexLoadLastCheckPointDelayed) LoadLastCheckPoint();
        mutexLoadLastCheckPointDelayed = true;
    }

    // Drops the planned reload, because the level is left in another way.
    void CancelLevelReload()
    {
        reload.Stop();
        mutexLoadLastCheckPointDelayed = true;
    }

    public static void LoadCheckPoint(Destination dest)
    {
        SaveManager.SaveCheckPoint(dest, true);
        LoadLastCheckPoint();
    }

    /// Revives all heroes and restarts from the last checkpoint.
    public static void LoadLastCheckPoint()
    {
        if (!mutexLoadLastCheckPoint) return;
        mutexLoadLastCheckPoint = false;
        try
        {
            ResurectEveryOne(Vector2.Zero);
            CustomSceneManager.StartLoadingScene(Save.scene ?? ScenesLoader.PlayedScene, true);
            if (ScenesLoader.singleton == null) MyInstance.LoadPlayerEvent(null);
        }
        finally { mutexLoadLastCheckPoint = true; }
    }
}
