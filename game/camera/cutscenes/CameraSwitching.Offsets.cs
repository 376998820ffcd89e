using static CameraBlends;

// Zones gradually shift the camera within its rig, and change its field of view. Some menus undo these changes.
public partial class CameraSwitching
{
    float fieldOfViewModifiedByTriggers = -1, currentFieldOfView;
    float modifiedByTriggersSwitchingTime = -1, timeSinceStartedModifyingByTriggers;
    float headStart;                                // seconds of the blend skipped at its start, so that the camera is already moving
    Vector3 desiredPositionOffsetFromTrigger, desiredRotationOffsetFromTrigger, currentPositionOffsetFromTrigger, currentRotationOffsetFromTrigger;
    bool resetTriggerValue = true;                  // whether the blend removes all offsets

    /// The field of view without any offset.
    public float normalFieldOfView { get; set; }

    /// The blend takes `switchingTime` times the game's `cameraTriggerTimeRatio`. Asking for the same offsets again doesn't restart it.
    public void SwitchToNewPositionRotationFieldOfViewFromTrigger(Vector3 newPosOffset, Vector3 newRotOffset, float newFieldOfView, float switchingTime, bool resetTime)
    {
        bool isNeutral = newFieldOfView <= -1 && Same(newPosOffset, Vector3.Zero) && Same(newRotOffset, Vector3.Zero);
        if (Same(newPosOffset, desiredPositionOffsetFromTrigger) && Same(newRotOffset, desiredRotationOffsetFromTrigger)
            && switchingTime == modifiedByTriggersSwitchingTime && isNeutral == resetTriggerValue) return;
        (desiredPositionOffsetFromTrigger, desiredRotationOffsetFromTrigger) = (newPosOffset, newRotOffset);
        if (Rig != null) StartOffsetBlend(Rig.DesiredFieldOfView);
        else TavikDebug.DebugLogError("Missing PlayerCamera Component on CameraSwitching", Object);
        (fieldOfViewModifiedByTriggers, resetTriggerValue, modifiedByTriggersSwitchingTime) = (newFieldOfView, isNeutral, switchingTime);
        headStart = timeSinceStartedModifyingByTriggers = resetTime ? 0 : MathF.Min(timeSinceStartedModifyingByTriggers, switchingTime / 2);
    }

    public void ResetChangesFromTrigger(float switchingTime)
    {
        if (Rig != null) Rig.RevertOverrideCameraOffsets();
        SwitchToNewPositionRotationFieldOfViewFromTrigger(Vector3.Zero, Vector3.Zero, -1, switchingTime, true);
        CameraChangesFromTrigger(true);
    }

    /// Drops the offsets at once. Call it when nobody can see the view jump.
    public void ForgetChangesFromTrigger()
    {
        ResetChangesFromTrigger(0);
        if (Rig == null) return;
        Rig.SetCameraCompLocalPosition(Vector3.Zero);
        Rig.SetCameraCompLocalRotation(Quaternion.Identity);
    }

    public void ResetPositionRotationFieldOfViewFromTrigger()
    {
        StartOffsetBlend(Rig.GetCameraCompEffectiveFieldOfView());
        (fieldOfViewModifiedByTriggers, timeSinceStartedModifyingByTriggers, headStart) = (-1, 0, 0);
    }

    void StartOffsetBlend(float fieldOfView) =>
        (currentPositionOffsetFromTrigger, currentRotationOffsetFromTrigger, currentFieldOfView) = (Rig.GetCameraCompLocalPosition(), Angles.Of(Rig.GetCameraCompLocalRotation()), fieldOfView);

    public void CameraChangesFromTrigger(bool canSwitch)
    {
        if (!canSwitch || Rig == null) return;
        float duration = modifiedByTriggersSwitchingTime * GlobalGameParam.singleton.cameraTriggerTimeRatio, elapsed = timeSinceStartedModifyingByTriggers;
        if (resetTriggerValue ? elapsed >= duration : elapsed > duration) return;
        var goal = desiredPositionOffsetFromTrigger with { Z = resetTriggerValue ? 0 : ClampDepth(desiredPositionOffsetFromTrigger.Z) };
        if (!Rig.CanDezoom && goal.Z < currentPositionOffsetFromTrigger.Z) return;
        if (elapsed < duration) timeSinceStartedModifyingByTriggers += Rig.UpdateWhenGameInPause ? Clock.UnscaledDelta : Clock.Delta;
        float share = Progress(timeSinceStartedModifyingByTriggers, duration), first = Progress(headStart, duration);
        Rig.DesiredFieldOfView = Blend(currentFieldOfView, fieldOfViewModifiedByTriggers > 0 ? fieldOfViewModifiedByTriggers : normalFieldOfView, ProgressAfterHeadStart(share, first, easings: 1));
        Rig.SetCameraCompLocalPosition(Blend(currentPositionOffsetFromTrigger, goal, ProgressAfterHeadStart(share, first, easings: 2)));
        Rig.SetCameraCompLocalRotation(BlendRotation(Angles.ToRotation(currentRotationOffsetFromTrigger), Angles.ToRotation(desiredRotationOffsetFromTrigger), ProgressAfterHeadStart(share, first, easings: 0)));
    }

    /// Returns the progress of a blend that skips its start: 0 at the share `first`, 1 at the end. If it began with `first` instead of 0, the view would jump.
    static float ProgressAfterHeadStart(float share, float first, int easings)
    {
        for (int i = 0; i < easings; i++) (share, first) = (TavikGeometry.Ease(share), TavikGeometry.Ease(first));
        return Progress(share - first, 1 - first);
    }

    /// Limits the depth, so that no offset moves the camera farther back than `maxZCamera` units.
    float ClampDepth(float depth)
    {
        float left = MathF.Abs(GlobalGameParam.singleton.maxZCamera) - MathF.Abs(Rig.GetCameraCompPosition().Z), now = Rig.GetCameraCompLocalPosition().Z;
        return left < 0 && MathF.Abs(now) < MathF.Abs(depth) ? now - left : depth;
    }
}
