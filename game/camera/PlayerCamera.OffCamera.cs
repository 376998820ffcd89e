// Heroes who fall behind and leave the view.
// later: their warnings, and bringing them back.
public partial class PlayerCamera
{
    public class PlayerAndTimeOffCamera
    {
        public Custom2DController player;
        public float time;                      // seconds
        public SceneObject warningIcon;
    }

    readonly List<PlayerAndTimeOffCamera> playersAndTimeOffCamera = new();

    public bool CameraTeleportEvenFirstPlayerOff { get; set; } = true;
    public bool PlayerOffCamAreKilled { get; set; }
    public bool NoOffCamCheck { get; set; }
    public bool TeleportOffCamPlayers { get; set; } = true;
    public float MaxTimeOffCam { get; set; }

    void ResetOffCameraRules()
    {
        playersAndTimeOffCamera.Clear();
        CameraTeleportEvenFirstPlayerOff = TeleportOffCamPlayers = true;
        PlayerOffCamAreKilled = NoOffCamCheck = false;
        MaxTimeOffCam = GlobalParam.GlobalGameParam.normalTimeBeforeDeathPlayerOffCam;
    }

    void CheckPlayersOffCamera()
    {
        if (CinematicManager.isInCinematic || PauseManager.IsTimePaused) multiPlayerZOffset = 0;
        else MeasureSpread();
    }

    void CleanPlayersOffCamera() { }

    bool IsOffCamera(Custom2DController character)
    {
        foreach (var entry in playersAndTimeOffCamera)
            if (entry.time > 0 && entry.player == character) return true;
        return false;
    }

    int CountOffCamera()
    {
        int count = 0;
        foreach (var entry in playersAndTimeOffCamera)
            if (entry.time > 0) count++;
        return count;
    }
}
