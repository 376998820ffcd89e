using static AchievementName;

/// Finds out what players have achieved. The game only queues the names worth checking; they are checked and reported to the platform one by one.
public class AchievementManager : SingletonNoEdit<AchievementManager>
{
    const float CheckInterval = 1.5f, ProgressInterval = 10;    // real seconds between two checks; between two reports of progress

    static readonly AchievementName[] achievementLevelTocheck =
        [SC1Complete, SkullCanyonCompleted, TaoistTempleCompleted, UnderworldCompleted, FlammingMountainCompleted, GameEnding, KillLadyWithe, Undying, SpeedRun];

    static bool achievementCheckOk;

    readonly List<AchievementName> nextAchievementToCheck = new();
    readonly HashSet<AchievementName> checkedEarly = new();     // already checked when they were queued, because their moment may pass before their turn comes
    AchievementCheckerBase checker;
    double checkStartTime, TimeReference;

    public static bool InitDone => singleton != null && singleton.checker != null;

    public static AchievementCheckerBase Current
    {
        get
        {
            Init();
            return InitDone ? singleton.checker : null;
        }
    }

    static AchievementSaveData Record => SaveManager.GetSavedData().AchievementSaveData;
    static bool IsDemoMode => GlobalSettingsInfo.singleton.Is(out var settings) && settings.demoMode;
    static bool MayCheck => !IsDemoMode && PlatformManager.InitDone() && PlatformManager.Current.IsStartOK();

    public static void Init()
    {
        if (!App.IsPlaying) return;
        if (!InitDone)
        {
            var manager = new SceneObject("AchievementManager").Add<AchievementManager>();
            Scenes.KeepForever(manager.Object);
            manager.checkStartTime = Clock.WallTime;
            manager.checker = manager.Object.Add<AchievementCheckerAndroid>();
            TavikDebug.LogPlatform("init checker ");
            manager.checker.Init(manager.AchievementCheckerInitDone);
        }
        singleton.TimeReference = Clock.WallTime;
    }

    public void AchievementCheckerInitDone(bool initOk)
    {
        achievementCheckOk = initOk;
        if (initOk) TavikUtility.RunWhenTrue(this, CheckAllAchievementsStatus, static () => SaveManager.InitDone);
        else TavikDebug.DebugLogError("Achievement checker disabled");
    }

    /// For game code: does nothing when there is no manager.
    public static void Check(AchievementName name, Custom2DController controller = null)
    {
        if (singleton != null) singleton.CheckAchievementsStatusByName(name, controller);
    }

    public void CheckAchievementsStatusByName(AchievementName name, Custom2DController controller)
    {
        if (MayCheck) Enqueue(name, mustJudge: DataOf(name)?.achievement is { isOneShoot: true });
    }

    /// Checks all achievements of a level's end now, so that the next save contains them. The platform is told later, one by one.
    public void CheckEndLevelAchievement()
    {
        if (!MayCheck || checker == null) return;
        foreach (var name in achievementLevelTocheck) Enqueue(name, mustJudge: true);
    }

    void Enqueue(AchievementName name, bool mustJudge)
    {
        if (nextAchievementToCheck.Contains(name)) TavikDebug.LogPlatform("achievement already in pending list");
        else nextAchievementToCheck.Add(name);
        if (!mustJudge) return;
        checkedEarly.Add(name);
        CheckCondition(DataOf(name));
    }

    public override void OnFrame()
    {
        if (nextAchievementToCheck.Count == 0 || checker == null || !SaveManager.InitDone || Clock.WallTime - checkStartTime <= CheckInterval) return;
        checkStartTime = Clock.WallTime;
        var name = nextAchievementToCheck[0];
        nextAchievementToCheck.RemoveAt(0);
        TavikDebug.LogPlatform("Remove achievement");
        bool isJudged = checkedEarly.Remove(name);
        if (DataOf(name) is { } data) CheckAndReport(data, mayJudge: !isJudged);
        else TavikDebug.DebugLogError("Achievement " + name + " NotFound");
    }

    public void CheckAllAchievementsStatus()
    {
        if (!MayCheck || !GlobalParam.AchievementList.Is(out var list)) return;
        foreach (var data in list.GetAllAchievements()) CheckAndReport(data, mayJudge: data.achievement != null && !data.achievement.isOneShoot);
    }

    static AchievementData DataOf(AchievementName name) => GlobalParam.AchievementList.Is(out var list) ? list.GetAchievement(name) : null;

    void CheckAndReport(AchievementData data, bool mayJudge)
    {
        TavikDebug.LogPlatform("achievement unique name : " + data.uniqueName);
        if (Record.IsSent(data))
        {
            TavikDebug.LogPlatform("Achievement " + data.uniqueName + " is unlocked on platform");
            return;
        }
        if (Record.IsDone(data)) TavikDebug.LogPlatform("Achievement " + data.uniqueName + " is unlocked on save but not on platform. Sending to platform.");
        else if (mayJudge) CheckCondition(data);
        if (Record.IsDone(data)) checker.Unlock(data, AchivementUnlocked(Record, data));
    }

    static void CheckCondition(AchievementData data)
    {
        if (data is null || Record.IsDone(data) || !data.achievement.Is(out var condition) || condition.IsComplete) return;
        try
        {
            if (!condition.CheckIsCompleted()) return;
            Record.SetDone(data, false);
            TavikDebug.LogPlatform("Achievement " + data.uniqueName + " should be unlocked");
        }
        catch (Exception error) { TavikDebug.DebugLogException(error, condition); }
    }

    /// Unlocks an achievement without checking its condition.
    public static void Unlock(AchievementData data, bool forceSave)
    {
        if (IsDemoMode || !Current.Is(out var checker) || !achievementCheckOk) return;
        Record.SetDone(data, forceSave);
        checker.Unlock(data, AchivementUnlocked(Record, data));
    }

    public static Action<bool> AchivementUnlocked(AchievementSaveData record, AchievementData data) => isAccepted =>
    {
        if (isAccepted) record.SetSent(data, false);
    };

    public Action<bool> Nothing() => static _ => { };

    public bool NeedSendProgression()
    {
        if (Clock.WallTime - TimeReference <= ProgressInterval) return false;
        TimeReference = Clock.WallTime;
        return true;
    }

    public void PrintList()
    {
        foreach (var name in nextAchievementToCheck) TavikDebug.DebugLog("achievement in list : " + name);
    }
}
