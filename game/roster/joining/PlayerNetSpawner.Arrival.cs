// A level begins: the camera goes to the last checkpoint, and a moment later the heroes of all players appear there.
public partial class PlayerNetSpawner
{
    const float CameraRecoveryTime = 1, QuickCameraRecoveryTime = 0.5f; // seconds until the camera moves freely: after it has jumped to another place; after heroes appear
    const float MaxCameraMoveTime = 2, InstantZoneExitWindow = 1;       // seconds of the longest camera move; seconds that `nextOutIsInstant` stays on after the camera was sent to another place
    const float DarkestTimeFactor = 2;                                  // longest time from the start of a fade until the camera jumps, as a multiple of `loadingFadeTime`: the screen is dark by then

    public static bool nextOutIsInstant;                        // the camera was just put elsewhere, so zones that were pulling it stop at once

    static SceneObject cameraGo;
    static Routine moveCameraCoroutine;

    float timeSinceMapLoaded;

    static bool IsInGameMap => CustomSceneManager.CurrentMapType == CustomSceneManager.MapType.GameMap;

    /// The camera's middle; the origin if no camera follows the heroes.
    public static Vector3 CameraMiddle => PlayerCamera.singleton.Is(out var camera) ? camera.GetCameraCompPosition() : Vector3.Zero;

    public static SceneObject CameraGo
    {
        get
        {
            if (cameraGo == null) cameraGo = Scenes.FindTagged("CameraHandler");
            return cameraGo;
        }
    }

    // Called before each scene is loaded. Ends the choice of heroes, but keeps the players who were choosing.
    // Cancels a reload planned after a defeat, or it would soon replace the new scene.
    void ResetJoining(object param)
    {
        foreach (var slot in hardwareController)
        {
            StopJoining(slot);
            if (slot.devicesAtHand.LastSteeringDevice is not TouchControls) slot.devicesAtHand = new();     // or a player who plays by touch would get a friend's keyboard in the next level
        }
        deviceOfferedUntil = 0;
        CancelLevelReload();
    }

    public void ResetOnNewMapLoaded(object param)
    {
        foreach (var hero in currentPlayersPrefabs) hero.overridePlayerSubTypeIndex = PlayerSubType.Normal;
        runtimePlayerBlocked = new();
        if (StatisticsManager.NoPerMapDataResetOnNextLoading) StatisticsManager.NoPerMapDataResetOnNextLoading = false;
        else RestoreStatistics(CustomSceneManager.LastLoadedSceneName != CustomSceneManager.PreviousLastLoadedSceneName);
        foreach (var slot in hardwareController)
        {
            if (slot.additiveLockedPlayer && ActiveHardwareCount > 1) slot.SetActive(false);
            slot.additiveLockedPlayer = false;
        }
    }

    static void RestoreStatistics(bool isOtherLevel)
    {
        StatisticsManager.ResetAllHardwarePerMapData(isOtherLevel);
        StatisticsManager.LoadStatsFromLastCheckpointIfNeeded(isOtherLevel);
        if (isOtherLevel && !PlayerUI.IsAtTitle && !StatisticsManager.IsRunContinued) StatisticsManager.ResetLivesLostInRun();
        if (!GlobalGameplayManager.singleton.Is(out var manager) || manager.GetCurrentGameMode() != GlobalGameplayManager.GameMode.Adventure) return;
        manager.InitGameMode();
        if (manager.adventureBehavior == null) return;
        manager.adventureBehavior.LoadLastCheckpointStatistic();
        if (isOtherLevel) manager.adventureBehavior.DisableBossHelp();
    }

    public void LoadPlayerEvent(object param)
    {
        timeSinceMapLoaded = 0;
        loadingFinished = canSpawnPlayer = true;
        InitCamera();
    }

    public void LoadPlayersFirstTimeOnThisMapIfNeeded()
    {
        if (loadingFinished && !firstPlayersAlreadySpawned && IsInGameMap && timeSinceMapLoaded >= firstLoadingSpawnDelay)
            firstPlayersAlreadySpawned = LoadPlayer() != null;
        timeSinceMapLoaded += Clock.Delta;
    }

    /// All players start again, with full life and no power. Returns the last hero who came.
    public SceneObject LoadPlayer()
    {
        PlayerUI.InitSprites();
        UnspawnAllPlayers();
        BringBackFriends();
        PlayerState_ChoosePlayer.forceValidate = false;         // may be left over from a player who had nobody to choose
        for (int hero = 0; hero < availablePlayers.Length; hero++) ReleaseThisPlayer(hero);
        ResetSpawningInfo();
        var place = GetSpawnPosition(out var offset);
        if (Same(place, Vector3.Zero)) return null;

        float way = BossFight.DirectionToBoss(CheckPoint.GetLastCheckPoint(), place);
        if (way == 0) way = RespawnPath.CurrentRespawnPath.Is(out var path) ? path.DirectionOnward(place.Flat()) : 1;
        SceneObject last = null;
        var begin = place.Flat();
        foreach (var slot in hardwareController)
        {
            if (!slot.activated) continue;
            ResetHardwareRespawn(slot);
            if (FirstHeroOf(slot) is var hero and not -1 && GetPlayerTypePrefab(hero, slot.index, ForceModeGetPlayerPrefab.None).Is(out var template))
            {
                last = SpawnPlayer(template, Footing.ReachableFrom(begin, place.Flat()).WithZ(0), slot.index, -1, ShouldSpawnFx(), false);
                TurnHeroTo(last, way);
            }
            place += offset;
        }
        PlayerUI.ShowPanelsForNewLevel();
        return last;
    }

    static void TurnHeroTo(SceneObject made, float way)
    {
        if (made != null && made.GetBelow<PlayerControllerCustom>().Is(out var hero) && hero.GetSpriteDirection() * Footing.Up.Y != way) hero.FlipCharacter(true);
    }

    static int FirstHeroOf(HardwareControllerAndInfo slot)
    {
        int hero = slot.playerprefabIndex;
        if (GlobalGameplayManager.singleton.CanChangePlayerInCurrentGameMode() && EntryOf(hero) is not { Available: true }) hero = GetNextAvailable(hero);
        return hero == -1 || Save.PlayerIsUnlock(hero) ? hero : (int)PlayerType.Rasko;
    }

    /// Returns the position of the last checkpoint, or the origin if there is none.
    public Vector3 GetSpawnPosition(out Vector3 offsetPerPlayer)
    {
        var last = CheckPoint.GetLastCheckPoint();
        offsetPerPlayer = CheckPoint.GetCheckPointPosition(last, false, out var position) ? last.offsetPerPlayer : Vector3.Zero;
        return position with { Z = 0 };
    }

    public bool ShouldSpawnFx() => CheckPoint.GetLastCheckPoint().Is(out var last) && last.spawnFxShown;

    // ---- the camera

    public void InitCamera() => MoveCameraToGoodPlace(GetCameraSpawnPositionAndAddBlend(), true, 0, false, false);

    // A level's own camera is reset when loading ends. By then the roster has already placed it, so it is placed again.
    void PlaceCameraAgain(object param)
    {
        if (loadingFinished && !firstPlayersAlreadySpawned) InitCamera();
    }

    public Vector3 GetCameraSpawnPositionAndAddBlend()
    {
        var last = CheckPoint.GetLastCheckPoint();
        if (!CheckPoint.GetCheckPointPosition(last, true, out var position)) return Vector3.Zero;
        if (PlayerCamera.singleton.Is(out var camera))
        {
            var wish = last.cameraParams;
            camera.SetCameraCompLocalPosition(camera.GetCameraCompLocalPosition() with { Z = wish.initialZChange });
            if (wish.noMoveDuration > 0 || wish.blendTime > 0)
            {
                PlayerCamera.EnabledMovementBehaviorTimed(false, true, wish.noMoveDuration, wish.blendTime);
                PlayerCamera.ChangeTeleportOffCamPlayers(false, camera.TeleportOffCamPlayers, wish.noMoveDuration);
            }
        }
        return position with { Z = 0 };
    }

    public static void MoveCameraToGoodPlace(Vector3 spawnPosition, bool instant, float delay, bool fade, bool moveOnlyIfNotAlreadyInCam)
    {
        if (Same(spawnPosition, Vector3.Zero) || !PlayerCamera.singleton.Is(out var camera) || !camera.Enabled) return;
        if (moveOnlyIfNotAlreadyInCam && NeedsNoFade(spawnPosition)) return;
        if (fade) camera.FadeOutThenInCamera(MyInstance.firstPlayersAlreadySpawned);
        float cutAfter = fade ? float.Min(delay, DarkestTimeFactor * Param.loadingFadeTime) : delay;       // a quick fade makes the screen dark before `delay` is over
        PlayerCamera.ChangeAllMovementMultiplier(0, 1, CameraRecoveryTime, PlayerCamera.AllMov.both, false);
        var target = spawnPosition.Flat() + camera.centerOffset;
        nextOutIsInstant = true;
        TavikUtility.RunAfter(ChangeNextOutIsInstant, delay + InstantZoneExitWindow);
        if (CameraGo == null) return;
        moveCameraCoroutine.Stop();
        float distance = Vector2.Distance(camera.GetPosition().Flat(), target);
        moveCameraCoroutine = camera.Run(instant ? MoveCamDelay(target, cutAfter)
            : PlayerCamera.MoveCameraToTargetPhysic(target.WithZ(CameraGo.Transform.Position.Z), distance, false, true, MaxCameraMoveTime));
    }

    static bool NeedsNoFade(Vector3 place) => !IsRuleActive(SpecialRules.RuleType.AlwaysFadeToBlackOnRevive) && PlayerCamera.IsInCamera(place);

    public static void ChangeNextOutIsInstant() => nextOutIsInstant = false;

    /// After the delay, holds the camera at the target until a hero appears.
    public static IEnumerator<Wait> MoveCamDelay(Vector2 target, float delay)
    {
        if (delay > 0) yield return Wait.Seconds(delay);
        var camera = PlayerCamera.singleton;
        if (delay > 0 && CinematicManager.CameraSwitching.Is(out var switching)) switching.ForgetChangesFromTrigger();     // camera zones still shift the view for heroes who are gone
        camera.BlockCameraPositionTo(target.WithZ(camera.GetPosition().Z), false);
        while (SpawnedPlayers.Count == 0) yield return Wait.NextFrame;
        camera.StopBlockPosition();
        PlayerCamera.ChangeAllMovementMultiplier(0, 1, QuickCameraRecoveryTime, PlayerCamera.AllMov.both, false);  // quickly, or a hero who runs off at once would leave the screen
        EventManager.SendMessage(CustomMessage.MoveCameraToGoodPlaceDone);
    }
}
