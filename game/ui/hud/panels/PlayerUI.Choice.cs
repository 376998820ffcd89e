using static PlayerUIData;

// Heroes are chosen on their panels, in the middle of play. Without a HUD, no panels are shown, and no hero counts as locked.
public partial class PlayerUI
{
    public enum CharacterSelectionMode { FreeCharacterSelection = 0, AlwaysSelectNextCharacter = 1 }

    [AudioEvent]
    public const string UI_PlayerInfo_Enter = "UI_PlayerInfo_Enter", UI_PlayerInfo_Enter_Solo = "UI_PlayerInfo_Enter_Solo", UI_PlayerInfo_Exit_Solo = "UI_PlayerInfo_Exit_Solo",
        UI_PlayerInfo_Switch = "UI_PlayerInfo_Switch", UI_PlayerInfo_Select = "UI_PlayerInfo_Select", UI_PlayerInfo_NotUsable = "UI_PlayerInfo_NotUsable";

    public CharacterSelectionMode heroSelectionMode = CharacterSelectionMode.AlwaysSelectNextCharacter;      // set by `UpdateSelectionMode`
    public ControllerUIData[] controllerUIData = [];
    public CanvasGroup charactTutobackground;                   // dims the level while a free hero is pointed out for the first time

    [NotStored] public bool firstcharacterTutoDisplay;
    [NotStored] public int firstcharacterTutoDisplayIndex = -1;

    const float ChosenMarkDelay = 0.2f, UnchosenMarkDelay = 0.1f, TutorialFadeTime = 0.5f, TutorialTime = 4; // seconds

    Routine displayCharactTutoCoroutine, endOfTutorial;

    public static bool PicksAnyHero => instance != null && instance.heroSelectionMode == CharacterSelectionMode.FreeCharacterSelection;

    // Players with buttons for fingers take the hero whom they tap. All others go from one hero to the next.
    void UpdateSelectionMode()
    {
        var mode = HasTouchControls ? CharacterSelectionMode.FreeCharacterSelection : CharacterSelectionMode.AlwaysSelectNextCharacter;
        if (mode == heroSelectionMode) return;
        heroSelectionMode = mode;
        foreach (var panel in playerUIData) panel.ShowWhetherSelectable();
    }

    static ControllerUIData SlotDataOf(int slot) => instance != null && (uint)slot < instance.controllerUIData.Length ? instance.controllerUIData[slot] : null;

    // ---- whether a hero is free, about to be chosen, or taken

    public static bool GetPlayerChoosed(int index) => Panel(index) is { choosed: true };
    public static bool GetPlayerPreChoosed(int index) => Panel(index) is { prechoosed: true };

    public static void SetPlayerPreChoosed(int index, int hardwarePlayerIndex)
    {
        if (Panel(index) is { choosed: false, prechoosed: false } panel) panel.DoAction(PlayerUIData_Acion.PreChoosed);
    }

    public static void SetPlayerNotPreChoosed(int index, int hardwareIndex, bool force)
    {
        if (force || GetPlayerPreChoosed(index)) SetPlayerUiDataNotChoosed(index);
        Show(SlotDataOf(hardwareIndex)?.playerIconPreviewInstance, false);
    }

    /// The panel changes a moment later. During a pause, it changes only after the pause.
    /// If two opposite calls come within that moment, the later one counts.
    public static void SetPlayerChoosed(int index, bool active, int hardwarePlayerIndex)
    {
        if (Panel(index) is not { } panel) return;
        if (active == panel.choosed || !active && !panel.selectable) panel.delayedChoiceMark.Stop();
        else if (!panel.delayedChoiceMark.IsRunning || panel.willShowAsChosen != active) MarkHeroLater(index, active);
        if (SlotDataOf(hardwarePlayerIndex) is not { } signs) return;
        if (active) Show(signs.playerIconPreviewInstance, false);
        else if (signs.playerIconInstance.Is(out var icon) && icon.Active && icon.Transform.Parent == panel.playerIconPos) HideIconLater(hardwarePlayerIndex);
    }

    static void MarkHeroLater(int index, bool chosen)
    {
        var panel = Panel(index);
        panel.delayedChoiceMark.Stop();
        panel.willShowAsChosen = chosen;
        panel.delayedChoiceMark = TavikUtility.RunAfterWithCoroutine(instance, chosen ? () => SetPlayerUiDataChoosed(index) : () => SetPlayerUiDataNotChoosed(index), chosen ? ChosenMarkDelay : UnchosenMarkDelay);
    }

    static void HideIconLater(int slot) => TavikUtility.RunAfter(() => ActivatePlayerUiDataIcon(slot), UnchosenMarkDelay, unscaled: true);

    public static void SetPlayerUiDataChoosed(int index) => Panel(index)?.DoAction(PlayerUIData_Acion.Choosed);
    public static void SetPlayerUiDataNotChoosed(int index) => Panel(index)?.DoAction(PlayerUIData_Acion.NotChoosed);
    public static void ActivatePlayerUiDataIcon(int hardwarePlayerIndex) => Show(SlotDataOf(hardwarePlayerIndex)?.playerIconInstance, false);

    // Nothing to do: on the HUD, the coloured rim around each hero's face already shows who plays him.
    public static void SetPlayerUiDataChoosedIcons(int index, int hardwarePlayerIndex) { }
    public static void SetChoosedPlayerIcons(int index, int hardwarePlayerIndex, bool previewPrefab) { }

    public static void ReinitNotChoosedPlayers()
    {
        for (int hero = 0; hero < Panels.Length; hero++)
            if (PlayerNetSpawner.isPlayerAvailable(hero)) SetPlayerUiDataNotChoosed(hero);
    }

    public static void RemovePlayerIcon(int hardwareIndex)
    {
        Show(SlotDataOf(hardwareIndex)?.playerIconPreviewInstance, false);
        ActivatePlayerUiDataIcon(hardwareIndex);
    }

    // ---- heroes locked in this level

    public static void SetPlayerSelectable(int index) => Panel(index)?.selectable = true;
    public static void SetPlayerNotSelectable(int index) => Panel(index)?.selectable = false;

    public static void SetAllPlayerSelectable()
    {
        foreach (var panel in Panels) panel.selectable = true;
    }

    public static void RemoveNotSelectablePlayers()
    {
        if (!PanelsBelongToHeroes) return;
        foreach (var panel in Panels)
        {
            if (panel.selectable) continue;
            panel.DoAction(PlayerUIData_Acion.NotDead);
            panel.DoAction(PlayerUIData_Acion.NotSelectable);
        }
    }

    // ---- heroes not unlocked in this save

    public static bool PlayerIsLock(int playerIndex) => instance != null && !instance.CanActivePlayerPortrait(playerIndex);

    /// Hides the HUD panels of heroes that aren't unlocked in this save. The first hero's panel always stays.
    public void LockPlayer()
    {
        for (int hero = 1; hero < playerUIData.Length; hero++) HidePlayerPortrait(hero);
    }

    public void SaveUnlockPlayer()
    {
        for (int hero = 1; hero < playerUIData.Length; hero++)
            if (!PlayerIsLock(hero)) SaveManager.GetSavedData().savedGameValues.SavePlayerUnlock(hero, playerUIData.Length);
    }

    // ---- which panels show

    public static void ActivatePlayer(int index, bool active)
    {
        Show(Panel(index)?.gameObjectHandler, active);
        Show(Panel(index)?.PortraitAndGaugesHandler, active);
    }

    public static void ActivatePlayerGraphicHandler(int index, bool active) => Show(Panel(index)?.graphicHandler, active);

    public static void ActivateAllPlayer(bool active, bool refreshAfter)
    {
        for (int hero = 0; hero < Panels.Length; hero++)
            if (!PlayerIsLock(hero)) ActivatePlayer(hero, active);
    }

    public static void CleanAllPlayerUI()
    {
        for (int hero = 0; hero < Panels.Length; hero++) ActivatePlayer(hero, false);
    }

    public void EnablePVPScoreUI(bool enable)
    {
        foreach (var panel in playerUIData) Show(panel.scoreCountHandler, enable);
    }

    // ---- a free hero is pointed out

    /// Points out a free hero. With `displayFirstTimeTutorial`, new players get a tutorial about this:
    /// once in a level, and never in a level that was finished before.
    public void EnablePlayerPortraitCallToAction(int playerIndex, bool displayFirstTimeTutorial)
    {
        var panel = playerUIData[playerIndex];
        if (!panel.choosed) Show(panel.calltoActionPortrait, true);
        if (!displayFirstTimeTutorial || panel.callToActionFirstTimeAnim == null || firstcharacterTutoDisplay || SaveManager.GetSavedData().GetLevelIsDone(AdventureBehavior.LevelName)) return;
        (firstcharacterTutoDisplay, firstcharacterTutoDisplayIndex) = (true, playerIndex);
        panel.callToActionFirstTimeAnim.Active = true;
        endOfTutorial = TavikUtility.RunAfterWithCoroutine(this, DisableFirstTimeCallToAction, TutorialTime);
        if (charactTutobackground == null) return;
        (charactTutobackground.alpha, charactTutobackground.Object.Active) = (0, true);
        FadeTutorial(1, null);
    }

    /// Points out a hero while somebody may take him.
    public void ShowHeroOffer(int hero, bool isOffered)
    {
        var panel = playerUIData[hero];
        if (panel.calltoActionPortrait == null || panel.calltoActionPortrait.Active == isOffered) return;
        if (isOffered) EnablePlayerPortraitCallToAction(hero, displayFirstTimeTutorial: true);
        else
        {
            panel.calltoActionPortrait.Active = false;
            if (firstcharacterTutoDisplayIndex == hero) DisableFirstTimeCallToAction();
        }
    }

    public void DisableAllPlayerPortraitCallToAction()
    {
        foreach (var panel in playerUIData)
            if (!panel.choosed) Show(panel.calltoActionPortrait, false);
    }

    public void DisableFirstTimeCallToAction()
    {
        endOfTutorial.Stop();
        firstcharacterTutoDisplayIndex = -1;
        foreach (var panel in playerUIData) Show(panel.callToActionFirstTimeAnim, false);
        if (charactTutobackground != null) FadeTutorial(0, charactTutobackground.Object);
    }

    void FadeTutorial(float alpha, SceneObject hiddenAtEnd)
    {
        displayCharactTutoCoroutine.Stop();
        displayCharactTutoCoroutine = TavikAnimation.CrossFadeAlphaCanvasGroup(this, charactTutobackground, alpha, TutorialFadeTime, true, hiddenAtEnd);
    }

    // ---- the four buttons of the pause

    public void PlayerOneButtonDown() => AddRemovePlayerFromButton(0);
    public void PlayerTwoButtonDown() => AddRemovePlayerFromButton(1);
    public void PlayerThreeButtonDown() => AddRemovePlayerFromButton(2);
    public void PlayerFourButtonDown() => AddRemovePlayerFromButton(3);

    public void AddRemovePlayerFromButton(int playerIndex)
    {
        if (PlayerNetSpawner.IsHardwareControllerActive(playerIndex))
        {
            var slot = PlayerNetSpawner.hardwareController[playerIndex];
            SetPlayerNotPreChoosed(slot.playerprefabIndex, playerIndex, false);
            if (slot.isAI) PlayerNetSpawner.DismissFriend(slot);
            else PlayerNetSpawner.DesactivateHardware(playerIndex, false, false);
        }
        else PlayerNetSpawner.BringInHeroFor(playerIndex);
        PauseUnPause();
    }
}
