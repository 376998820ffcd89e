/*
 * Swaps up to three groups of camera settings, each behind its own change flag: the drift, the
 * rules for heroes off screen, and the use of zones in cutscenes. Activate saves the camera's
 * current value of a group just before it writes the new one, and Deactivate writes the saved
 * values back under the same flags. The flags must therefore stay as they are between the two
 * calls.
 */
using Tavik.Visual;

/// Changes settings of the camera, and restores them when it is deactivated.
public class ChangeCameraParametersActivable : Activable, IChecked
{
    public bool changeRandomMove;
    public BrownianMotion newBrownianMotion;        // the camera drifts like this
    public bool changeCanTakeInterpolateTriggerDuringCine, newCanTakeInterpolateTriggerDuringCine;
    public bool changeCameraKillOrTeleportPlayerOffCam;         // applies the next three fields
    public float timeToKillPlayerOffCam;                        // seconds off screen until a hero is killed or teleported
    public bool cameraTeleportOrKillEvenFirstPlayer, playerOffCamAreKilled;

    CameraDrift oldDrift;
    OffCamRules oldRules;
    bool oldCanTakeInterpolateTriggerDuringCine;
    /// <summary>
    /// Until an activation has found a camera, the old fields hold only defaults, which Deactivate
    /// must not write to the camera.
    /// </summary>
    bool wasActivated;

    public IEnumerable<Mistake> SetupMistakes()
    {
        if (changeRandomMove && newBrownianMotion == null) yield return new(nameof(newBrownianMotion), "is empty: say how the camera is to drift, or clear changeRandomMove");
    }

    public override void Activate()
    {
        if (!PlayerCamera.singleton.Is(out var cam)) return;
        wasActivated = true;
        // The right side is evaluated before either assignment, so oldDrift gets the drift from
        // before the change.
        if (changeRandomMove && newBrownianMotion != null) (oldDrift, cam.Drift) = (cam.Drift, new(newBrownianMotion.move, newBrownianMotion.rotate));
        if (changeCameraKillOrTeleportPlayerOffCam)
        {
            oldRules = cam.OffCamRules;
            // Copies the old rules, so that whatever these three settings don't cover stays as it
            // was.
            cam.OffCamRules = oldRules with { Time = timeToKillPlayerOffCam, TeleportsLeaderToo = cameraTeleportOrKillEvenFirstPlayer, KillsPlayers = playerOffCamAreKilled };
        }
        if (!changeCanTakeInterpolateTriggerDuringCine) return;
        oldCanTakeInterpolateTriggerDuringCine = cam.RealCanTakeInterpolateTriggerDuringCine;
        cam.UseZonesInCutscenes(newCanTakeInterpolateTriggerDuringCine);
    }

    public override void Deactivate()
    {
        if (!wasActivated || !PlayerCamera.singleton.Is(out var cam)) return;
        if (changeRandomMove) cam.Drift = oldDrift;
        if (changeCameraKillOrTeleportPlayerOffCam) cam.OffCamRules = oldRules;
        if (changeCanTakeInterpolateTriggerDuringCine) cam.UseZonesInCutscenes(oldCanTakeInterpolateTriggerDuringCine);
    }

    public override void Stop() => Deactivate();
}
