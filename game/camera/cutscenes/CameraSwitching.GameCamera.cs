using static CameraBlends;

// Cutscenes that move the game's own camera. The cutscene's camera draws nothing: it only marks where the game's camera should go.
public partial class CameraSwitching
{
    const float ReturnSpeed = 0.125f;               // share of its usual speed at which the camera follows the heroes on the way back
    const float FullSpeedAfter = 2;                 // seconds from the end of the way back until the camera has its full speed again

    Routine mainCameraFollowCine;
    DelayableManager.DelayableData endOfCut;
    float zBeforeCine;
    bool isReturning;

    void LendGameCamera()
    {
        Rig.EnabledMovementBehavior = Rig.GetPlayersInUpdate = false;
        Rig.SetCamTarget(Rig.GetPosition());
        zBeforeCine = Rig.GetPosition().Z;
        isReturning = false;
        TavikUtility.CancelRunAfter(endOfCut);
        mainCameraFollowCine.Stop();
        mainCameraFollowCine = Run(FollowCine());
    }

    IEnumerator<Wait> FollowCine()
    {
        yield return Wait.NextFrame;
        if (timeTransIn <= 0) Rig.CancelZoomOut();          // with a blend, the zoom fades by itself
        var (startRot, startPos, startFov, startTime) = (Rig.GetRotation(), Rig.GetPosition(), Rig.DesiredFieldOfView, Clock.Now);
        Rig.SafeZoneSizeRatio = 0;
        Rig.ResetMovementToAddNextFrame();
        while (Rig != null && cameraTargetComponent != null)
        {
            float progress = Progress(Clock.Now - startTime, timeTransIn), share = progress < 1 ? EaseBy(transitionCurveIn, progress) : 1;
            if (!PauseManager.IsTimePaused)
            {
                Rig.SetCineRotation(BlendRotation(startRot, Cine.Rotation, share));
                Rig.SetCinePosition(Blend(startPos, Cine.Position, share));
                Rig.DesiredFieldOfView = BlendSmoothly(startFov, cameraTargetComponent.fieldOfView, share);
            }
            yield return Wait.NextFrame;
        }
    }

    /// Stops following the cutscene; the view stays where it is. If the camera is already on its way back to the heroes, it carries on,
    /// unless `setOldPos` is true: the cutscene then ends at once.
    public void StopCineCoroutines(bool setOldPos)
    {
        if (!mainCameraFollowCine.IsSet || isReturning && !setOldPos) return;
        mainCameraFollowCine.Stop();
        if (setOldPos) Rig.SetPosition(Rig.GetPosition() with { Z = zBeforeCine });
        if (isReturning && !endOfCut.IsPending) EndReturn();
    }

    void BeginReturn()
    {
        isReturning = true;
        mainCameraFollowCine.Stop();
        mainCameraFollowCine = Run(ReturnToGame());
    }

    IEnumerator<Wait> ReturnToGame()
    {
        var (startTime, startPos, startFov) = (Clock.Now, Rig.GetCineLocalPosition(), Rig.DesiredFieldOfView);
        bool followsHeroes = endOfCineAdditionalParameters?.reactivateNormalCameraMovement ?? true;
        (Rig.SafeZoneSizeRatio, Rig.MaxTimeOffCam) = (0, 2 * timeTransOut);
        RestartRig(speed: 0);
        if (followsHeroes) MoveRigToView();
        for (float progress = 0; progress < 1;)
        {
            progress = Progress(Clock.Now - startTime, timeTransOut);
            float share = progress < 1 ? EaseBy(transitionCurveOut, progress) : 1;
            var offset = Rig.GetCineLocalPosition();
            if (followsHeroes) Rig.SetAllMovementMultiplier(share * ReturnSpeed);
            Rig.SetCineLocalPosition(followsHeroes ? offset.SmoothStep(offset with { Z = 0 }, share) : Blend(startPos, Vector3.Zero, share));
            if (modifiedByTriggersSwitchingTime == 0 || !Rig.CanTakeInterpolateTriggerDuringCine) Rig.DesiredFieldOfView = BlendSmoothly(startFov, GlobalGameParam.singleton.normalCameraFoV, share);
            if (timeTransOut > 0) yield return Wait.NextFrame;
        }
        PlayerCamera.ChangeAllMovementMultiplier(Rig.GetMaxAllMovementMultiplier(), 1, FullSpeedAfter, PlayerCamera.AllMov.both, true);
        Rig.SetRotation(Rig.GetRotation() * Rig.GetCineLocalRotation());
        EndReturn();
    }

    void CutBackInTheDark()
    {
        isReturning = true;
        mainCameraFollowCine.Stop();
        Rig.FadeOutThenInCamera(true);
        TavikUtility.CancelRunAfter(endOfCut);
        endOfCut = TavikUtility.RunAfter(CutBack, 2 * GlobalGameParam.singleton.loadingFadeTime, PauseManager.IsPaused);
    }

    void CutBack()
    {
        timeTransOut = 0;
        MoveRigToView();
        Rig.CanDezoom = true;                       // until a `CameraFrame` at the new place says otherwise
        Rig.SetCineLocalPosition(Vector3.Zero);
        Rig.DesiredFieldOfView = GlobalGameParam.singleton.normalCameraFoV;
        RestartRig(speed: 1);
        Rig.JumpToTarget();
        EndReturn();
    }

    void RestartRig(float speed)
    {
        Rig.EnabledMovementBehavior = Rig.GetPlayersInUpdate = true;
        Rig.SetAllMovementMultiplier(speed);
        Rig.ResetMovementToAddNextFrame();
        CinematicManager.MakeAllPlayerVisibleAgain();
    }

    // Moves the rig itself to where the cutscene has shifted the view, and keeps only the depth as an offset. The view doesn't change.
    void MoveRigToView()
    {
        var offset = Rig.GetCineLocalPosition();
        Rig.SetPosition(Rig.GetPosition() + offset with { Z = 0 });
        Rig.SetCineLocalPosition(new(0, 0, offset.Z));
    }

    void EndReturn()
    {
        isReturning = false;
        Rig.SetCineLocalRotation(Quaternion.Identity);
        (Rig.SafeZoneSizeRatio, Rig.MaxTimeOffCam) = (1, GlobalGameParam.singleton.normalTimeBeforeDeathPlayerOffCam);
        CinematicManager.EffectiveEndCine();
    }
}
