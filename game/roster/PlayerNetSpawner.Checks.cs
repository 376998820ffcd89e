// Checks in every frame that no player stays without a hero, no hero is played twice, and no hero is blocked without being played.
public partial class PlayerNetSpawner
{
    const float IdleTime = 300;                                 // seconds without a button press after which the game counts as abandoned

    [NotStored] public float nextBugCheck;                      // seconds until the next check for heroes whom a player has chosen, but who aren't in the level
    float timeWhithoutSameIdCheck, timeSinceNoInputs;

    void UpdateHeroAssignments()
    {
        foreach (var slot in hardwareController)
        {
            if (!slot.activated) continue;
            if (slot.HasLivingCharacter) DropStaleOffers(slot);
            else if (slot.respawnInfo.nothingToDoNext || slot.IsJoining) continue;
            else if (slot.additiveLockedPlayer) ChooseLockedPlayer(slot);
            else ChooseNewPlayer(slot);
        }
        SecurityChecks(true);
        TradeLockedHeroForFreeOne();
        if (!PauseManager.IsPaused) FreeUnplayedHeroes();
    }

    static void DropStaleOffers(HardwareControllerAndInfo slot)
    {
        if (IsInState(slot.spawnedPlayer, StateNames.ChangePlayer)) return;
        for (int hero = 0; hero < availablePlayers.Length; hero++)
            if (availablePlayers[hero] is { Available: false, choosed: false } entry && entry.controllerIndex == slot.index && hero != slot.playerprefabIndex)
                ReleaseThisPlayer(hero);
    }

    /// If two slots have the same hero, or two heroes have the same player, the later hero is taken out of the level.
    public void SecurityChecks(bool checkPlayerprefabIndex)
    {
        if (timeWhithoutSameIdCheck > 0)
        {
            timeWhithoutSameIdCheck -= Clock.Delta;
            return;
        }
        if (checkPlayerprefabIndex) RemoveDoubleHeroes();
        RemoveDoublePlayers();
    }

    static void RemoveDoubleHeroes()
    {
        foreach (var first in hardwareController)
            foreach (var other in hardwareController)
                if (other.index > first.index && PlaysOwnHero(first) && PlaysOwnHero(other) && first.playerprefabIndex == other.playerprefabIndex)
                    EffectiveDestroyPlayer(other.spawnedPlayer);

        static bool PlaysOwnHero(HardwareControllerAndInfo slot) =>
            slot.activated && slot.spawnedPlayer != null && !slot.spawnedPlayer.isControlled && !slot.additiveLockedPlayer;
    }

    void RemoveDoublePlayers()
    {
        var heroes = SpawnedPlayers;
        for (int i = 0; i < heroes.Count; i++)
            for (int k = i + 1; k < heroes.Count; k++)
            {
                if (!IsLivingHero(heroes[i]) || !IsLivingHero(heroes[k]) || heroes[i].playerIdInputs != heroes[k].playerIdInputs) continue;
                TavikDebug.LogNetworkError("Two players same ID : Destroying one of them...");
                EffectiveDestroyPlayer(heroes[k]);
                UpdatePlayerList(null);
                return;
            }

        static bool IsLivingHero(Custom2DController character) => character != null && character.isPlayer && !character.IsDead;
    }

    void FreeUnplayedHeroes()
    {
        if (nextBugCheck > 0)
        {
            nextBugCheck -= Clock.Delta;
            return;
        }
        for (int hero = 0; hero < availablePlayers.Length; hero++)
            if (availablePlayers[hero] is { choosed: true } entry && (entry.controllerIndex == -1 || entry.Available || !IsInLevel(hero) && !IsOnHisWay(hero)))
                ReleaseThisPlayer(hero);
    }

    static bool IsInLevel(int hero)
    {
        foreach (var character in SpawnedPlayersAndDeadPlayers)
            if (character != null && character.UniquePlayerPrefabID == hero) return true;
        return false;
    }

    // Whether the hero will still appear. His player may have to wait a long time until a friend stands still.
    static bool IsOnHisWay(int hero) =>
        SlotOf(availablePlayers[hero].controllerIndex) is { activated: true, respawnInfo: var info } && info.choosePlayerIndex == hero && (info.willRespawnSoon || info.nothingToDoNext);

    /// If nobody touches the buttons, the game pauses. A demo goes back to the title instead.
    public void GoBackToMainMenuUpdate()
    {
        bool isLeftAlone = IsInGameMap && firstPlayersAlreadySpawned && !PauseManager.IsPaused && !PlayerUI.IsInAdditionalMenu && !Input.AnyPressed();
        timeSinceNoInputs = isLeftAlone ? timeSinceNoInputs + Clock.Delta : 0;
        if (timeSinceNoInputs <= IdleTime) return;
        timeSinceNoInputs = 0;
        if (GlobalSettingsInfo.singleton.Is(out var settings) && settings.demoMode)
        {
            PauseManager.ResumeGame(true);
            CustomSceneManager.ReturnToMainMenu();
        }
        else if (!App.IsDevelopment) OpenPause();
    }

    static void OpenPause()
    {
        if (PlayerUI.Current.Is(out var hud)) hud.EffectivePausePlayerUI(false, false);
    }
}
