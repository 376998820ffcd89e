/// The exit of a level. Heroes who reach it go in. The level is over once all heroes have gone in, or some time after the first one has.
public class TransitionPoint : Behaviour, IChecked
{
    public LoadType type;
    public float transitionDelay = 5;           // seconds that the exit waits for the other heroes
    public float fadeDuration = 0.5f;           // seconds from the end of the wait for the others until the level is left
    public Destination destination = new();
    public bool unspawnPlayer = true;
    public bool endOfLevelStats = true;
    public bool preventStatsResetOnNewMap;
    public bool endsTheGame;                    // the credits roll before the results are shown
    [FxName] public string fxOnArrival = "";    // shown where a hero goes in, in the player's colour

    const float OpeningTime = 0.1f, LingerTime = 4; // seconds after opening; heroes who are here by `OpeningTime` go in only after `LingerTime`, so that they can pick up things nearby

    readonly HashSet<Custom2DController> players = new(), presentAtOpening = new();
    float openedAt;                             // game time
    Routine checkPlayers;
    bool soundEventDone;

    static GlobalGameParam Tuning => GlobalGameParam.singleton;

    public int ArrivalCount => players.Count;

    /// Whether the level has ended, so that this exit no longer waits for heroes.
    public bool HasLevelEnded { get; private set; }

    public override void OnEnabled() => openedAt = Clock.Now;

    public override void OnTriggerEnter(Contact contact) => HandleArrival(contact);
    public override void OnTriggerStay(Contact contact) => HandleArrival(contact);

    void HandleArrival(Contact contact)
    {
        if (contact.Other.Layer != Layers.Player || !contact.Other.GetAbove<Custom2DController>().Is(out var character)) return;
        if (players.Count == 0 && PlayerNetSpawner.IsFriend(character)) return;         // a computer-played friend goes in only after a player
        if (Clock.Now < openedAt + OpeningTime) presentAtOpening.Add(character);
        if (Clock.Now < openedAt + LingerTime && presentAtOpening.Contains(character)) return;
        if (character.GetIsPlayerOrControlled() && players.Add(character)) TransitionPlayer(character, true);
    }

    /// Makes all heroes go in at once, wherever they stand.
    public void SendAllHeroesIn()
    {
        foreach (var hero in PlayerNetSpawner.SpawnedPlayers.ToArray())
            if (players.Add(hero)) TransitionPlayer(hero, true);
    }

    // A character has many colliders. It has left once its body no longer touches the exit.
    public override void OnTriggerExit(Contact contact)
    {
        if (!contact.Other.GetAbove<Custom2DController>().Is(out var character)) return;
        foreach (var body in character.PhysicColComp)
            if (contact.Own.IsTouching(body)) return;
        presentAtOpening.Remove(character);
    }

    public void TransitionPlayer(Custom2DController controller, bool unspawnController)
    {
        EndLevel(host: this);
        if (controller == null || !unspawnController || !unspawnPlayer) return;
        RosterEffects.Show(fxOnArrival, controller.GetRigidPosition(), PlayerUI.GetColorOfPlayer(controller.playerIdInputs));
        PlayerNetSpawner.UnspawnPlayer(controller.playerIdInputs);
    }

    /// Ends the level although nobody has reached the exit. It works even if this object disappears meanwhile.
    public void ForceTransition() => EndLevel(host: GlobalGameplayManager.singleton);

    void EndLevel(Component host)
    {
        PlayerNetSpawner.canSpawnPlayer = false;
        if (checkPlayers.IsSet) return;
        PlayerNetSpawner.EndJoining();
        AllowPause(false);
        checkPlayers = host.Run(WaitForPlayersAndLeave());
    }

    // The HUD outlives the level. If the level ends in another way while this exit waits for heroes, the HUD must allow pausing again.
    public override void OnDestroyed()
    {
        if (checkPlayers.IsSet && !PlayerUI.IsInAdditionalMenu) AllowPause(true);
    }

    static void AllowPause(bool may)
    {
        if (PlayerUI.Current.Is(out var hud)) hud.canPause = may;
    }

    // Waits only for heroes whom players control. Computer-played friends come along by themselves.
    IEnumerator<Wait> WaitForPlayersAndLeave()
    {
        for (float left = transitionDelay; left > 0 && PlayerNetSpawner.PlayedHeroes.Count > 0; left -= Clock.Delta)
        {
            if (left <= Tuning.game_Map_Exit_duration) PlaySoundOnce();
            yield return Wait.NextFrame;
        }
        HasLevelEnded = true;
        PlaySoundOnce();
        yield return Wait.Seconds(fadeDuration);
        AllowPause(true);
        StatisticsManager.DebugLogAllDataPerMap();
        if (preventStatsResetOnNewMap) StatisticsManager.NoPerMapDataResetOnNextLoading = true;
        if (endOfLevelStats && Tuning.endOfLevelScore) EndOfLevelStats.EndOfLevel(Leave);
        else Leave();
    }

    void PlaySoundOnce()
    {
        if (!soundEventDone) Audio.Fire(Tuning.game_Map_Exit);
        soundEventDone = true;
    }

    void Leave()
    {
        TavikDebug.DebugLog("Try load next checkpoint for level : " + Scenes.Active.Name);
        if (type == LoadType.PlayAgain) PlayerNetSpawner.LoadLastCheckPoint();
        else if (endsTheGame && TryRollCredits()) return;       // the results are shown after the credits
        else if (type == LoadType.GoBackMenu || !TryShowEndOfLevel()) LevelLaunch.ReturnToTitle();
    }

    static bool TryRollCredits()
    {
        if (!PlayerUI.Current.Is(out var hud) || !hud.HasMenu(AdditionalMenuData.AdditionalMenuType.Credits)) return false;
        if (GlobalGameplayManager.singleton.adventureBehavior.Is(out var adventure)) adventure.SaveWin();
        hud.HideUI(null);
        hud.EnableAdditionalMenu(AdditionalMenuData.AdditionalMenuType.Credits, true, true, false, static () =>
        {
            if (PlayerUI.GetCurrentAdditionalMenu is not CreditsMenuUI credits) return;
            credits.OpenMenuFrom = CreditsMenuUI.MenuSource.LastLevel;
            Audio.Fire(credits.openCreditSoundEvent);
        });
        return true;
    }

    // Returns false if the HUD has no such menu.
    bool TryShowEndOfLevel()
    {
        if (GlobalGameplayManager.singleton.adventureBehavior.Is(out var adventure)) adventure.DisplayEndOfLevelMenu(destination, true, false, true);
        return PlayerUI.IsInAdditionalMenu;
    }

    public IEnumerable<Mistake> SetupMistakes()
    {
        if (Get<Collider>() != null && !this.HasTrigger()) yield return new(nameof(Collider), "is solid, so nobody can go in: make it a trigger");
    }
}
