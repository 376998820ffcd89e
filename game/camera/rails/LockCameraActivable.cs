using static CameraBlends;

/// Takes the camera from the heroes to a place, or from place to place, and keeps it there until it is deactivated.
public class LockCameraActivable : Activable
{
    const float ArrivalDistance = 1, ReturnDistance = 0.1f; // a move by steps ends when the camera is this many units from its goal: on the way there; on the way back

    public bool physicMvmt;                         // moves step by step at a given speed, not in a given time
    [Needed] public Transform target;               // a timed move also brings the camera to the target's depth
    public bool changeFov;
    public float targetFOV = 60;
    public float speed = 50;
    public bool constantMvmt;                       // the speed is in units a step; otherwise it is a share of the remaining way
    public float timeToLock = 2;                    // if `physicMvmt` is off: seconds of the move to the target, and of the move back
    public bool mixWithCameraInterpolate;           // zones may still shift the camera
    public bool useMultiTargets;
    public LockCameraTarget[] allTargets = [];
    public bool unlockWhenTransitionFinished;
    public float timeToUnLock = 2;                  // seconds until the camera follows the heroes fully again
    public bool goBackToFirstPlaceAfterFinished;
    public bool doNothingOnDesactivate;

    static LockCameraActivable holder;              // the component that took the camera last; null once the camera follows the heroes fully again

    float oldFOV;
    Vector3 oldPos;

    /// A factor for the speed of the next move to the target.
    public float SpeedMultiplier { get; set; } = 1;

    static PlayerCamera Rig => PlayerCamera.singleton;

    public override void Activate()
    {
        if (Rig == null) return;
        StopRoutines();
        (oldFOV, oldPos) = (Rig.DesiredFieldOfView, Rig.GetPosition());
        Lock(true);
        holder = this;
        Run(Travel());
    }

    public override void Deactivate()
    {
        StopRoutines();
        SpeedMultiplier = 1;
        if (doNothingOnDesactivate || Rig == null) return;
        if (!goBackToFirstPlaceAfterFinished) Run(GiveCameraBack());
        else if (oldFOV > 0) Run(physicMvmt ? ReturnAtSpeed() : GlideBack());
    }

    public override void Stop()
    {
        StopRoutines();
        if (Rig == null) return;
        Lock(false);
        Release();
    }

    public void InstantStop() => StopRoutines();

    // Gives the camera back, because nobody else would.
    public override void OnDisabled()
    {
        if (holder != this) return;
        Release();
        if (Rig == null) return;
        Lock(false);
        Rig.SetAllMovementMultiplier(1);
        if (changeFov && oldFOV > 0) Rig.DesiredFieldOfView = oldFOV;
    }

    void Release()
    {
        if (holder == this) holder = null;
    }

    void Lock(bool locked)
    {
        Rig.EnabledMovementBehavior = !locked;
        if (!mixWithCameraInterpolate && CinematicManager.CameraSwitching.Is(out var switching)) switching.Enabled = !locked;
    }

    IEnumerator<Wait> Travel()
    {
        if (!useMultiTargets) yield return Wait.For(physicMvmt ? MoveAtSpeed(target.Position, speed) : GlideTo(target.Position, timeToLock));
        else if (allTargets is not { Length: > 0 }) yield break;
        for (int i = 0; useMultiTargets && i < allTargets.Length; i++)
        {
            if (allTargets[i] is not { } stop || stop.target == null) yield break;
            yield return Wait.For(physicMvmt ? MoveAtSpeed(stop.target.Position, stop.speed * SpeedMultiplier) : GlideTo(stop.target.Position, stop.speed));
            if (i + 1 < allTargets.Length) yield return Wait.Seconds(stop.timeToStayIn);
        }
        if (unlockWhenTransitionFinished) Deactivate();
    }

    IEnumerator<Wait> GlideTo(Vector3 goal, float seconds)
    {
        var (place, offset, fieldOfView) = (Rig.GetPosition(), Rig.GetCameraCompLocalPosition(), Rig.DesiredFieldOfView);
        return AnimateFor(seconds / SpeedMultiplier, share =>
        {
            if (!mixWithCameraInterpolate) Rig.cameraComp.Transform.LocalPosition = offset.SmoothStep(Vector3.Zero, share);
            Rig.SetPosition(place.SmoothStep(goal, share));
            if (changeFov) Rig.DesiredFieldOfView = BlendSmoothly(fieldOfView, targetFOV, share);
        });
    }

    IEnumerator<Wait> MoveAtSpeed(Vector3 goal, float pace)
    {
        while (Rig.WayTo(goal) is var way && way.Length() > ArrivalDistance)
        {
            if (!mixWithCameraInterpolate) Rig.ReduceCameraOffset(pace);
            Rig.StepAlong(way, PlayerCamera.StepLength(way, constantMvmt) * pace);
            yield return Wait.NextStep;
        }
    }

    IEnumerator<Wait> GiveCameraBack()
    {
        Lock(false);
        float fieldOfView = Rig.DesiredFieldOfView;
        yield return Wait.For(AnimateFor(timeToUnLock, share =>
        {
            if (changeFov && oldFOV > 0) Rig.DesiredFieldOfView = Blend(fieldOfView, oldFOV, share);
            Rig.SetAllMovementMultiplier(share);
        }));
        Release();
    }

    IEnumerator<Wait> GlideBack()
    {
        var (place, fieldOfView) = (Rig.GetPosition(), Rig.DesiredFieldOfView);
        yield return Wait.For(AnimateFor(timeToLock, share =>
        {
            if (changeFov) Rig.DesiredFieldOfView = Blend(fieldOfView, oldFOV, share);
            Rig.SetPosition(Blend(place, oldPos, share));
        }));
        Lock(false);
        Release();
    }

    IEnumerator<Wait> ReturnAtSpeed()
    {
        while (Rig.WayTo(oldPos) is var way && way.Length() > ReturnDistance)
        {
            if (!mixWithCameraInterpolate) Rig.ReduceCameraOffset(speed * Clock.UnscaledDelta);
            Rig.StepAlong(way, (constantMvmt ? 1 : MathF.Max(way.Length(), 1)) * speed);
            yield return Wait.NextStep;
        }
        Lock(false);
        Release();
    }

    /// Calls `show` in each frame with the share of the time that has passed. It uses real time, and ends with a share of 1 or more.
    static IEnumerator<Wait> AnimateFor(float seconds, Action<float> show)
    {
        for (float start = Clock.UnscaledNow; ;)
        {
            float share = Progress(Clock.UnscaledNow - start, seconds);
            show(share);
            if (share >= 1) yield break;
            yield return Wait.NextFrame;
        }
    }
}
