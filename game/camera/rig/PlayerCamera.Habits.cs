using Tavik.Visual;

/// How the camera drifts; empty if it can't.
public record struct CameraDrift(BrownianMotion.PositionMoveParams Move, BrownianMotion.RotationMoveParams Rotate);

/// What happens to heroes who have been off screen for some seconds.
public record struct OffCamRules(float Time, bool TeleportsLeaderToo, bool KillsPlayers, bool TeleportsPlayers, bool NoOffCamCheck);

// Settings that levels change for a while, and then restore.
public partial class PlayerCamera
{
    const float ZoneUndoTime = 2;                           // seconds over which changes made by zones are undone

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
            (MaxTimeOffCam, CameraTeleportEvenFirstPlayerOff, PlayerOffCamAreKilled) = (value.Time, value.TeleportsLeaderToo, value.KillsPlayers);
            (TeleportOffCamPlayers, NoOffCamCheck) = (value.TeleportsPlayers, value.NoOffCamCheck);
        }
    }

    /// Lets zones shift the camera in cutscenes too, or forbids it and undoes their changes.
    public void UseZonesInCutscenes(bool heeds)
    {
        canTakeInterpolateTriggerDuringCine = heeds;
        if (!heeds && CinematicManager.CameraSwitching.Is(out var switching)) switching.ResetChangesFromTrigger(ZoneUndoTime);
    }
}
