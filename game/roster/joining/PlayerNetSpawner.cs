/// Who plays: up to four heroes on their controllers.
// later: joining, leaving, spawning and dying.
public class PlayerNetSpawner : Behaviour
{
    static PlayerNetSpawner instance;

    public static List<Custom2DController> SpawnedPlayers { get; } = new();
    public static List<Custom2DController> DeadPlayers { get; } = new();
    public static List<SceneObject> DeadSouls { get; } = new();
    public static List<Custom2DController> EmptyControlledAndWaitingControllableControllers { get; } = new();
    public static readonly Dictionary<SceneObject, Animator> disabledAnimators = new();
    public static SceneObject disabledAnimatorsHandler;         // under which they wait
    public static HardwareControllerAndInfo[] hardwareController = [new(), new() { index = 1 }, new() { index = 2 }, new() { index = 3 }];
    public static readonly AvailablePlayer[] availablePlayers = [new(), new(), new(), new(), new()];
    public static bool canSpawnPlayer;
    public static int ActiveHardwareCount { get; set; }
    public static List<HardwareControllerAndInfo> ActiveHardwareController { get; } = new();       // later: those that have joined
    public static List<Custom2DController> SpawnedPlayersAndDeadPlayers { get; } = new();
    public static Action OnPlayerRespawnToRespawnPath;
    public static bool normalSpawningBehaviorRunning;

    public PlayerAndPrefabs[] defaultPlayers = [];              // the heroes to choose from
    public bool firstPlayersAlreadySpawned, loadingFinished;

    public static PlayerNetSpawner MyInstanceOnlyGet => instance;

    public static PlayerNetSpawner MyInstance
    {
        get
        {
            if (instance == null) instance = Scenes.FindFirst<PlayerNetSpawner>();
            return instance;
        }
    }

    public override void OnWake() => instance = this;

    public void UpdatePlayerList(object param) { }
    public static void CompleteDestroy(Custom2DController controller) => TavikGameObject.Destroy(controller.Object);
    public static void InstanciateSpawnFX(Vector2 position, Custom2DController controller) { }
    public static SceneObject GetPlayerTypePrefab(int playerTypeIndex, int hardwareIndex, ForceModeGetPlayerPrefab forceModeGetPlayerPrefab) => null;

    public static int GetNextAvailable(int hero) => -1;
    public static int GetPreviousAvailable(int hero) => -1;
    public static void CleanEmptyControlled() { }

    public static HardwareControllerAndInfo GetHardWareFromPlayer(Custom2DController controller) => GetHardWareFromPlayerV2(controller);

    public static HardwareControllerAndInfo GetHardWareFromPlayerV2(Custom2DController controller) =>
        controller.playerIdInputs >= 0 && controller.playerIdInputs < hardwareController.Length ? hardwareController[controller.playerIdInputs] : null;

    /// Loads the heroes' templates that a level plays with, and frees the others.
    public static void SwitchToPlayersType(PlayerSubType type)
    {
        if (MyInstance == null) return;
        var forms = MyInstance.defaultPlayers.Where(static hero => hero is not null).SelectMany(static hero => hero.prefabs).ToList();
        switch (type)
        {
            case PlayerSubType.Both:
                Load(PlayerSubType.Child);
                Load(PlayerSubType.Normal);
                break;
            case PlayerSubType.None:
                UnloadAllBut(PlayerSubType.Normal);
                break;
            default:
                UnloadAllBut(type);
                Load(type);
                break;
        }

        void Load(PlayerSubType wanted) => forms.FindAll(form => form.subType == wanted).ForEach(static form => form.Load());
        void UnloadAllBut(PlayerSubType kept) => forms.FindAll(form => form.subType != kept).ForEach(static form => form.Unload());
    }

    public static void ResetSpawningInfo() { }
    public static void InitHardwareController(bool force) { }
    public static void UnspawnAllPlayers() { }
    public static void ClearPlayerGraphics() { }
}
