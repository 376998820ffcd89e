/// While the heroes are in its collider and their leader is on the ground, the camera follows closely: for stairs and slopes.
public class GroundedPlayerCameraFollowTrigger : Behaviour
{
    const float PauseAfterStop = 1;                 // seconds for which a zone does nothing after it was stopped

    public Collider myCol;                          // by default, the collider on this object
    public bool centerOfPlayerWithPonderation = true;
    public float backToNormalTime = 1, toInfluenceTime = 1;     // seconds

    bool triggerOn, lastFrameWasActive;
    float nextUpdate, timeSinceChange, ratioOnStop, currentRatio = 1;

    public override void OnStart()
    {
        if (myCol == null) myCol = Get<Collider>();
    }

    public override void OnDisabled() => Stop();

    public void Stop()
    {
        (triggerOn, lastFrameWasActive, nextUpdate) = (false, false, PauseAfterStop);
        if (PlayerCamera.singleton.Is(out var camera)) camera.SafeZoneSizeRatio = 1;
    }

    public override void OnFrame()
    {
        if (nextUpdate > 0) nextUpdate -= Clock.Delta;
        else if (myCol != null && PlayerCamera.singleton.Is(out var camera) && camera.farthestTargetController.Is(out var leader))
        {
            bool isActive = leader.IsGrounded && myCol.Contains(PlayerCamera.FindCurrentPlayersCenterPoint(centerOfPlayerWithPonderation, false).Flat());
            if (triggerOn) camera.SafeZoneSizeRatio = NextRatio(isActive);
            triggerOn = isActive || triggerOn && currentRatio < 1;
        }
    }

    float NextRatio(bool isActive)
    {
        if (isActive != lastFrameWasActive) (lastFrameWasActive, timeSinceChange, ratioOnStop) = (isActive, 0, currentRatio);
        timeSinceChange += Clock.Delta;
        return currentRatio = isActive ? Math.Clamp(1 - CameraBlends.Progress(timeSinceChange, toInfluenceTime), 0, ratioOnStop) * ratioOnStop
            : timeSinceChange >= backToNormalTime ? 1 : Blend(ratioOnStop, 1, timeSinceChange / backToNormalTime);
    }
}
