// How the camera moves on a tour. In the first second, it glides from where it was to `currentCineTarget`.
// After that, the tour sets the camera's place directly.
public partial class FastCineTrigger
{
    const float FIRSTBLEND = 1;                                     // seconds

    Transform currentCineTarget;                                    // marks the tour's current place
    Vector3 startPosition;
    bool isCameraBack, lastCanTakeInterpolate;
    Routine firstBlendRoutine, cineRoutine;

    static GlobalGameParam Tuning => GlobalGameParam.singleton;
    static Wait UntilDark => Wait.Seconds(2 * Tuning.loadingFadeTime);

    void TakeCamera()
    {
        isCameraBack = false;
        firstBlendRoutine.Stop();
        cineRoutine.Stop();
        firstBlendRoutine = Run(FirstBlend());
        cineRoutine = Run(EffectiveFastCine());
        lastCanTakeInterpolate = Rig.RealCanTakeInterpolateTriggerDuringCine;
        Rig.canTakeInterpolateTriggerDuringCine = canTakeInterpolateTriggerDuringCine;
    }

    IEnumerator<Wait> FirstBlend()
    {
        Rig.EnabledMovementBehavior = false;
        yield return Wait.NextFrame;
        yield return Wait.NextFrame;
        var from = Rig.GetPosition();
        Rig.SafeZoneSizeRatio = 0;
        Rig.ResetMovementToAddNextFrame();
        for (float start = Clock.Now; Clock.Now - start <= FIRSTBLEND;)
        {
            if (!PauseManager.IsPaused) Rig.SetCinePosition(Blend(from, currentCineTarget.Position, (Clock.Now - start) / FIRSTBLEND));
            yield return Wait.NextFrame;
        }
    }

    IEnumerator<Wait> EffectiveFastCine()
    {
        (currentCineTarget.Position, startPosition) = (Rig.GetCinePosition(), Rig.GetPosition());
        foreach (var stop in allTargets)
        {
            if (stop is null || stop.target == null) continue;
            yield return Wait.For(stop.teleportCam ? Jump(stop.target) : Glide(stop.target));
            yield return Wait.For(StayOn(stop.target, Tuning.fastCineTimeStayPerTarget + stop.offsetTimeStayOnTarget));
        }
        yield return Wait.NextFrame;
        Rig.FadeOutThenInCamera(true);
        yield return UntilDark;
        GiveCameraBack();
        yield return UntilDark;
        CinematicManager.StopCurrentFastCine();
    }

    IEnumerator<Wait> Jump(Transform target)
    {
        yield return Wait.NextFrame;
        Rig.FadeOutThenInCamera(true);
        yield return UntilDark;
        Show(target.Position);
        yield return UntilDark;
    }

    IEnumerator<Wait> Glide(Transform target)
    {
        var from = currentCineTarget.Position;
        float seconds = Math.Clamp(Vector3.Distance(from, target.Position) * Tuning.fastCineRatioDist, Tuning.fastCineMinTimePerTarget, Tuning.fastCineMaxTimePerTarget);
        for (float time = 0; time < seconds; time += PauseManager.IsPaused ? 0 : Clock.Delta)
        {
            Show(from.SmoothStep2(target.Position, time / seconds));
            yield return Wait.NextFrame;
        }
    }

    // Keeps following the target, which may move.
    IEnumerator<Wait> StayOn(Transform target, float seconds)
    {
        for (float time = 0; time < seconds; time += PauseManager.IsPaused ? 0 : Clock.Delta)
        {
            Show(target.Position);
            yield return Wait.NextFrame;
        }
        Show(target.Position);
    }

    void Show(Vector3 place)
    {
        currentCineTarget.Position = place;
        if (!firstBlendRoutine.IsRunning) Rig.SetCinePosition(place);
    }

    // Shows the heroes first, because the camera only looks for visible ones.
    void GiveCameraBack()
    {
        isCameraBack = true;
        CinematicManager.MakeAllPlayerVisibleAgain();
        Rig.influenceCooldown = reactivateInfluenceAfter;
        Rig.EnabledMovementBehavior = Rig.GetCamTargetInUpdate = Rig.UseSafeZone = true;
        Rig.SafeZoneSizeRatio = 1;
        Rig.CanDezoom = true;                       // a `CameraFrame` where the camera arrives may forbid it again
        Rig.SetCineLocalPosition(Vector3.Zero);
        Rig.JumpToTarget();
        if (atEndTeleportCamToStartPosition) Rig.SetPosition(startPosition);
    }
}
