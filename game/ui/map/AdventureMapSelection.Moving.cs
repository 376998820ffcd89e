// Moving from place to place: the heroes' nutshell flies there, and all captions change to the new place.
public partial class AdventureMapSelection
{
    const float PanelOpenTime = 0.15f;              // real seconds
    const float ArrivalDistanceSquared = 0.1f;      // squared distance

    static readonly int selectionFollowSphereMoveParam = Animator.Hash("Move");

    public SceneObject selectionCursor;
    public SceneObject selectionVFXPrefab, selectionInputCallToActionPrefab;
    public Transform selectionVFXParent;
    public Vector3 selectionVFXScale = Vector3.One;
    public Transform selectionFollowSphere;         // a nutshell with the four heroes in it, which floats above the selected place
    public Animator selectionFollowSphereAnimator;
    public float selectionFollowSpherePosOffset;    // units above the place
    public float selectionFollowSphereSpeed = 1;

    public LocalizedText worldNameTextInfo, levelNameTextInfo;
    public Image levelPicture;
    public SubLevelUIContainer subLevelContainer;
    public CanvasGroup subLevelCanvasGroup;
    public SceneObject scrollLeftArrow, scrollRightArrow;

    [NotStored] public bool isSubLevelContainerOpen;
    Animator selectionCursorVFXAnimator;
    Vector3 selectionFollowSphereTarget;
    Routine selectionDisableCoroutine, waitSoundBossOff, crossFadeUICoroutine;
    bool isBossSoundOn;

    public bool IsSubLevelContainerOpen => isSubLevelContainerOpen;

    void MakeCursor()
    {
        if (selectionVFXPrefab == null) return;
        var light = Copy(selectionVFXPrefab, selectionVFXParent);
        selectionCursorVFXAnimator = light.Get<Animator>();
        if (selectionInputCallToActionPrefab != null) Copy(selectionInputCallToActionPrefab, light.Transform);
    }

    void PlayOnCursor(string state)
    {
        if (selectionCursorVFXAnimator != null) selectionCursorVFXAnimator.Play(state);
    }

    void MoveSelectionSphere()
    {
        if (selectionFollowSphere == null) return;
        bool isShown = !isSubLevelContainerOpen && !mapDescriptionOpen;
        selectionFollowSphere.Object.Active = isShown;
        if (!isShown) return;
        selectionFollowSphereTarget = PlaceAbove(Selected);
        selectionFollowSphere.Position = Blend(selectionFollowSphere.Position, selectionFollowSphereTarget, selectionFollowSphereSpeed * Clock.UnscaledDelta);
        if ((selectionFollowSphereTarget - selectionFollowSphere.Position).LengthSquared() < ArrivalDistanceSquared && selectionFollowSphereAnimator != null)
            selectionFollowSphereAnimator.SetBool(selectionFollowSphereMoveParam, false);
    }

    Vector3 PlaceAbove(LevelInfos level) => level.vfxHolder.PointToWorld(new(0, selectionFollowSpherePosOffset, 0));

    /// Returns whether anything has changed. With `force`, it does everything again even if the place is selected already.
    public bool SelectLevel(int world, int level, bool force = false, bool unlockLevel = false, bool noSound = false)
    {
        if ((uint)level >= allWorldInfos[world].allLevelsInfos.Length || !force && (world, level) == (selectedWorld, selectedLevel)) return false;
        var (before, target) = (Selected, allWorldInfos[world].allLevelsInfos[level]);
        MoveCursor(target);
        ShowCaption(allWorldInfos[world], target);
        if (!isBossSoundOn && !noSound) Sound(target, unlockLevel);
        if (before.HolderAnimator != null) before.HolderAnimator.SetBool(selectedLevelParameter, false);
        if (target.HolderAnimator != null) target.HolderAnimator.SetBool(selectedLevelParameter, true);
        (selectedWorld, selectedLevel) = (world, level);
        ScrollToSelectedWorld();
        selectLevelMouseClick |= Input.Mouse.Held(MouseElement.LeftButton) || IsTouched;
        if (target.Unlocked && Hud != null) (Hud.lastSelectedWorldInMenu, Hud.lastSelectedLevelInMenu) = (world, level);
        return true;
    }

    void MoveCursor(LevelInfos target)
    {
        if (selectionCursor != null) selectionCursor.Transform.Position = target.holder.Transform.Position;
        Selection.Select(target.button.Object);
        if (selectionCursorVFXAnimator != null)
        {
            var light = selectionCursorVFXAnimator.Transform;
            light.SetParent(target.vfxHolder, keepWorld: false);
            light.SetLocal(Vector3.Zero, light.LocalRotation, selectionVFXScale);
            light.Object.Active = target.Unlocked;
            if (!isSubLevelContainerOpen) PlayOnCursor("Start");
        }
        if (selectionFollowSphereAnimator != null) selectionFollowSphereAnimator.SetBool(selectionFollowSphereMoveParam, true);
    }

    void ShowCaption(WorldInfos world, LevelInfos level)
    {
        if (worldNameTextInfo != null) worldNameTextInfo.Term = world.displayedName;
        if (levelNameTextInfo != null)
        {
            levelNameTextInfo.Term = level.displayedName;
            levelNameTextInfo.Object.Active = level.Unlocked;
            if (levelNameTextInfo.Transform.Parent.Get<CanvasRect>().Is(out var page)) page.Rebuild();
        }
        if (levelPicture != null) (levelPicture.texture, levelPicture.Object.Active) = (level.pictures.FirstOrDefault(), level.Unlocked);
        ShowCaptionBadges(level);
        ShowWhyShut(level);
    }

    // While a boss speaks, selecting other places makes no sound.
    void Sound(LevelInfos target, bool unlockLevel)
    {
        if (!unlockLevel && target.Unlocked) Audio.Fire(target.selectLevelSound, Object);
        if (!target.isABoss) return;
        waitSoundBossOff.Stop();
        isBossSoundOn = true;
        waitSoundBossOff = TavikUtility.RunAfterWithCoroutine(GlobalGameplayManager.singleton, () => isBossSoundOn = false, target.bossSoundDuration, unscaled: true);
    }

    public void SelectLevel(SceneObject marker)
    {
        if (marker == null) return;
        foreach (var level in AllLevels)
            if (level.holder == marker) SelectLevel(level.AssociatedWorldIndex, level.index);
    }

    /// Selects the next place, even if it is in the next world or still shut.
    public void SelectNextLevel(bool unlockNext = false)
    {
        if (disableUpdate && !unlockNext || !init || !canChangeLevel || Selected.NextLevel is not { } next) return;
        SelectLevel(next.AssociatedWorldIndex, next.index, unlockLevel: unlockNext);
    }

    public void SelectPreviousLevel()
    {
        if (!disableUpdate && init && Selected.PreviousLevel is { } previous) SelectLevel(previous.AssociatedWorldIndex, previous.index);
    }

    public void SelectNextWorld()
    {
        if (selectedWorld + 1 < allWorldInfos.Length && allWorldInfos[selectedWorld + 1].allLevelsInfos[0].Unlocked) SelectWorld(selectedWorld + 1);
    }

    public void SelectPreviousWorld()
    {
        if (selectedWorld > 0) SelectWorld(selectedWorld - 1);
    }

    // Only changes the selection: the map follows it in the same frame.
    void SelectWorld(int world)
    {
        if (displayMode == MenuMode.HorizontalPanel) Selection.Select(allWorldInfos[world].allLevelsInfos[0].holder);
    }

    public (int world, int level) GetLastLevelUnlocked()
    {
        var last = (0, 0);
        foreach (var level in AllLevels)
            if (level.Unlocked) last = (level.AssociatedWorldIndex, level.index);
        return last;
    }

    public bool IsLevelSelectedTheLastUnlocked() => GetLastLevelUnlocked() == (selectedWorld, selectedLevel);

    // ---- switching the selection on and off

    public void EnableSelectionMenu()
    {
        disableUpdate = isShowSkipped = false;
        EnableButton();
        ShowRemainingFinds();
        selectionCursor.SetActive(true);
        if (isSubLevelContainerOpen || selectionCursorVFXAnimator == null) return;
        selectionCursorVFXAnimator.Object.Active = true;
        PlayOnCursor("Start");
    }

    public void DisableSelectionMenu(bool hideCursor)
    {
        DisableButton();
        if (hideCursor) selectionCursor.SetActive(false);
    }

    public void EnableButton()
    {
        foreach (var level in AllLevels) level.button.interactable = level.Unlocked;
    }

    public void DisableButton()
    {
        foreach (var level in AllLevels) level.button.interactable = false;
    }

    // ---- a place with several levels

    public void OpenSubLevelMenu(SubLevelSet set, MenuSource source)
    {
        if (isSubLevelContainerOpen) return;
        subLevelContainer.Object.Active = true;
        subLevelContainer.UpdateContainer(set, source);
        isSubLevelContainerOpen = true;
        DisableSelectionMenu(hideCursor: true);
        PlayOnCursor("Click");
        selectionDisableCoroutine.Stop();
        selectionDisableCoroutine = Run(DisableSelectionCursor());
        if (isJoystickControllerConnected) Selection.Select(subLevelContainer.SubLevelUIs[0].Object);
        crossFadeUICoroutine.Stop();
        if (source == MenuSource.MainMenu)
        {
            subLevelCanvasGroup.alpha = 0;
            crossFadeUICoroutine = Run(CrossFadeSubLevelMenu(true));
        }
        else (subLevelCanvasGroup.alpha, worldInfos.alpha) = (1, 0);
    }

    public void CloseSubLevelMenu()
    {
        if (!isSubLevelContainerOpen) return;
        isSubLevelContainerOpen = false;
        selectionDisableCoroutine.Stop();
        EnableSelectionMenu();
        Selection.Select(Selected.button.Object);
        Audio.Fire(Tuning.menu_cancelMediumSoundEvent);
        crossFadeUICoroutine.Stop();
        crossFadeUICoroutine = Run(CrossFadeSubLevelMenu(false));
    }

    /// Selects a part of the level and remembers it.
    public void SelectSubLevel(SceneObject entry)
    {
        if (entry == null) return;
        int part = Array.FindIndex(subLevelContainer.SubLevelUIs, each => each.Object == entry);
        eventSystemSubLevelSelected = Math.Max(part, 0);
        Selection.Select(subLevelContainer.SubLevelUIs[eventSystemSubLevelSelected].Object);
    }
}
