// Texts and numbers on the screen: a line for each player, the rank, and the totals. The coins are counted up, then each success is celebrated.
// A screen may leave out any of its texts and pictures.
public partial class AdventureEndOfLevel
{
    const float CountingDelay = 0.5f, PurseFlightTime = 0.7f;                   // real seconds
    const float LatePressTime = 0.5f;           // real seconds after the last number in which a press was still meant to hurry the counting
    static readonly TimeSpan skippedTime = TimeSpan.FromSeconds(10000);         // a skipped level is graded as if it had taken this long

    public Transform levelStatUIParent;
    public SceneObject levelStatUIPrefab;
    public Transform[] LevelStatRankingPos = [];        // one for each place, the best player's first
    [I2Term] public string playerTerm = "", targetTimeTerm = "", bestTimeTerm = "";

    public Color[] rankColor = [];                      // by rank
    public Sprite[] rankImage = [];
    public Sprite diamondRankImage;
    public Image globalRankImage, phase1RankImageNormal, phase1RankImageCartoon;
    public SceneObject phase1RankObjectNormal, phase1RankObjectCartoon;
    public Image[] rankLadder = [];                     // from rank C up to the diamond
    // Overridden in content/menus/levelend/ResultSheets.cs.
    public Color unreachedRankColor = Color.White;
    public float reachedRankScale = 1;

    public SceneObject globalCoin;
    public Text globalCoinText, globalDeathText, globalKillText;
    public Text mobileTitleText, mobileTimeText, mobileBestTimeText, mobileTargetTimeText, mobileCoinText, mobileCoinTextV2, mobileKeyCountText, scrollCountText;
    public SceneObject mobileScrollLock, mobileKeyLocked, mobileKeyUnlocked;
    public Text purseText, purseGainText;               // coins to spend; coins gained on this visit to the level
    public Animator mobileCoinAnimator, mobileTimeAnimator, mobileKeyAnimator, scrollAnimator, purseAnimator;       // each plays when it is switched on

    public float mobileStatElementDuration = 0.05f;     // real seconds per coin
    public float mobileStatSucessDuration = 1;          // real seconds for which the screen celebrates each success, such as finding all coins
    [AudioEvent] public string scoreCoinStart = "UI_Menu_Score_Coin_Start", scoreCoinStop = "UI_Menu_Score_Coin_Stop", scoreCoinWin = "UI_Menu_Score_Coin_Stop_Win";
    [AudioEvent] public string scoreTimeWin = "UI_Menu_Score_Time", scoreScrollWin = "UI_Menu_Score_Scroll", purseSound = "";

    bool isKeyCollected, isHurried;             // whether the level's key is in the save; whether a press has ended the counting
    Routine counting;

    /// Whether the numbers are still coming in, or have only just done so.
    public bool IsCounting => counting.IsRunning;

    static int Purse => SaveManager.GetSavedData().savedGameValues.GetAvalaibleCoinsCount();

    public Color GetRankColor(Rank rank) => (uint)rank < rankColor.Length ? rankColor[(int)rank] : Color.White;
    public Sprite GetRankImage() => gotDiamondRank ? diamondRankImage : rankImage[(int)finalRank];

    void MakeStatLines()
    {
        for (int i = 0; i < PlayerNetSpawner.GetHardWarePlayerCount(); i++)
            playerStat[i] = new() { playerStatCmpt = Copy(levelStatUIPrefab, levelStatUIParent).Get<EndOfLevelStatUI>() };
    }

    void UpdateUIValue()
    {
        bool wasSkipped = AdventureBehavior.lastLevelWasSkipped;
        var time = LevelTime.FromSeconds(wasSkipped ? 0 : Adventure.GetElapsedTime());
        ComputePlayersRank(wasSkipped ? skippedTime : time);
        SaveButtonActivate();
        if (PlayerUI.Current.Is(out var hud)) hud.SaveUnlockPlayer();

        FillStatLines(LevelTime.Format(time));
        Write(mobileTimeText, LevelTime.Format(time), totalTimeRank);
        Write(globalDeathText, $"{totalDeathStat:00}");
        Write(globalKillText, $"{PlayerNetSpawner.hardwareController.Sum(static slot => slot.perMapStatistics.TotalEnemiesKilled):00}");
        ShowCoinCount(0);
        ShowRank();
        ShowNextRank(time);
        foreach (var success in new[] { mobileCoinAnimator, mobileTimeAnimator, mobileKeyAnimator, scrollAnimator, purseAnimator }) Enable(success, false);
        if (!Level.Is(out var level)) return;
        Write(mobileTitleText, PlayerUI.GetFormatedLevelName(level, true));
        ShowFinds(level);
        ShowTimes(level);
        InstantiateCharacter();
    }

    static void SaveButtonActivate()
    {
        if (MobileSpecialInputHandler.controlButtonActivate) SaveManager.GetSavedData().savedGameValues.AddPlayerControlButtonActivate();
    }

    void FillStatLines(string time)
    {
        int players = PlayerNetSpawner.GetHardWarePlayerCount();
        for (int place = players; place < LevelStatRankingPos.Length; place++) LevelStatRankingPos[place].Object.Active = false;
        foreach (var stats in GradedPlayers)
        {
            var line = stats.playerStatCmpt;
            int slot = PlayerNetSpawner.PlayerSlots[stats.playerID].index;                       // players keep the number and colour with which they played
            Write(line.playerNameRef, $"{Languages.Translate(playerTerm)} {slot + 1}");
            Write(line.playerDeathRef, $"{stats.DeathCount}", stats.DeathRank);
            Write(line.playerKillRef, $"{stats.KillCount}");
            Write(line.playerCoinsRef, $"{stats.CoinCollected}", stats.CoinsRank);
            Write(line.playerTimeRef, time, stats.TimeRank);
            Show(line.playerRankRef, rankImage[(int)stats.GlobalRank]);
            if (line.playerPlate != null) line.playerPlate.color = PlayerUI.GetColorOfPlayer(slot);
            line.Transform.SetParent(LevelStatRankingPos[stats.rankingPosition], keepWorld: false);
            line.Transform.SetLocal(Vector3.Zero, Quaternion.Identity, Vector3.One);
            line.playerKillHandler.SetActive(players > 1);
            line.Object.Active = players > 1;
        }
    }

    void ShowRank()
    {
        foreach (var image in new[] { globalRankImage, phase1RankImageNormal, phase1RankImageCartoon }) Show(image, GetRankImage());
        bool isRanked = Adventure.IsWholeRun;
        if (globalRankImage != null) globalRankImage.Transform.Parent.Object.Active = isRanked;         // switches the parent, so that the rank's light goes too
        phase1RankObjectNormal.SetActive(isRanked && !isCharacterChild);
        phase1RankObjectCartoon.SetActive(isRanked && isCharacterChild);
        int reached = isRanked ? Rank.C - finalRank + (gotDiamondRank ? 1 : 0) : -1;
        foreach (var (rung, image) in rankLadder.Index())
        {
            if (rung > reached) image.color = unreachedRankColor;
            if (rung == reached) image.Transform.LocalScale = new(reachedRankScale);
        }
    }

    void ShowFinds(LevelDescriptor level)
    {
        globalCoin.SetActive(true);
        Write(globalCoinText, $"{totalCoinsStat}/{level.collectibleCoinCount}");
        Write(mobileCoinText, $"{totalCoinsStat}", GetRank(GetCoinRankValue(totalCoinsStat), false));
        Write(purseText, $"{Math.Max(Purse - Adventure.CoinsOfThisVisit, 0)}");
        Write(purseGainText, Adventure.CoinsOfThisVisit > 0 ? $"+{Adventure.CoinsOfThisVisit}" : "");

        var found = SaveManager.GetSavedData().CollectibleSaveData;
        mobileScrollLock.SetActive(!found.GetMapScrollCollectibleComplete(level.levelName, level.collectibleScrollCount));
        Write(scrollCountText, $"{found.GetMapCollectibleCount(level.levelName, CollectibleData.CollectibleType.Scroll, level.collectibleScrollCount)} / {level.collectibleScrollCount}");
        isKeyCollected = found.GetMapKeyCollectibleComplete(level.levelName, level.collectibleKeyCount);
        mobileKeyUnlocked.SetActive(isKeyCollected);
        mobileKeyLocked.SetActive(!isKeyCollected);
        Write(mobileKeyCountText, $"{found.GetMapKeyCollectibleTotalValue(level.levelName, level.collectibleKeyCount)} / {level.collectibleKeyCount}");
    }

    void ShowTimes(LevelDescriptor level)
    {
        int best = SaveManager.GetSavedData().GetBestLevelTime(level.levelName);
        Write(mobileTargetTimeText, $"{Languages.Translate(targetTimeTerm)} {LevelTime.Format(TargetTime)}");
        Write(mobileBestTimeText, best > 0 ? $"{Languages.Translate(bestTimeTerm)} {LevelTime.Format(LevelTime.FromSeconds(best))}" : "");
    }

    // ---- counting

    IEnumerator<Wait> CountResults()
    {
        yield return WaitUnlessHurried(CountingDelay);
        Audio.Fire(scoreCoinStart, Object);
        for (float elapsed = 0, duration = mobileStatElementDuration * totalCoinsStat; elapsed < duration && !isHurried; elapsed += Clock.UnscaledDelta)
        {
            ShowCoinCount((int)(totalCoinsStat * elapsed / duration));
            yield return Wait.NextFrame;
        }
        ShowCoinCount(totalCoinsStat);
        Audio.Fire(scoreCoinStop, Object);

        if (Level != null && totalCoinsStat == Level.collectibleCoinCount) yield return Celebrate(mobileCoinAnimator, scoreCoinWin);
        if (totalTimeRank == Rank.S && Adventure.IsWholeRun) yield return Celebrate(mobileTimeAnimator, scoreTimeWin);
        if (isKeyCollected) yield return Celebrate(mobileKeyAnimator, scoreScrollWin);
        if (Level != null && Level.collectibleScrollCount > 0 && !mobileScrollLock.Active) yield return Celebrate(scrollAnimator, scoreScrollWin);
        if (Adventure.CoinsOfThisVisit > 0) yield return Wait.For(FillPurse());
        yield return Wait.While(() => phase1Object.Get<Animator>().Is(out var show) && show.State().NormalizedTime < 1);      // the other numbers may still be rolling
        yield return WaitUnlessHurried(LatePressTime);
    }

    // Hurried successes appear together, so they make no sound.
    Wait Celebrate(Animator success, string sound)
    {
        Enable(success, true);
        if (!isHurried) Audio.Fire(sound, Object);
        return WaitUnlessHurried(mobileStatSucessDuration);
    }

    IEnumerator<Wait> FillPurse()
    {
        Enable(purseAnimator, true);
        yield return WaitUnlessHurried(PurseFlightTime);
        Write(purseText, $"{Purse}");
        Audio.Fire(purseSound, Object);
    }

    // Waits for real seconds, or until a press ends the counting.
    Wait WaitUnlessHurried(float seconds)
    {
        float end = Clock.UnscaledNow + seconds;
        return Wait.Until(() => isHurried || Clock.UnscaledNow >= end);
    }

    // Shows all numbers now. Then presses do nothing for a moment, because friends want to read the numbers, and may have pressed to see them too.
    void HurryCounting()
    {
        float rest = GradedPlayers.Count() > 1 ? RestWithFriends : RestAlone;
        (isHurried, restUntil) = (true, Clock.UnscaledNow + rest);
        foreach (var motion in new[] { phase1Object.Get<Animator>(), purseAnimator })
            if (motion != null) motion.Play(motion.State().Hash, start: 1);
        Audio.Fire(Tuning.menu_validateLightSoundEvent);
        promptFade.Stop();
        continuePanel.alpha = PalePromptAlpha;
        promptFade = Fade(continuePanel, 1, rest);
    }

    // Stops the sound of the coins as well, or it would ring on in the next scene.
    void StopCounting()
    {
        if (IsCounting) Audio.Fire(scoreCoinStop, Object);
        counting.Stop();
    }

    void ShowCoinCount(int count) => Write(mobileCoinTextV2, $"{count:00} / {(Level != null ? Level.collectibleCoinCount : "??")}");

    void Write(Text label, string text, Rank? rank = null)
    {
        if (label == null) return;
        label.text = text;
        if (rank is { } earned) label.color = GetRankColor(earned);
    }

    static void Show(Image image, Sprite sprite)
    {
        if (image != null) image.sprite = sprite;
    }

    static void Enable(Animator animator, bool isOn)
    {
        if (animator != null) animator.Enabled = isOn;
    }
}
