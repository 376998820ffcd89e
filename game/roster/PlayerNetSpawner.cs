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
    public static Action OnPlayerRespawnToRespawnPath;
    public static bool normalSpawningBehaviorRunning;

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

    public static void SwitchToPlayersType(PlayerSubType type) { }
    public static void ResetSpawningInfo() { }
    public static void InitHardwareController(bool force) { }
    public static void UnspawnAllPlayers() { }
    public static void ClearPlayerGraphics() { }
}
