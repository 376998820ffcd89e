// A player joins with a press, looks through the free heroes and takes one. Holding the button that changes heroes leaves the game.
public partial class PlayerNetSpawner
{
    const float LeaveHoldTime = 2;                              // seconds
    public const float BrowseInterval = 0.2f;                   // least seconds before a player can go on to the next hero
    public const float BrowseTilt = 0.9f;                       // how far the stick must be pushed to go on to another hero, as a share of its full tilt

    /// Whether Start was pressed to join, not to pause.
    public static bool IsStartPressedToJoin => MyInstanceOnlyGet.Is(out var roster) && roster.firstPlayersAlreadySpawned && Param.enableCoop
        && Array.Exists(hardwareController, static slot => (!slot.activated || slot.isAI || slot.IsJoining) && slot.Player.Pressed(ActionId.Start));

    void LetPlayersJoinOrLeave()
    {
        foreach (var slot in hardwareController)
        {
            var player = slot.Player;
            if (slot.isAI && slot.activated)
            {
                if (Param.enableCoop && IsCallingToJoin(player)) TakeOverFriend(slot);
            }
            else if (slot.activated)
            {
                bool wishedToLeave = slot.heldToLeaveFor >= LeaveHoldTime;
                slot.heldToLeaveFor = player.Held(ActionId.Change_Player) ? slot.heldToLeaveFor + Clock.UnscaledDelta : 0;
                if (slot.heldToLeaveFor >= LeaveHoldTime && !wishedToLeave)
                {
                    DesactivateHardware(slot.index, false, true);
                    slot.hasLeft = !slot.activated;
                }
            }
            else if (Param.enableCoop && IsCallingToJoin(player))
            {
                slot.SetActive(true);
                slot.respawnInfo.firstSpawnRoutine = Run(NewPlayerChooseCharacter(player));
            }
            else slot.untouchedFor = slot.HasDevice && !slot.IsTouched ? slot.untouchedFor + Clock.Delta : 0;
        }
    }

    static bool IsCallingToJoin(InputPlayer player) => player == newcomer || player.Pressed(ActionId.Start) || PressesJump(player);

    // The button that confirms in menus counts too: players may have moved jump to another one.
    static bool PressesJump(InputPlayer player) => player.Pressed(ActionId.Jump) || player.Pressed(ActionId.MenuValidate);

    public IEnumerator<Wait> NewPlayerChooseCharacter(InputPlayer player)
    {
        var slot = hardwareController[player.Id];
        slot.firstChooseIndex = -1;
        Audio.Fire(PlayerUI.UI_PlayerInfo_Enter);
        float timeSinceLastMove = 0, untouchedFor = 0;
        bool willSpawnSoon = false;
        while (true)
        {
            yield return Wait.NextFrame;                        // skips the press that started the joining
            if (!canSpawnPlayer && !CinematicManager.isInCinematic || slot.spawnedPlayer != null) break;       // a cutscene only interrupts the choice
            if (PauseManager.IsPaused || CinematicManager.isInCinematic || AtLeastOnePlayerTryingToControlNpc()) continue;
            PlayerUI.SetPlayerInfoVisibility(true, false);
            if (!isPlayerAvailable(slot.firstChooseIndex))
            {
                willSpawnSoon = false;
                OfferHero(slot, ChooseAvailablePlayerId());
                if (slot.firstChooseIndex == -1 && TryJoinAsStandIn(slot)) break;
            }
            PlayerUI.SetPlayerPreChoosed(slot.firstChooseIndex, slot.index);
            if (!willSpawnSoon)
            {
                timeSinceLastMove += Clock.Delta;
                if (timeSinceLastMove > BrowseInterval && BrowseHeroes(slot)) timeSinceLastMove = 0;
                untouchedFor = slot.IsTouched ? 0 : untouchedFor + Clock.Delta;
                willSpawnSoon = slot.firstChooseIndex != -1 && PressesJump(player);
                if (!willSpawnSoon && (player.Pressed(ActionId.MenuCancel) || untouchedFor > InvitationTime))       // a player may have moved jump to the button that cancels
                {
                    CancelJoining(slot);
                    yield break;
                }
            }
            if (willSpawnSoon && TryJoinWithChosenHero(slot)) break;
        }
        WithdrawOfferedHero(slot);
    }

    static void OfferHero(HardwareControllerAndInfo slot, int hero)
    {
        WithdrawOfferedHero(slot);
        slot.firstChooseIndex = hero;
        PreChooseThisPlayer(hero, slot.index, true);
    }

    static void WithdrawOfferedHero(HardwareControllerAndInfo slot)
    {
        ReleaseUnlessTaken(slot.firstChooseIndex);
        slot.firstChooseIndex = -1;
    }

    static bool BrowseHeroes(HardwareControllerAndInfo slot)
    {
        var (player, hero) = (slot.Player, slot.firstChooseIndex);
        float tilt = player.Axis(ActionId.Move_Horizontal);
        if (hero == -1) return false;
        if (player.ShortPressed(ActionId.Change_Player) || tilt > BrowseTilt) OfferHero(slot, GetNextAvailable(hero));
        else if (player.ShortPressed(ActionId.Change_Player_Left) || tilt < -BrowseTilt) OfferHero(slot, GetPreviousAvailable(hero));
        else return false;
        Audio.Fire(PlayerUI.UI_PlayerInfo_Switch);
        return true;
    }

    /// Returns false while the player must wait for a friend to stand on a safe place.
    static bool TryJoinWithChosenHero(HardwareControllerAndInfo slot)
    {
        var friend = FindSafeFriend();
        var stand = friend == null && SpawnedPlayers.Count > 0 ? FindSafePlaceAfterWait(slot) : null;
        if (friend == null && stand is null && SpawnedPlayers.Count > 0) return false;
        var place = friend != null ? Footing.Beside(friend) : stand ?? Footing.Near(GetRespawnPosition(CameraMiddle).Flat());
        if (!SpawnHero(slot, slot.firstChooseIndex, place).Is(out var hero)) return true;
        Audio.Fire(PlayerUI.UI_PlayerInfo_Select);
        RosterEffects.SendLightFromPortrait(slot.playerprefabIndex, slot, place);
        if (friend != null) ApplyFromOtherState(hero, friend);
        GiveEnemyTo(hero);
        return true;
    }

    static Custom2DController FindSafeFriend() => SpawnedPlayers.Find(static friend => friend != null && friend.IsOnSafePlace(true, false) && !ClimbsLedge(friend));

    // Call it in each frame in which no friend stands safely. At first it returns null; after a while, it returns a safe place on screen, if there is one.
    static Vector2? FindSafePlaceAfterWait(HardwareControllerAndInfo slot) => (slot.respawnInfo.timeWaitingForFriend += Clock.Delta) > LastSafePlaces.Patience ? LastSafePlaces.FindOnScreen() : null;

    // Whether the friend is pulling himself up onto a ledge. Until he is up, a newcomer beside him would miss the ledge.
    static bool ClimbsLedge(Custom2DController friend) => friend.PlayerController.Is(out var hero) && ChangePlayerData.CornerStateOf(hero) is { IsClimbingLedge: true };

    static void StopJoining(HardwareControllerAndInfo slot)
    {
        slot.respawnInfo.firstSpawnRoutine.Stop();
        WithdrawOfferedHero(slot);
    }

    static void CancelJoining(HardwareControllerAndInfo slot)
    {
        StopJoining(slot);
        slot.SetActive(false);
        PlayerUI.PlayerUIUpdate(false, true);
    }

    /// Sends away players who are still choosing a hero when the level ends: they haven't played in it.
    public static void EndJoining()
    {
        foreach (var slot in hardwareController)
            if (slot.IsJoining) CancelJoining(slot);
    }

    /// Takes a player out of the game. The last player stays, unless `force` is set.
    public static void DesactivateHardware(int id, bool force, bool checkAtLeastOneSpawn)
    {
        if (SlotOf(id) is not { } slot) return;
        TavikDebug.LogNetworkError("Disable :" + id);
        EventManager.SendMessage(id, CustomMessage.ControllerDisconnected);
        if (!force && !slot.isAI && (GetHardWarePlayerCount() <= 1 || checkAtLeastOneSpawn && !IsAtLeastTwoCharacterSpawn())) return;

        if (slot.additiveLockedPlayer) PlayerUI.SetPlayerNotSelectable(slot.playerprefabIndex);
        slot.additiveLockedPlayer = false;
        StopJoining(slot);
        if (slot.spawnedPlayer.Is(out var character))
        {
            if (!character.IsDead) InstanciateSpawnFX(character.GetRigidPosition(), character);
            StatisticsManager.StopCharacterTimer(character);
        }
        UnspawnPlayer(id);
        ReleaseChoice(slot);
        ResetHardwareRespawn(slot);
        slot.isAI = false;
        slot.SetActive(false);
        EventManager.SendMessage(CustomMessage.RefreshPlayerList);
        PlayerUI.PlayerUIUpdate(false, true);
    }
}
