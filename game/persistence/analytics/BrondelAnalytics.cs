using static AnalyticsWrapper;

/// Records how the game is played: for how long, with which heroes, and where they are beaten. It never affects the game itself.
public class BrondelAnalytics : SingletonNoEdit<BrondelAnalytics>
{
    public const string UserKey = "MetricsUserID";
    const string TitleScene = CustomSceneManager.c_MainMenuSceneName;
    const float SignInTimeout = 1;              // seconds to wait until the service accepts the user

    /// Seconds played with each hero.
    public struct PlayerTypeData
    {
        public float raskoTime, borrakTime, yestinTime, pellwinTime;

        public void Add(PlayerType hero, float seconds)
        {
            switch (hero)
            {
                case PlayerType.Rasko: raskoTime += seconds; break;
                case PlayerType.Yestin: yestinTime += seconds; break;
                case PlayerType.Borrak: borrakTime += seconds; break;
                case PlayerType.Pellwin: pellwinTime += seconds; break;
            }
        }
    }

    static BrondelAnalytics instance;
    static bool analyticsInitDone;

    public bool useAnalytics;

    bool analyticsOk, endLevelSent;
    float totalGameTime;                        // seconds in all levels
    float gameTime, inCombatTime;               // seconds in this level
    int totalDeadCount;
    PlayerTypeData playerTypeData;

    static bool IsInLevel => CustomSceneManager.CurrentMapType == CustomSceneManager.MapType.GameMap;

    public static bool AnalyticsEnabled() => instance != null && instance.useAnalytics && instance.analyticsOk && AnalyticsWrapper.AnalyticsEnabled();

    public override void OnStart()
    {
        TavikDebug.LogPlatform("Start brondelAnalytics");
        if (useAnalytics) Run(Begin());
        else TavikDebug.LogPlatform("analytics disabled on brondelAnalytics");
    }

    IEnumerator<Wait> Begin()
    {
        instance = this;
        string userId = InitUser();
        TavikDebug.LogPlatform("analytics init starting");
        for (float left = SignInTimeout; Service?.SetUserId(userId) != AnalyticsResult.Ok && !analyticsInitDone; left -= Clock.Delta)
        {
            if (left <= 0)
            {
                TavikDebug.DebugLogError("Analytics not responding, disabled");
                yield break;
            }
            yield return Wait.NextFrame;
        }
        analyticsInitDone = true;
        yield return Wait.NextFrame;

        analyticsOk = true;
        OnStartGame(null);
        EventManager.AddListener(CustomMessage.PlayerDead, OnPlayerDead);
        App.Quitting += OnDisabled;
        TavikDebug.LogPlatform("analytics enabled OK");
    }

    static string InitUser()
    {
        if (StoredSettings.GetText(UserKey) == "")
        {
            StoredSettings.Set(UserKey, $"{Environment.MachineName}-{System.Runtime.InteropServices.RuntimeInformation.ProcessArchitecture}-{Environment.OSVersion.Platform}");
            StoredSettings.Save();
        }
        TavikDebug.LogPlatform("Init analytics user : " + StoredSettings.GetText(UserKey));
        return StoredSettings.GetText(UserKey);
    }

    public override void OnFrame()
    {
        if (!IsInLevel || !ScenesLoader.LoadingFinished || !AnalyticsEnabled()) return;
        if (EnemiesManager.MyInstance.Is(out var enemies) && enemies.GetAllEnemiesCount() > 0) inCombatTime += Clock.Delta;
        gameTime += Clock.Delta;
        totalGameTime += Clock.Delta;
        foreach (var slot in PlayerNetSpawner.hardwareController)
            if (slot.activated) playerTypeData.Add((PlayerType)slot.playerprefabIndex, Clock.Delta);
    }

    public override void OnDisabled()
    {
        if (instance != this) return;
        Report("Session", new("Time", totalGameTime), new("SettingsFPS", SaveManager.GetSavedData().optionsGameValues.fpsTarget), new("GhostEnabled", true));
        (analyticsOk, instance) = (false, null);
        EventManager.RemoveListener(CustomMessage.PlayerDead, OnPlayerDead);
        App.Quitting -= OnDisabled;
    }

    public static void OnStartGame(object param) => Report("game_start");
    public static void OnSkinBought(string skinName) => Report("SkinBought", new AnalyticsData("Skin", skinName));
    public static void OnKeyCollected(string mapName) => Report("KeyCollected", new AnalyticsData("Level", mapName));
    public static void OnTimeBeaten(string levelName) => Report("TimeBeaten", new AnalyticsData("Level", levelName));
    public static void OnAllCoinsCollected(string levelName) => Report("AllCoinsCollected", new AnalyticsData("Level", levelName));

    public static void OnEndLevel()
    {
        if (!AnalyticsEnabled()) return;
        ReportLevel("level_complete", CustomSceneManager.LastLoadedSceneName);
        instance.endLevelSent = true;
    }

    public static void PathEvent(Transform playerTrans)
    {
        if (AnalyticsEnabled()) SendHeatmapEvent("PlayerPath", playerTrans.Position, true, [new("FPS", PerfTracker.FPS), new("Memoire", PerfTracker.RAM)]);
    }

    public static void OnPlayerDead(object param)
    {
        if (!AnalyticsEnabled() || !(param as Custom2DController).Is(out var hero)) return;
        TavikDebug.LogPlatform("analytics player dies");
        SendHeatmapEvent("PlayerDie", hero.Transform.Position, false, null);
        Report("PlayerDie." + LevelName);
        Report("PlayerDie");
        instance.totalDeadCount++;
    }

    public static void OnChangeMap(string currentScene, string nextScene)
    {
        if (AnalyticsEnabled()) instance.ReportMapChange(currentScene, nextScene);
    }

    void ReportMapChange(string from, string to)
    {
        if (!string.IsNullOrEmpty(to))
        {
            if (string.IsNullOrEmpty(from) || from == TitleScene || endLevelSent) ReportLevel("level_start", to);
            else if (to == TitleScene) ReportLevel("level_quit", from);
        }
        if (IsInLevel && gameTime > 0 && to != TitleScene)
        {
            var heroes = playerTypeData;
            Report("LevelEnd." + LevelName, new("LevelTime", gameTime), new("CombatTime", inCombatTime), new("DeathCount", totalDeadCount));
            Report("PlayerTypeRatio." + LevelName, new("RaskoRatio", heroes.raskoTime / gameTime), new("BorrakRatio", heroes.borrakTime / gameTime),
                new("YestinRatio", heroes.yestinTime / gameTime), new("PellwinRatio", heroes.pellwinTime / gameTime));
        }
        (endLevelSent, inCombatTime, gameTime, totalDeadCount, playerTypeData) = (false, 0, 0, 0, default);
    }

    static void ReportLevel(string name, string scene) => Report(name, new AnalyticsData("level_name", scene ?? ""));

    static void Report(string name, params AnalyticsData[] data)
    {
        if (AnalyticsEnabled()) SendEvent(name, data);
    }
}
