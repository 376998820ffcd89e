// Friends played by the computer. They sit in slots like players but aren't counted: somebody who plays only with them is still a lone player.
public partial class PlayerNetSpawner
{
    public static bool IsFriend(Custom2DController hero) => hero != null && SlotOf(hero.playerIdInputs) is { isAI: true };

    static bool AnyPlayerLives => PlayedHeroes.Exists(static hero => hero != null && !hero.IsDead);

    /// All players are beaten, and have been for a moment.
    public static bool OnlyFriendsAreLeft => Array.TrueForAll(hardwareController, static slot => !slot.activated || slot.isAI || slot.IsJoining || slot.respawnInfo.timeSinceDead >= DELAY_AFTER_DEATH);

    static bool CanAnyHeroBeChosen
    {
        get
        {
            for (int hero = 0; hero < availablePlayers.Length; hero++)
                if (availablePlayers[hero] is { choosed: false, HasLife: true, locked: false } && !PlayerUI.PlayerIsLock(hero)) return true;
            return false;
        }
    }

    /// Calls a friend played by the computer, who comes as soon as somebody stands where the friend can safely appear.
    /// If a free device waits in this slot, somebody can take the friend over with it.
    public static void BringInHeroFor(int id)
    {
        if (SlotOf(id) is not { activated: false } slot || ChooseAvailablePlayerId() == -1) return;
        slot.SetActive(true);
        slot.isAI = true;
        slot.respawnInfo.timeSinceDead = DELAY_AFTER_DEATH;     // a friend who can't come at once waits like a beaten one
        if (MayRespawn) ReturnToPlayers(slot);
    }

    // Bodies are pooled: somebody else may have played this one before.
    static void AssignPlayer(PlayerControllerCustom hero, HardwareControllerAndInfo slot)
    {
        if (!hero.Get<PlayerIA>().Is(out var brain)) return;
        hero.playerAI = brain;
        if (slot.isAI)
        {
            brain.type = PlayerIA.IAType.Friend;
            brain.InitAI(hero);
        }
        else if (hero.Get<OnSpawnPlayer>().Is(out var setUp) && setUp.forceAI_Adventure) setUp.AdventureAI();
        else brain.Activate(false);
    }

    // A player takes over from the computer and keeps the friend's hero. If the friend hasn't come yet, the player chooses a hero.
    static void TakeOverFriend(HardwareControllerAndInfo slot)
    {
        slot.isAI = false;
        if (slot.spawnedPlayer.Is(out var hero))
        {
            Hand(hero);
            Hand(hero.ControllingPlayer);
            if (hero.stateMachine is ControlledStateMachine { HasRider: true } beast) Hand(beast.playerController);
            if (BodyOf(slot).Is(out var body) && body.TransformationManager.Is(out var forms))
                foreach (var each in forms.Controllers) Hand(each);
        }
        else slot.respawnInfo.firstSpawnRoutine = MyInstance.Run(MyInstance.NewPlayerChooseCharacter(slot.Player));
        if (BodyOf(slot).Is(out var named)) named.UnspawnArrowIcon();       // the arrow still shows the friend's name
        if (PlayerCamera.singleton.Is(out var camera)) camera.RemoveIconOf(slot.spawnedPlayer);
        ResetHardwareRespawn(slot);
        Input.ConsumePresses();                                 // the same press would pause the game too
        Audio.Fire(PlayerUI.UI_PlayerInfo_Select);
        EventManager.SendMessage(CustomMessage.RefreshPlayerList);
        PlayerUI.PlayerUIUpdate(false, true);

        // Gives a body to the player. The hero may have several: his own, a form, an enemy that he steers.
        void Hand(Custom2DController body)
        {
            if (body == null) return;
            if (body.playerAI != null) body.playerAI.Activate(false);
            if (body.inputHandler != null) body.inputHandler.ResetAllInput();
            body.UpdatePlayerInput(slot.index);
        }
    }

    // A beaten friend returns without being asked, but only once all players are back.
    static void RespawnFriend(HardwareControllerAndInfo slot)
    {
        if (AnyPlayerLives && !Array.Exists(hardwareController, static each => each is { activated: true, isAI: false, HasLivingCharacter: false })) ReturnToPlayers(slot);
    }

    static void ReturnToPlayers(HardwareControllerAndInfo slot)
    {
        if (GetNextAvailable(-1) is var hero && hero == -1 || !FindSafeFriend().Is(out var friend)) return;
        slot.respawnInfo.choosePlayerIndex = hero;
        Reserve(hero, slot, ReservationTime);
        if (ReturnBeside(friend, slot)) RosterEffects.SendLightFromPortrait(slot.playerprefabIndex, slot, slot.spawnedPlayer.GetRigidPosition());
    }

    // Call it when no hero is left for beaten players. If souls can't be revived, one friend goes home, and a player can carry on as the friend's hero.
    // If no friend went home, players with friends would run out of heroes sooner than players without.
    static bool SendFriendHome()
    {
        if (!DifficultyMode.HiddenDeadSouls() || Array.FindLast(hardwareController, static slot => slot is { activated: true, isAI: true, HasLivingCharacter: true }) is not { } friend) return false;
        DesactivateHardware(friend.index, false, false);
        friend.gaveUpHero = true;
        return true;
    }

    /// Sends a friend home because a player wants it. After the last one, friends who gave up their heroes stay away too.
    public static void DismissFriend(HardwareControllerAndInfo friend)
    {
        DesactivateHardware(friend.index, false, false);
        if (Array.Exists(hardwareController, static slot => slot is { activated: true, isAI: true })) return;
        foreach (var slot in hardwareController) slot.gaveUpHero = false;
    }

    // Brings back friends who gave up their heroes. Runs when a level starts, and when it starts again after a defeat.
    static void BringBackFriends()
    {
        foreach (var slot in hardwareController)
        {
            if (!slot.gaveUpHero) continue;
            slot.SetActive(true);
            slot.isAI = true;
        }
    }

    // Whether the game is over although friends still stand: all players are beaten, no hero is free, and nobody is about to come back.
    // Friends must also have failed to revive a soul in time, unless there is none that they could revive.
    static bool AreFriendsHelpless()
    {
        const float patience = 25;                              // seconds that beaten players wait for help before the game can be over
        return !AnyPlayerLives && !CanAnyHeroBeChosen
            && !Array.Exists(hardwareController, static slot => slot.activated && slot.respawnInfo is { willRespawnSoon: true, timeWaitingForFriend: < patience }) && !DeadSouls.Exists(static soul => soul.IsBeingRevived)
            && (!DeadSouls.Exists(static soul => soul.CanBeRevived) || Array.TrueForAll(hardwareController, static slot => !slot.activated || slot.isAI || slot.respawnInfo.timeSinceDead > patience));
    }
}
