using Tavik.Visual;

/// The screen after a level: the heroes on their podium, the rank, and what they brought home. The level is paused behind it.
public partial class AdventureEndOfLevel : AdditionalMenuUI
{
    public enum PhaseStatus { Phase1 = 0, Phase2 = 1 }

    const float OverlayFadeTime = 0.5f, PromptFadeTime = 0.25f, StatsFadeTime = 0.1f; // real seconds
    const float CurtainCloseTime = 0.2f, CurtainOpenTime = 0.5f;                      // real seconds in which the curtain closes the first time; real seconds for each of its later movements
    const float Phase2InputDelay = 0.05f, Phase2CameraHoldTime = 1;
    const float ReadingTime = 4;                                                // real seconds after which any press closes the screen; before that, presses left over from the fight don't
    const float RestAlone = 0.5f, RestWithFriends = 1.5f;                       // real seconds from the press that ends the counting until the next one may close the screen
    const float PalePromptAlpha = 0.35f;                                        // alpha of the prompt when those seconds begin
    const float FadeOutFactor = 4;                                              // time until the next scene may load, as a multiple of the loading fade

    static readonly Vector3 farAway = new(-25000, -25000, 0);

    public CanvasGroup continuePanel, phase1Ui, levelStatsCanvas;
    public CanvasGroup curtain;                 // hides the cuts between the level, this screen and the next one
    public SceneObject phase1Object;            // the first phase of the screen; its animator sets when everything appears
    public SceneObject phase2Object, phase2Menu, phase2CamTarget, phaseTransitionEffect;
    public ArtSetting phase2ArtSettings;
    public ShareManager shareManager;
    public SkeletonGraphic mobileScrollSkelGraphic;
    public string mobileScrollCloseAnim = "Scroll_Menu_ending_OFF";

    [AudioEvent] public string openingSound = "", validationPhase2Sound = "";
    [AudioEvent] public string bronzeMedalSound = "", silverMedalSound = "", goldMedalSound = "", jadeMedalSound = "";
    [AudioEvent] public string bronzeMedalPt2Sound = "", silverMedalPt2Sound = "", goldMedalPt2Sound = "", jadeMedalPt2Sound = "";

    [NotStored] public PhaseStatus phaseStatus;
    [NotStored] public bool canContinue;

    bool isCharacterChild;
    float readUntil, restUntil;
    Routine curtainFade, overlayFade, promptFade;

    static GlobalGameParam Tuning => GlobalGameParam.singleton;
    static AdventureBehavior Adventure => GlobalGameplayManager.singleton.adventureBehavior;
    static LevelDescriptor Level => Adventure.CurrentLevelDescriptor;

    public override void OnWake()
    {
        fadeOnExit = false;                     // the next menu or scene clears the black screen itself
        phase1Object.SetActive(false);
        phase2Object.SetActive(false);
        phaseTransitionEffect.SetActive(false);
        MoveCurtain(1, CurtainCloseTime);
    }

    public override void Init()
    {
        Transform.Position = farAway;
        base.Init();
        MakeWayForResults();
        isCharacterChild = SpecialRules.IsRuleActive(SpecialRules.RuleType.PlayerSubtype);
        OpenResults();
        BrondelAnalytics.OnEndLevel();
        MakeStatLines();
        UpdateUIValue();
        TimeGhostManager.StopRecordAndRun();
        SaveNextLevel();
        CheckTimesAndSendToLeaderboard();
        SaveManager.SaveNormalSave();           // so that players who close the window now keep their record
    }

    // Saves the next level as the place to continue, even if nobody gets as far as the map.
    // After the last level, there is nothing to continue: players choose a level on the map.
    static void SaveNextLevel()
    {
        var next = Adventure.NextMapDestination is { scene.Length: > 0 } following ? following : new() { scene = Scenes.Active.Name };
        var save = SaveManager.GetSavedData().savedGameValues;
        (save.scene, save.checkPointID) = (next.scene, next.checkpointID);
    }

    static void MakeWayForResults()
    {
        PauseManager.PauseGame();
        if (PlayerUI.Current.Is(out var hud)) hud.HideUI(null);
        AnimateInPause(true);
        if (PlayerCamera.singleton.Is(out var camera)) camera.SpecialFadeOutCamera();       // a last cutscene may have left the screen dark
        foreach (var slot in PlayerNetSpawner.hardwareController) slot.perMapStatistics.StopTimerForCharacter();       // so that the podium counts the last hero's time too
        PlayerNetSpawner.UnspawnAllPlayers();
        if (CinematicManager.CameraSwitching.Is(out var switching)) switching.ResetChangesFromTrigger(0);
    }

    static void AnimateInPause(bool inPause)
    {
        ArtSettingManager.SetAnimateShadowUnscaledTimeUse(inPause);
        if (PlayerCamera.singleton.Is(out var camera)) camera.UpdateWhenGameInPause = inPause;
    }

    void OpenResults()
    {
        (canContinue, phaseStatus) = (false, PhaseStatus.Phase1);
        continuePanel.alpha = phase1Ui.alpha = 0;
        phase1Object.SetActive(true);
        phase2Object.SetActive(false);
        phaseTransitionEffect.SetActive(false);
        ChooseCharacterStyle();
        overlayFade = Fade(phase1Ui, 1, OverlayFadeTime);
        MoveCurtain(0, CurtainOpenTime);
        Audio.Fire(openingSound);
    }

    // ---- called by the animation of the first phase

    public void LaunchRankSound() => FireRankSound(jadeMedalSound, goldMedalSound, silverMedalSound, bronzeMedalSound);
    public void LaunchRankSoundPart2() => FireRankSound(jadeMedalPt2Sound, goldMedalPt2Sound, silverMedalPt2Sound, bronzeMedalPt2Sound);

    void FireRankSound(params ReadOnlySpan<string> sounds)
    {
        if (Adventure.IsWholeRun) Audio.Fire(sounds[(int)finalRank], Object);
    }

    public void EnableContinueOnPhase1()
    {
        (canContinue, readUntil) = (true, Clock.UnscaledNow + ReadingTime);
        MenuInput.IgnoreButtonMashing();
        promptFade = Fade(continuePanel, 1, PromptFadeTime);
        counting = Run(CountResults());
    }

    public void CheckAchievement()
    {
        if (Adventure != null) Adventure.ResetCheckpointActivateValue();
        if (!AdventureBehavior.lastLevelWasSkipped && AchievementManager.singleton.Is(out var achievements)) achievements.CheckEndLevelAchievement();
    }

    public void EffectiveChangeToPhase2()
    {
        phaseStatus = PhaseStatus.Phase2;
        phase1Object.SetActive(false);
        phase2Object.SetActive(true);
        menuGameObject = phase2Menu;
        if (phase2CamTarget != null && PlayerCamera.singleton.Is(out var camera)) camera.BlockCameraPositionTo(phase2CamTarget.Transform.Position, Phase2CameraHoldTime);
        TavikUtility.RunAfterWithCoroutine(this, () => canContinue = true, Phase2InputDelay, unscaled: true);
    }

    // ---- what players do

    public override void OnFrame()
    {
        if (!canContinue || Modal.Top != null) return;
        foreach (var player in Input.Players)
        {
            if (player.Pressed(ActionId.MenuValidate))
            {
                if (MenuInput.AcceptsPressOf(player) || Clock.UnscaledNow >= readUntil) ContinueButtonDown();
            }
            else if (player.Pressed(ActionId.Select)) OpenLeaderboardUI();
            else if (!player.Pressed(ActionId.Heavy_Attack)) continue;
            else if (shareManager != null && InGameConfirmWindow.IsPressDeliberate(player)) shareManager.TakeScreenShotAndShare();
            return;
        }
    }

    public void OpenLeaderboardUI()
    {
        if (Level != null && LeaderboardManager.singleton.Is(out var boards)) boards.OpenLeaderboardUI(Level.leaderboardID);
    }

    /// While the numbers are still being counted, this only shows them all.
    public void ContinueButtonDown()
    {
        if (!canContinue || Clock.UnscaledNow < restUntil) return;
        if (phaseStatus == PhaseStatus.Phase1 && IsCounting)
        {
            HurryCounting();
            return;
        }
        canContinue = false;
        Audio.Fire(Tuning.menu_validateMediumSoundEvent);
        menuFadeOutCoroutine = Run(FadeOutMenu());
        if (PlayerCamera.singleton.Is(out var camera)) camera.FadeInCamera();
        MoveCurtain(1, CurtainOpenTime);
        StopCounting();
        if (phaseStatus == PhaseStatus.Phase1) CloseResults();
        Audio.Fire(validationPhase2Sound, Object);
        TavikUtility.RunAfterWithCoroutine(this, LoadNewWorld, Tuning.loadingFadeTime * FadeOutFactor, unscaled: true);
    }

    void CloseResults()
    {
        if (mobileScrollSkelGraphic != null && mobileScrollSkelGraphic.Get<ClipPlayer>().Is(out var scroll)) scroll.Play(mobileScrollCloseAnim);
        if (phase1Object.Get<Animator>().Is(out var show)) show.Enabled = false;
        overlayFade.Stop();
        Fade(levelStatsCanvas, 0, StatsFadeTime);
        Fade(phase1Ui, 0, OverlayFadeTime);
    }

    public override void Exit()
    {
        if (phase2ArtSettings != null) ArtSettingManager.RemoveEffectOfArtSetting(phase2ArtSettings);
        AnimateInPause(false);
        base.Exit();
    }

    void MoveCurtain(float alpha, float seconds)
    {
        curtainFade.Stop();
        curtainFade = Fade(curtain, alpha, seconds);
    }

    Routine Fade(CanvasGroup group, float alpha, float seconds) =>
        group != null ? TavikAnimation.CrossFadeAlphaCanvasGroup(this, group, alpha, seconds, unscaleTime: true) : default;
}
