using Tavik.Visual;

/// How the camera drifts; empty where nothing lets it.
public record struct CameraDrift(BrownianMotion.PositionMoveParams Move, BrownianMotion.RotationMoveParams Rotate);

/// What becomes of heroes who have been out of the picture for some seconds.
public record struct OffCamRules(float Time, bool EvenFirstPlayer, bool KillPlayers, bool TeleportPlayers, bool NoCheck);

// What levels change for a while, and put back.
public partial class PlayerCamera
{
    const float UndoTime = 2;                               // seconds in which what zones changed is taken back

    public CameraDrift Drift
    {
        get => cameraRandomMove != null ? new(cameraRandomMove.move, cameraRandomMove.rotate) : default;
        set
        {
            if (cameraRandomMove != null && value.Move is not null) (cameraRandomMove.move, cameraRandomMove.rotate) = (value.Move, value.Rotate);
        }
    }

    public OffCamRules OffCamRules
    {
        get => new(MaxTimeOffCam, CameraTeleportEvenFirstPlayerOff, PlayerOffCamAreKilled, TeleportOffCamPlayers, NoOffCamCheck);
        set
        {
            (MaxTimeOffCam, CameraTeleportEvenFirstPlayerOff, PlayerOffCamAreKilled) = (value.Time, value.EvenFirstPlayer, value.KillPlayers);
            (TeleportOffCamPlayers, NoOffCamCheck) = (value.TeleportPlayers, value.NoCheck);
        }
    }

    /// Whether zones move it in cutscenes too. If not, what they have changed is taken back.
    public void HeedZonesInCutscenes(bool heeds)
    {
        canTakeInterpolateTriggerDuringCine = heeds;
        if (!heeds && CinematicManager.CameraSwitching.Is(out var switching)) switching.ResetChangesFromTrigger(UndoTime);
    }
}
