using static PlayerUIData;

// The panels of the heroes follow the roster.
public partial class PlayerUI
{
    const float UPDATE_EVERY = 1;                               // seconds between two looks at the roster
    const float DeadMarkDelay = 1.5f;                           // seconds until the panel shows that its hero was beaten or is back: first, the soul flies up

    public PlayerUIData[] playerUIData = [new(), new(), new(), new()];  // one per hero
    public SceneObject playerIcon;                                      // a template: "P" and a number
    public SceneObject mobileDeathArtSetting;                           // darkens the screen while all heroes are beaten

    [NotStored] public readonly List<bool> choosed = new();     // one per hero: whether the last refresh found somebody on the panel

    readonly List<Vector2> portraitPositions = new();
    float topPortraitScale = 1, otherPortraitScale = 1;

    /// Seconds until the panels are refreshed from the roster.
    public float nextTimePlayerUIUpdate { get; set; }

    static PlayerUIData[] Panels => instance != null ? instance.playerUIData : [];
    static PlayerUIData Panel(int index) => (uint)index < Panels.Length ? Panels[index] : null;
    static bool PanelsBelongToHeroes => GlobalGameplayManager.singleton.Is(out var manager) && manager.IsPlayerUIDeterminedByPrefab();
    static bool IsInterfaceUp => instance != null && instance.interfaceGO != null && instance.interfaceGO.Active;

    // ---- the beginning

    void StartPanels()
    {
        foreach (var panel in playerUIData)
        {
            panel.Init();
            if (panel.gameObjectHandler != null) portraitPositions.Add(panel.gameObjectHandler.Transform.LocalPosition.Flat());
        }
        if (portraitPositions.Count > 1) (topPortraitScale, otherPortraitScale) = (ScaledPart(playerUIData[0]).LocalScale.X, ScaledPart(playerUIData[1]).LocalScale.X);
        MoveControlButtonTo(playerUIData[0]);
        InitSprites();
        teamAttackData.Init();
        if (bossLifeBarInfo.lifeTransform != null) initialBossLifeBarWidth = bossLifeBarInfo.lifeTransform.Get<CanvasRect>().Width;
        for (int slot = 0; slot < controllerUIData.Length; slot++) controllerUIData[slot].Init(slot, playerIcon, Transform);
        if (playerInfo != null) Run(RefreshAndInitPlayerInfoPosition());
    }

    public IEnumerator<Wait> RefreshAndInitPlayerInfoPosition()
    {
        do yield return Wait.NextFrame;
        while (!interfaceGO.ActiveInHierarchy);
        playerInfo.Get<CanvasRect>().Rebuild();
        yield return Wait.NextFrame;
        InitPlayerInfoPosition();
    }

    public void InitPlayerInfoPosition()
    {
        foreach (var panel in playerUIData) panel.SetInitialHandlerPosition();
        if (alwaysHideUI) HideUI(null);
    }

    /// Makes every panel show its hero's own face and an empty power gauge.
    public static void InitSprites()
    {
        for (int hero = 0; hero < Panels.Length; hero++)
        {
            if (!SpecialRules.IsRuleActive(SpecialRules.RuleType.PlayerSubtype)) ShowPortraits(Panels[hero].portraitPicture, Panels[hero].deadPortraitPicture, hero);
            EnablePowerUpBar(true, hero);
            UpdatePowerUpBar(0, hero);
        }
    }

    /// Call it when the first heroes have come into a level.
    public static void ShowPanelsForNewLevel()
    {
        if (instance == null) return;
        for (int hero = 0; hero < Panels.Length; hero++)
        {
            ActivatePlayerGraphicHandler(hero, true);
            Panels[hero].ShowLife(1);
            Panels[hero].DoAction(PlayerUIData_Acion.NotDead);
        }
        ActivateAllPlayer(true, false);
        instance.DisableFirstTimeCallToAction();
        instance.firstcharacterTutoDisplay = false;
        PlayerUIUpdate(true, true);
    }

    // ---- each frame

    void RefreshPanels()
    {
        UpdateSelectionMode();
        if (!PauseManager.IsPaused) UpdatePlayerInfoVisibility();
        UpdateCollectibleInfoVisibility();
        UpdateCheckpointInfoVisibility();
        CheckUpdatePlayerUI();
        ShouldRemovePowerupTutorialUpdate();
        UpdateTimerDisplay();
        if (PlayerNetSpawner.SpawnedPlayers.Count > 0 || IsInAdditionalMenu) Show(mobileDeathArtSetting, false);
    }

    public void CheckUpdatePlayerUI()
    {
        if (PauseManager.IsPaused || CinematicManager.isInCinematic || TimeManager.CurrentTimeScale <= 0 || InfoAlpha <= 0 || !IsInterfaceUp) return;
        if (!PlayerNetSpawner.MyInstance.Is(out var roster) || !roster.firstPlayersAlreadySpawned) return;
        if (nextTimePlayerUIUpdate > 0)
        {
            nextTimePlayerUIUpdate -= Clock.Delta;
            return;
        }
        PlayerUIUpdate(false, true);
        nextTimePlayerUIUpdate = UPDATE_EVERY;
    }

    public static void PlayerUIUpdate(bool forceVisibility, bool reinitPlayerInfoPos)
    {
        if (instance == null) return;
        if (forceVisibility) SetPlayerInfoVisibility(true, false);
        instance.choosed.Clear();
        for (int index = 0; index < Panels.Length; index++)
        {
            var character = CharacterOn(index);
            bool isChosen = PanelsBelongToHeroes ? UpdatePanelFromHero(index, character) : UpdatePanelFromSlot(index, character);
            instance.choosed.Add(isChosen);
            EnablePowerUpBar(isChosen, index);
            if (character == null || !character.IsDead) Show(SlotDataOf(index)?.livesInstance, false);
            if (reinitPlayerInfoPos && Panels[index].portrait.Is(out var portrait)) portrait.color = Color.White.WithAlpha(portrait.color.A);
            Show(Panels[index].scoreCountHandler, false);
        }
        RemoveNotSelectablePlayers();
    }

    // Prefers a living character, because an old body may still lie there when its hero is back.
    static Custom2DController CharacterOn(int panel)
    {
        Custom2DController found = null;
        foreach (var character in PlayerNetSpawner.SpawnedPlayersAndDeadPlayers)
            if (character != null && character.GetIdPlayerUI_ID() == panel && (found == null || found.IsDead)) found = character;
        return found;
    }

    // This method and the next return whether somebody has the panel.
    static bool UpdatePanelFromHero(int index, Custom2DController character)
    {
        if (PlayerNetSpawner.EntryOf(index) is not { } hero) return false;
        bool lives = character != null && !character.IsDead;
        bool isBeaten = character != null && !lives && hero.choosed;            // if `choosed` is off, the hero is free for any player, and only his old body still lies there
        bool isChosen = lives || !isBeaten && hero is { choosed: true, HasLife: true };
        SetPlayerChoosed(index, isChosen, lives ? character.playerIdInputs : hero.controllerIndex);
        SetPlayerDead(index, isBeaten || !hero.HasLife);
        if (!isChosen) Panels[index].ShowLife(isBeaten ? 0 : hero.spawningInfo.lastLifeRatio);
        return isChosen;
    }

    static bool UpdatePanelFromSlot(int index, Custom2DController character)
    {
        ActivatePlayer(index, character != null);
        if (character == null) return false;
        if (!character.IsDead) SetPlayerChoosed(index, true, character.playerIdInputs);
        SetPlayerDead(index, character.IsDead);
        ShowPortraits(character.UIspritePortrait, character.UIspriteDead, index);
        return true;
    }

    // ---- beaten, and back

    /// The panel changes after a while, unless the opposite is asked for before that.
    public static void SetPlayerDead(int index, bool active)
    {
        if (Panel(index) is not { } panel || active == (panel.dead ? !panel.notDeadRoutine.IsRunning : panel.deadRoutine.IsRunning)) return;
        panel.CancelDelayedDeadMark();
        if (active) Show(instance.mobileDeathArtSetting, true);
        if (active && !panel.dead) SetPlayerUiDataDead(index);
        if (!active && panel.dead) SetPlayerUiDataNotDead(index);
        SetPlayerInfoVisibility(true, false);
    }

    public static void SetPlayerUiDataDead(int index) => Panel(index).deadRoutine = DoActionLater(Panel(index), PlayerUIData_Acion.Dead);
    public static void SetPlayerUiDataNotDead(int index) => Panel(index).notDeadRoutine = DoActionLater(Panel(index), PlayerUIData_Acion.NotDead);

    static Routine DoActionLater(PlayerUIData panel, PlayerUIData_Acion action) => TavikUtility.RunAfterWithCoroutine(instance, () => panel.DoAction(action), DeadMarkDelay);

    // ---- the hero who was chosen last

    /// The panel of this hero gets the size that the first panel was built with. All others get that of the second.
    public void UpdatePlayerUIPositions(PlayerType playerType)
    {
        int found = Array.FindIndex(playerUIData, panel => panel.playerType == playerType);
        for (int index = 0; index < portraitPositions.Count; index++)
        {
            var panel = playerUIData[index];
            float scale = index == Math.Max(found, 0) ? topPortraitScale : otherPortraitScale;
            ScaledPart(panel).LocalScale = new(scale, scale, 1);
            if (!PicksAnyHero && panel.switchCharacterButton != null) panel.switchCharacterButton.interactable = index == found;
            panel.SetInitialHandlerPosition();
        }
        if (found == -1) return;
        MoveControlButtonTo(playerUIData[found]);
        Show(playerUIData[found].calltoActionPortrait, false);
        if (firstcharacterTutoDisplay && firstcharacterTutoDisplayIndex == found) DisableFirstTimeCallToAction();
    }

    static Transform ScaledPart(PlayerUIData panel) => panel.gameObjectHandler.Transform.Child(0);

    void MoveControlButtonTo(PlayerUIData panel)
    {
        if (mobileControlButtonFollowPlayer && mobileControlButton != null) mobileControlButton.Transform.Position = panel.gameObjectHandler.Transform.Position;
    }
}
