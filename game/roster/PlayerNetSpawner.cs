/// The players: up to four, each in a slot of their own, share a pool of heroes. They join and leave in the middle of a level,
/// change heroes, die and come back. There is only one roster; other code uses its static members.
public partial class PlayerNetSpawner : Behaviour
{
    public const int SlotCount = Input.PlayerCount;

    public PlayerAndPrefabs[] defaultPlayers = [];              // the heroes to choose from, in this order
    // Overridden in content/heroes/Roster.cs.
    public float firstLoadingSpawnDelay = 1.5f;                 // seconds between the end of loading and the arrival of the first heroes
    public string fxOnSpawnPlayer = "";                         // shown where a hero appears or leaves

    [NotStored] public bool firstPlayersAlreadySpawned, loadingFinished;

    public static bool normalSpawningBehaviorRunning = true;    // off while a scene has its own way of joining
    public static bool canSpawnPlayer = true;                   // off once a level is over
    public static Action OnPlayerRespawnToRespawnPath, OnActivatedHardwareChanged;

    public static readonly Dictionary<SceneObject, Animator> disabledAnimators = new();     // of the characters in the pool
    public static SceneObject disabledAnimatorsHandler;                                     // parent of the characters' graphics while they wait in the pool

    static PlayerNetSpawner myInstance;
    bool isSetUp;

    public static PlayerNetSpawner MyInstanceOnlyGet => myInstance;

    public static PlayerNetSpawner MyInstance
    {
        get
        {
            if (myInstance == null) myInstance = Scenes.FindFirst<PlayerNetSpawner>();
            return myInstance;
        }
    }

    static GlobalGameParam Param => GlobalGameParam.singleton;
    static GameSaveValues Save => SaveManager.GetSavedData().savedGameValues;
    static bool IsRuleActive(SpecialRules.RuleType rule) => SpecialRules.IsRuleActive(rule);
    static bool IsInState(Custom2DController character, string state) => character.stateMachine != null && character.stateMachine.IsStateActive(state);

    public override void OnWake() => myInstance = this;

    public override void OnEnabled() => ForEachListener(EventManager.AddListener);
    public override void OnDisabled() => ForEachListener(EventManager.RemoveListener);

    void ForEachListener(Action<CustomMessage, Action<object>> join)
    {
        join(CustomMessage.PlayerSpawned, UpdatePlayerList);
        join(CustomMessage.PlayerUnspawned, UpdatePlayerList);
        join(CustomMessage.PlayerTransform, UpdatePlayerList);
        join(CustomMessage.RefreshPlayerList, UpdatePlayerList);
        join(CustomMessage.BeforeSceneLoading, ResetJoining);
        join(CustomMessage.AllScenesLoaded, ResetOnNewMapLoaded);
        join(CustomMessage.EndOfLoading, LoadPlayerEvent);
        join(CustomMessage.CameraInit, PlaceCameraAgain);
    }

    public override void OnStart()
    {
        if (isSetUp || App.IsQuitting) return;
        (isSetUp, myInstance, firstPlayersAlreadySpawned) = (true, this, false);
        if (disabledAnimatorsHandler == null) Scenes.KeepForever(disabledAnimatorsHandler = new("playerAnimatorsHandler"));
        runtimePlayerBlocked = new();
        availablePlayers = [.. defaultPlayers.Where(static hero => hero.adventureAvailable).Select(static hero => new AvailablePlayer { playerPrefabs = hero })];
        RemoveLockedPlayers();
        Input.DevicesRead += ShareDevices;
        Input.PadConnected += OnControllerConnected;
        Input.PadDisconnected += OnControllerDisconnected;
        InitHardwareController(false);
        if (GlobalGameplayManager.singleton.Is(out var manager) && PlayerUI.Current != null) manager.InitComboInfos();
        PlayerUI.PlayerUIUpdate(false, true);
    }

    public override void OnDestroyed()
    {
        Input.DevicesRead -= ShareDevices;
        Input.PadConnected -= OnControllerConnected;
        Input.PadDisconnected -= OnControllerDisconnected;
        if (isSetUp) CancelLevelReload();
    }

    public override void OnFrame()
    {
        if (!isSetUp || !Input.IsReady) return;
        if (!normalSpawningBehaviorRunning || !ScenesLoader.LoadingFinished) return;
        BuriedHeroes.Free();
        Adventure_PlayerSpawning();
        GoBackToMainMenuUpdate();
    }

    public void Adventure_PlayerSpawning()
    {
        if (CanJoinOrLeave) LetPlayersJoinOrLeave();
        if (MayRespawn && firstPlayersAlreadySpawned) UpdateHeroAssignments();
        RefreshPlayerListIfDue();
        GiveSoulsToTheDead();
        LoadPlayersFirstTimeOnThisMapIfNeeded();
    }

    static bool MayRespawn => canSpawnPlayer && !IsRuleActive(SpecialRules.RuleType.NoRespawnSpecialRule) && !CinematicManager.isInCinematic;

    static bool CanJoinOrLeave => MayRespawn && SpawnedPlayers.Count > 0 && !PauseManager.IsPaused;

    public static void ClearPlayerGraphics()
    {
        if (disabledAnimatorsHandler != null) TavikGameObject.DestroyAllChildren(disabledAnimatorsHandler);
    }
}
