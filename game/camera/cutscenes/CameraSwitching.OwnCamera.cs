/*
 * Draws a cutscene through its own camera and blends between the game camera's pose and that
 * camera's. BeginBlendIn and BeginBlendOut set a flag and reset the shared clock;
 * CinematicCameraChanges then advances the blend by one step per call. The blend writes its result
 * into the cutscene camera itself, so the pose and field of view it aims for are kept apart in
 * cinePose and the CameraTarget objects. ShowCineCamera and ShowGameCamera clear both flags and
 * hand over the picture, for a cut as well as for a blend.
 */
using static CameraBlends;

// Cutscenes with a camera of their own: it draws the picture, and travels between the game's view and the cutscene's.
public partial class CameraSwitching
{
    const float MIN_DIST = 0.1f;                    // units and degrees that count as arrived

    bool isSwitchingToCine, isSwitchingToGame;
    float timeAfterStartedTransition;               // share of the blend, 0 to 1
    CameraTarget targetCinematicTransition, targetCinematicTransitionOut;
    (Vector3 Place, Quaternion Turn) cinePose, shownPose;       // where the cutscene last had its camera, and where the blend put it

    Transform Cine => cameraTargetComponent.Transform;

    void ShowCineCamera()
    {
        isSwitchingToCine = isSwitchingToGame = false;
        PlayerCamera.ActivateCamera(cameraTargetComponent);
        Rig.DisableCameraComp();
    }

    void ShowGameCamera()
    {
        isSwitchingToCine = isSwitchingToGame = false;
        Rig.ActivateCamera();
        if (cameraTargetComponent != null) cameraTargetComponent.Enabled = false;
        CinematicManager.EffectiveEndCine();
    }

    void BeginBlendIn()
    {
        // Taken before ShowBlendIn overwrites the camera's pose and field of view; read later,
        // they would already be blended values.
        targetCinematicTransition = new() { transform = Cine, fieldOfView = cameraTargetComponent.fieldOfView };
        cinePose = (Cine.Position, Cine.Rotation);
        // Clears both flags, so the blend's own flag can only be set after it.
        ShowCineCamera();
        (isSwitchingToCine, timeAfterStartedTransition) = (true, 0);
        ShowBlendIn(0);
    }

    void BeginBlendOut()
    {
        (isSwitchingToCine, isSwitchingToGame, timeAfterStartedTransition) = (false, true, 0);
        // The flag is already set, so without a camera the next BlendOut goes straight to
        // ShowGameCamera and the cutscene still ends.
        if (cameraTargetComponent == null) return;
        PlayerCamera.ActivateCamera(cameraTargetComponent);
        targetCinematicTransitionOut = new() { transform = Cine, fieldOfView = cameraTargetComponent.fieldOfView };
    }

    /// Takes the next step of a blend. Returns whether zones may shift, turn and zoom the camera now.
    public bool CinematicCameraChanges(bool canSwitch)
    {
        if (isSwitchingToGame) BlendOut();
        else if (isSwitchingToCine) BlendIn();
        else return useMainCamera || canSwitch;
        return false;
    }

    float AdvanceBlend(float duration, Curve curve)
    {
        // The clock stays linear and only the returned share follows the curve. The cap gives
        // exactly 1 at the end, which the tests for less than 1 rely on.
        timeAfterStartedTransition = MathF.Min(timeAfterStartedTransition + Progress(Clock.Delta, duration), 1);
        return EaseBy(curve, timeAfterStartedTransition);
    }

    void BlendIn()
    {
        // The step that reaches 1 is still shown; the flag falls on the call after it.
        isSwitchingToCine = timeAfterStartedTransition < 1 && cameraTargetComponent != null;
        if (!isSwitchingToCine) return;
        var place = Cine.Position;
        for (int axis = 0; axis < 3; axis++)                                            // if a clip has moved the camera since the last frame, the blend now leads to that new place
            if (place[axis] != shownPose.Place[axis]) cinePose.Place[axis] = place[axis];
        if (Cine.Rotation != shownPose.Turn) cinePose.Turn = Cine.Rotation;
        ShowBlendIn(AdvanceBlend(timeTransIn, transitionCurveIn));
    }

    void ShowBlendIn(float share)
    {
        Cine.SetWorld(Rig.GetCameraCompPosition().SmoothStep(cinePose.Place, share), BlendRotation(Rig.GetCameraCompRotation(), cinePose.Turn, share));
        cameraTargetComponent.fieldOfView = PlayerCamera.FromDesiredFovToEffectiveFov(BlendSmoothly(Rig.DesiredFieldOfView, targetCinematicTransition.fieldOfView, share), cameraTargetComponent);
        // Read back from the transform, because BlendIn compares exactly and would take any
        // rounding for a clip's movement.
        shownPose = (Cine.Position, Cine.Rotation);
    }

    void BlendOut()
    {
        if (cameraTargetComponent != null)
        {
            float share = AdvanceBlend(timeTransOut, transitionCurveOut);
            // Starts from where the camera is now, not from a stored pose, so the steps add up and
            // it can arrive before the time is over.
            Cine.SetWorld(Cine.Position.SmoothStep(Rig.GetCameraCompPosition(), share), BlendRotation(Cine.Rotation, Rig.GetCameraCompRotation(), share));
            cameraTargetComponent.fieldOfView = BlendSmoothly(targetCinematicTransitionOut.fieldOfView, Rig.GetCameraCompEffectiveFieldOfView(), share);
            if (timeAfterStartedTransition < 1 && !HasArrived()) return;
            // Closes the last small gap, so the picture doesn't jump when the game's camera takes
            // over.
            if (targetCinematicTransition is not null) CopyPoseToGameCamera();
        }
        ShowGameCamera();
    }

    bool HasArrived() => Vector3.Distance(Cine.Position, Rig.GetCameraCompPosition()) < MIN_DIST
        && MathF.Abs(cameraTargetComponent.fieldOfView - Rig.GetCameraCompEffectiveFieldOfView()) < MIN_DIST
        && MathF.Abs(Angles.ShortestTurn(Cine.Angle, Angles.Of(Rig.GetCameraCompRotation()).Z)) < MIN_DIST;

    void CopyPoseToGameCamera()
    {
        Rig.SetCameraCompPosition(Cine.Position);
        Rig.SetCameraCompRotation(Cine.Rotation);
        Rig.SetCameraCompEffectiveFieldOfView(cameraTargetComponent.fieldOfView);
    }
}
