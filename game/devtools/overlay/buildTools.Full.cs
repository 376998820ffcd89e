// The overlay's long text: memory, position, camera, lanterns, and where a frame's time goes.
public partial class buildTools
{
    const float LOGRESPAWN_EVERY = 1;                           // seconds between two searches for the camera's place on the respawn path, because they are slow
    const float MegabytesPerByte = 1e-6f;

    // Kept, because asking for the names in each frame would allocate them again.
    static readonly string[] partNames = Enum.GetNames<FrameTimes.Part>(), respawnModes = Enum.GetNames<RespawnMode>(),
        loadingTypes = Enum.GetNames<LoadingType>(), fpsCaps = Enum.GetNames<FpsCap>(), platforms = Enum.GetNames<Platform>();

    // Values that are slow to find out are updated once a second.
    float timeToRefresh, memory, managedMemory;
    int lanternCount;

    float nextLogRespawn;
    int lastIndexRespawnPath;

    void RefreshSlowValues()
    {
        timeToRefresh -= Clock.UnscaledDelta;
        if (timeToRefresh > 0) return;
        timeToRefresh = 1;
        (memory, managedMemory) = (App.MemoryInUse * MegabytesPerByte, App.ManagedMemoryInUse * MegabytesPerByte);
        lanternCount = GlobalParam.CheckPointsList.GetCheckPointsPerScene(Scenes.Active.Name).Count;
    }

    void AppendDetails()
    {
        RefreshSlowValues();
        sb.Append(Scenes.Active.Name);
        if (GlobalGameParam.singleton is { curVersion: { Length: > 0 } version }) sb.Append(InvariantCulture, $" - {version} - {platforms[(int)App.Platform]} - {Clock.Now:F2}\n");
        AppendFrameRate();
        sb.Append(InvariantCulture, $"\nMono used {managedMemory:0000.000} Mo\nAllocated {memory:0000.000} Mo\nUsed heaap {managedMemory:0000.000} Mo\n");
        for (int i = 0; i < partNames.Length; i++) sb.Append(InvariantCulture, $"{partNames[i]} {FrameTimes.Of((FrameTimes.Part)i) * GameLoop.FramesPerPicture:F2}  ");
        sb.Append("ms\n");
        AppendRespawnPath();
        if (logCamPath && Camera.Main.Is(out var camera))
        {
            var at = camera.Transform.Position;
            sb.Append(InvariantCulture, $"Camera : {at.X:F1}; {at.Y:F1}; {at.Z:F1}\n");
        }
        sb.Append("CleanLists : ").Append(ScenesLoader.singleton is { m_ForceCleanOnLoad: true } ? "True" : "False").Append('\n');
        if (PlayerNetSpawner.SpawnedPlayers.Count > 0 && PlayerNetSpawner.SpawnedPlayers[0].Is(out var hero)) AppendHeroStats(hero);
        if (GlobalSettingsInfo.singleton is { } settings) sb.Append(loadingTypes[(int)settings.parallelLoading]).Append(" - ").Append(fpsCaps[(int)settings.fpsCap]).Append(" - TVKLogs On\n");
    }

    void AppendRespawnPath()
    {
        if (!logRespawnPathIndex || !PlayerUI.IsAdventure || CustomSceneManager.CurrentMapType != CustomSceneManager.MapType.GameMap || !RespawnPath.CurrentRespawnPathOnlyGet.Is(out var path)) return;
        sb.Append(InvariantCulture, $"RP iD : {lastIndexRespawnPath} - {respawnModes[(int)path.respawnMode]}\n");
        nextLogRespawn -= Clock.Delta;
        if (nextLogRespawn > 0 || PlayerCamera.singleton == null) return;
        lastIndexRespawnPath = path.ClosestIndexBehind(PlayerCamera.singleton.GetCameraCompPosition().Flat());
        nextLogRespawn = LOGRESPAWN_EVERY;
    }

    void AppendHeroStats(Custom2DController hero)
    {
        sb.Append(InvariantCulture, $"Glid dist : {hero.GetGlidingDistance()}\nwall jump count  : {SaveManager.GetSavedData().savedGameValues.GetWallJumpCount}\n");
        if (AdventureBehavior.singleton?.GetInstance() is not { } adventure) return;
        sb.Append(InvariantCulture, $"Level checkpoint : {lanternCount};Activate checkpoint : {adventure.GetCheckpointActivateValue}\nTime since startup : {adventure.GetElapsedTime()}\n");
    }
}
