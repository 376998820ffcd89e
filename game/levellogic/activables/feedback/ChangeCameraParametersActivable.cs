using Tavik.Visual;

/// Changes settings of the camera for a stretch of the level, and puts them back when it is deactivated.
public class ChangeCameraParametersActivable : Activable, IChecked
{
    const float UndoTime = 2;                       // seconds in which what the camera's zones changed is taken back

    public bool changeRandomMove;
    public BrownianMotion newBrownianMotion;        // the camera drifts as this one does
    public bool changeCanTakeInterpolateTriggerDuringCine, newCanTakeInterpolateTriggerDuringCine;
    public bool changeCameraKillOrTeleportPlayerOffCam;         // the next three
    public float timeToKillPlayerOffCam;            // seconds
    public bool cameraTeleportOrKillEvenFirstPlayer, playerOffCamAreKilled;

    BrownianMotion.PositionMoveParams oldMotionMove;
    BrownianMotion.RotationMoveParams oldMotionRotate;
    bool oldCanTakeInterpolateTriggerDuringCine;
    float lastTimeToKillPlayerOffCam;
    bool lastCameraKillEveryOneValue, lastCameraKillValue;
    bool wasActivated;

    public IEnumerable<Mistake> Mistakes()
    {
        if (changeRandomMove && newBrownianMotion == null) yield return new(nameof(newBrownianMotion), "is empty: say how the camera is to drift, or clear changeRandomMove");
    }

    public override void Activate()
    {
        if (!PlayerCamera.singleton.Is(out var cam)) return;
        wasActivated = true;
        if (changeRandomMove && cam.cameraRandomMove.Is(out var drift) && newBrownianMotion != null)
        {
            (oldMotionMove, oldMotionRotate) = (drift.move, drift.rotate);
            (drift.move, drift.rotate) = (newBrownianMotion.move, newBrownianMotion.rotate);
        }
        if (changeCameraKillOrTeleportPlayerOffCam)
        {
            (lastTimeToKillPlayerOffCam, lastCameraKillEveryOneValue, lastCameraKillValue) = (cam.MaxTimeOffCam, cam.CameraTeleportEvenFirstPlayerOff, cam.PlayerOffCamAreKilled);
            TreatStragglers(cam, timeToKillPlayerOffCam, cameraTeleportOrKillEvenFirstPlayer, playerOffCamAreKilled);
        }
        if (changeCanTakeInterpolateTriggerDuringCine)
        {
            oldCanTakeInterpolateTriggerDuringCine = cam.RealCanTakeInterpolateTriggerDuringCine;
            HeedZonesInCutscenes(cam, newCanTakeInterpolateTriggerDuringCine);
        }
    }

    public override void Deactivate()
    {
        if (!wasActivated || !PlayerCamera.singleton.Is(out var cam)) return;
        if (oldMotionMove is not null && cam.cameraRandomMove.Is(out var drift)) (drift.move, drift.rotate) = (oldMotionMove, oldMotionRotate);
        if (changeCameraKillOrTeleportPlayerOffCam) TreatStragglers(cam, lastTimeToKillPlayerOffCam, lastCameraKillEveryOneValue, lastCameraKillValue);
        if (changeCanTakeInterpolateTriggerDuringCine) HeedZonesInCutscenes(cam, oldCanTakeInterpolateTriggerDuringCine);
    }

    public override void Stop() => Deactivate();

    static void TreatStragglers(PlayerCamera cam, float patience, bool firstToo, bool kills) =>
        (cam.MaxTimeOffCam, cam.CameraTeleportEvenFirstPlayerOff, cam.PlayerOffCamAreKilled) = (patience, firstToo, kills);

    static void HeedZonesInCutscenes(PlayerCamera cam, bool heeds)
    {
        cam.canTakeInterpolateTriggerDuringCine = heeds;
        if (!heeds && CinematicManager.CameraSwitching.Is(out var switching)) switching.ResetChangesFromTrigger(UndoTime);
    }
}
