using static SpecialRules;

/// When all heroes in play are beaten, another hero who has life left comes in without any button being pressed.
public class AutoResetSpecialRule : SpecialRule
{
    public const float TIME_REPOP = 1;                      // seconds until the next hero may come in
    const float CameraDelay = 1, RespawnEventDelay = 0.4f;  // most seconds until the camera moves to that hero's place; seconds until `OnPlayerRespawnToRespawnPath` is called

    bool isDoingReset;

    static bool IsAnybodyAlive => PlayerNetSpawner.SpawnedPlayers.Exists(static hero => hero != null && !hero.IsDead);

    static bool MayReset => PlayerNetSpawner.MyInstance.Is(out var roster) && roster.firstPlayersAlreadySpawned && PlayerNetSpawner.canSpawnPlayer
        && !CinematicManager.isInCinematic && !PauseManager.IsPaused
        && Array.Exists(PlayerNetSpawner.availablePlayers, static hero => !hero.locked && hero.HasLife);

    public override void OnUpdate()
    {
        if (!IsAnybodyAlive)
        {
            if (!isDoingReset && MayReset) Reset();
        }
        else if (isDoingReset) (PlayerNetSpawner.canSpawnPlayer, isDoingReset) = (true, false);
    }

    void Reset()
    {
        (isDoingReset, PlayerNetSpawner.canSpawnPlayer) = (true, false);
        (PlayerState_ChoosePlayer.forceValidate, PlayerState_ChoosePlayer.forceIndex) = (true, PlayerNetSpawner.ChooseAvailablePlayerId());
        var place = PlayerNetSpawner.GetRespawnPosition(PlayerCamera.singleton.GetCameraCompPosition());
        PlayerNetSpawner.MoveCameraToGoodPlace(place, instant: true, CameraDelay, fade: true, moveOnlyIfNotAlreadyInCam: false);
        TavikUtility.RunAfter(static () => PlayerNetSpawner.OnPlayerRespawnToRespawnPath?.Invoke(), RespawnEventDelay);
        TavikUtility.RunAfter(AllowSpawning, TIME_REPOP);
    }

    // During a cinematic nobody may come in. The end of the cinematic allows spawning again.
    static void AllowSpawning()
    {
        if (!CinematicManager.isInCinematic) PlayerNetSpawner.canSpawnPlayer = true;
    }

    public override void OnDisableRule(SpecialRuleParameters parameters)
    {
        if (isDoingReset) AllowSpawning();
        isDoingReset = false;
    }
}
