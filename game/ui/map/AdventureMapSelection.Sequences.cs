using Tavik.Visual;

// Steps that take time: opening the map, leaving it, and entering a level. All run in real time, as the game may be paused.
public partial class AdventureMapSelection
{
    const float EntryTime = 1, SubLevelFadeTime = 0.5f, CursorHideDelay = 0.25f; // real seconds
    const float LeavingFadeFactor = 4, LaunchFadeFactor = 3.5f;                  // time to wait before the map closes, and before a level starts, as multiples of `loadingFadeTime`
    const int FramesBeforeExit = 15;
    const float BackgroundDistance = 10;

    /// Whether the map has finished opening, and players can choose a level now.
    public bool AcceptsInput => effectiveInitDone && !disableUpdate && !currentlyLoadingLevel;

    public IEnumerator<Wait> EffectiveInitMenu()
    {
        yield return Wait.RealSeconds(EntryTime);
        Audio.Fire(openMenuSound, Object);
        if (OpenMenuFrom != MenuSource.UnlockScroll) LockCamera(true);
        switch (OpenMenuFrom)
        {
            case MenuSource.UnlockScroll:
                SendScriptEvent(unlockScrollFSMEvent);
                break;
            case MenuSource.FinishLevel:
                disableUpdate = canChangeLevel = true;
                SendScriptEvent(finishLevelFSMEvent);
                break;
            default:
                if (!currentlyLoadingLevel && !mapDescriptionOpen) EnableSelectionMenu();        // players may already have opened a page
                break;
        }
        if (OpenMenuFrom != MenuSource.MainMenu && ArtSettingScene.Current.Is(out var scene)) scene.backgroundDistance = BackgroundDistance;
        if (OpenMenuFrom is not (MenuSource.MainMenu or MenuSource.ScrollMenu or MenuSource.SkinMenu)) Audio.Fire(gameMenuMusic);
        effectiveInitDone = true;
    }

    void SendScriptEvent(string happening)
    {
        if (fsmRef != null) fsmRef.Send(happening);
    }

    void LockCamera(bool locks)
    {
        if (allWorldInfos.Length > 0 && allWorldInfos[selectedWorld].worldLockCam.Is(out var frame)) Activable.Set(frame, locks);
    }

    public IEnumerator<Wait> BackToPreviousMenu()
    {
        FadeAway();
        if (OpenMenuFrom == MenuSource.FinishLevel) fadeOnExit = false;
        yield return Wait.For(WaitForFadeOut(LeavingFadeFactor));
        Audio.Fire(closeMenuSound, Object);
        switch (OpenMenuFrom)
        {
            case MenuSource.MainMenu:
                EffectiveBackToMainMenu();
                break;
            case MenuSource.UnlockScroll:
                PauseManager.ResumeGame(true);
                break;
            case MenuSource.PauseMenu or MenuSource.FinishLevel or MenuSource.SkinMenu or MenuSource.ScrollMenu:
                PauseManager.ResumeGame(true);
                LevelLaunch.ReturnToTitle();
                break;
        }
        for (int i = 0; i < FramesBeforeExit; i++) yield return Wait.NextFrame;
        Exit();
    }

    // Waits for the fade. Any press shortens the wait, but the screen still goes black first.
    static IEnumerator<Wait> WaitForFadeOut(float fades)
    {
        float fade = Tuning.loadingFadeTime;
        bool isHurried = false;
        yield return Wait.NextFrame;            // or the press that started the fade would also shorten it
        for (float elapsed = 0; elapsed < fade * (isHurried ? 1 : fades); elapsed += Clock.UnscaledDelta)
        {
            yield return Wait.NextFrame;
            isHurried |= Input.AnyPressed();
        }
    }

    void FadeAway()
    {
        UIMessagesManager.HideMessage(remainingFindsMessage);       // it would cover the next page
        if (menuGameObject == null) return;
        menuFadeOutCoroutine.Stop();
        menuFadeOutCoroutine = Run(FadeOutMenu());
    }

    public IEnumerator<Wait> EffectiveLoadLevel(Destination start)
    {
        if (PlayerCamera.singleton.Is(out var camera)) camera.FadeInCamera();
        if (mapDescriptionAnimator != null) mapDescriptionAnimator.Play("Close");
        FadeAway();
        if (isSelectingSubLevel) Run(FadeCanvasGroup(subLevelCanvasGroup, 0, Tuning.loadingFadeTime));
        mapDescriptorCancelButton.SetActive(false);
        yield return Wait.For(WaitForFadeOut(LaunchFadeFactor));

        PauseManager.ResumeGame(true);
        if (start.checkpointID > 0 && LevelLaunch.IsContinuePoint(start)) LevelLaunch.Continue();
        else LevelLaunch.Start(start);
        Audio.Fire(closeMenuSound, Object);
        fadeOnExit = false;
        Exit();
    }

    // ---- small fades

    public IEnumerator<Wait> DisableSelectionCursor()
    {
        yield return Wait.RealSeconds(CursorHideDelay);
        if (selectionCursorVFXAnimator != null) selectionCursorVFXAnimator.Object.Active = false;
    }

    public IEnumerator<Wait> CrossFadeSubLevelMenu(bool isOpenningSubLevelMenu)
    {
        subLevelCanvasGroup.takesInput = worldInfos.takesInput = false;
        Run(FadeCanvasGroup(subLevelCanvasGroup, isOpenningSubLevelMenu ? 1 : 0, SubLevelFadeTime));
        yield return Wait.For(FadeCanvasGroup(worldInfos, isOpenningSubLevelMenu ? 0 : 1, SubLevelFadeTime));
        subLevelCanvasGroup.takesInput = worldInfos.takesInput = true;
        if (!isOpenningSubLevelMenu) subLevelContainer.Object.Active = false;
    }

    public IEnumerator<Wait> FadeCanvasGroup(CanvasGroup group, float alphaTarget, float duration) =>
        TavikAnimation.FadeAlpha(group, group.alpha, alphaTarget, duration, realTime: true);
}
