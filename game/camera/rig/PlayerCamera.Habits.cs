using Tavik.Visual;

/// How the picture trembles or sways; empty if it stands still.
public record struct CameraDrift(BrownianMotion.PositionMoveParams Move, BrownianMotion.RotationMoveParams Rotate);

/// What happens to heroes who have been off screen for some seconds.
public record struct OffCamRules(float Time, bool TeleportsLeaderToo, bool KillsPlayers, bool TeleportsPlayers, bool NoOffCamCheck);

// Settings that levels change for a while, and then restore.
public partial class PlayerCamera
{
    const float ZoneUndoTime = 2;                           // seconds over which changes made by zones are undone

    /// How the level makes the picture tremble or sway. An `ArtSetting`, which sets the look of a place, only changes `cameraRandomMove`.
    public CameraDrift Drift
    {
        get => tremble != null ? tremble.Drift : default;
        set
        {
            if (tremble != null) tremble.Drift = value;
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
