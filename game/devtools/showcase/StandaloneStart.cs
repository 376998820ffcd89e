/// The first component on a scene's managers. If the scene is opened by itself, this does what the start of the game would have done.
/// In the real game, other managers are running already, and the scene's own are switched off.
public class StandaloneStart : Behaviour
{
    public const string HudName = "PlainHud";

    const float SkyHeight = 1000;               // height in units from which a ray looks for the ground

    /// For trying a level: heroes begin on the ground at this x, instead of at the level's start.
    public static float? startX;

    /// If set, heroes begin on the highest ground below this height in the level, such as a bough.
    public static float? startBelow;

    public float levelHeight;                   // world height from which the level counts its own heights
    public string levelOfPickups = "";          // the level whose pips and keys this scene uses if it is no level itself
    public int pipsToSpawn;                     // pips that scripts may drop in this scene

    public override void OnWake()
    {
        if (ScenesLoader.singleton != null)
        {
            Object.Active = false;
            return;
        }
        if (GlobalParam.GlobalGameParam == null)
        {
            GlobalParam.LoadAll();
            AnimToHashCode.Init();
            foreach (var effect in GlobalParam.FxList.fxDictionary.Values) effect.template = effect.bundle.Prefab;      // loaded now, or the first effect of each kind would appear late
        }
        if (GlobalParam.LevelDescriptorList.Is(out var levels) && levels.Find(levelOfPickups != "" ? levelOfPickups : Object.Scene.Name) is { } level)
            GetBelow<AdventureBehavior>(true).Enter(pipsToSpawn > 0 ? WithMorePips(level.descriptor) : level.descriptor, goesOn: false);
    }

    LevelDescriptor WithMorePips(LevelDescriptor level)
    {
        var own = Copy(level);
        own.smallCoinCountToSpawn = pipsToSpawn;
        return own;
    }

    /// Brings in the players' heroes. A scene without a checkpoint has its own characters, and gets no others.
    public override void OnStart()
    {
        if (!Get<PlayerNetSpawner>().Is(out var roster)) return;
        EventManager.AddListener(CustomMessage.BeforeSceneLoading, LoadRequestedScene);     // so that the map can lead to other scenes here too
        if (Scenes.FindFirst<CheckPoint>() == null && Scenes.FindFirst<CharacterChooser>() == null) return;
        if (startX is { } x) MoveStart(x);
        if (PlayerUI.Current == null && Resources.Load<SceneObject>(HudName).Is(out var hud)) Copy(hud);
        CustomSceneManager.CurrentMapType = CustomSceneManager.MapType.GameMap;
        (roster.Enabled, roster.firstLoadingSpawnDelay) = (true, 0);
        roster.OnStart();
        if (AdventureBehavior.LevelName != "") GetBelow<AdventureBehavior>().Init();         // starts the level's clock
        roster.LoadPlayerEvent(null);
        foreach (var waiting in Scenes.FindAll<EnableGameObjectOnLoadingEnded>()) waiting.EnableAll(null);
        if (PlayerNetSpawner.normalSpawningBehaviorRunning) roster.LoadPlayersFirstTimeOnThisMapIfNeeded();
    }

    // Without `startBelow`, heroes start on the lowest ground: whatever is above it is a bough.
    void MoveStart(float x)
    {
        var hits = new Hit[16];
        int count = Physics.RayCast(new(x, startBelow + levelHeight ?? SkyHeight), -Vector2.UnitY, 2 * SkyHeight, LayerMask.Of(Layers.Ground), hits, triggers: false);
        if (count == 0 || !CheckPoint.GetLastCheckPoint().Is(out var start)) return;
        start.Transform.Position = new(x, (startBelow == null ? hits[..count].Min(hit => hit.Point.Y) : hits[..count].Max(hit => hit.Point.Y)) + 1, 0);
        TreeLantern.LightWayTo(x);
        TreeLantern.LightLanternsAround(start.Transform.Position.Flat());
        if (PlayerCamera.singleton.Is(out var camera)) camera.SetPosition((start.Transform.Position.Flat() + camera.centerOffset).WithZ(camera.GetPosition().Z));
    }

    public override void OnDestroyed() => EventManager.RemoveListener(CustomMessage.BeforeSceneLoading, LoadRequestedScene);

    void LoadRequestedScene(object param) => Run(Load(CustomSceneManager.LastLoadedSceneName));

    static IEnumerator<Wait> Load(string scene)
    {
        yield return Wait.NextFrame;
        PlayerNetSpawner.UnspawnAllPlayers();
        PlayerNetSpawner.ClearPlayerGraphics();
        FxSpawner.ClearFX();
        PrefabPool.OnNewSceneStartToLoad();
        Scenes.Load(scene);
    }
}
