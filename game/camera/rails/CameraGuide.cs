/// While active, it tells the camera where to look, so that the camera doesn't simply look at the heroes.
public abstract class CameraGuide : Activable
{
    public float toInfluenceTime = 1, backToNormalTime = 1;     // seconds over which the camera's speed changes, at the start and at the end
    public float cameraSpeedfactor = 1;
    public Vector2 offset;
    public bool usePlayerWeightFromCameraPath = true;           // the leader counts most
    public bool desactivateWhenNoPlayerLeft;
    public bool activatedDuringCine;

    protected bool activated, firstTime;
    bool wasActive = true;

    public bool IsGuiding => activated;

    protected static PlayerCamera Rig => PlayerCamera.singleton;

    protected abstract bool CanGuide { get; }

    /// Returns where the camera should look while the heroes' middle is at this place.
    protected abstract Vector2 PlaceFor(Vector2 heroes);

    public override void Activate()
    {
        if (activated || Rig == null) return;
        firstTime = true;
        SetGuiding(true);
        ChangeSpeed(Rig.GetMaxAllMovementMultiplier() / 2, cameraSpeedfactor, toInfluenceTime);
    }

    public override void Deactivate()
    {
        if (!activated || Rig == null) return;
        SetGuiding(false);
        ChangeSpeed(Rig.GetMaxAllMovementMultiplier() / 2, 1, backToNormalTime);
    }

    // Lets the camera follow the heroes again, or it would stay where it is.
    public override void OnDisabled()
    {
        if (activated && Rig != null) Rig.GetCamTargetInUpdate = true;
    }

    protected virtual void SetGuiding(bool guides)
    {
        activated = guides;
        if (!guides && Rig != null) Rig.GetCamTargetInUpdate = true;
    }

    static void ChangeSpeed(float from, float to, float seconds) => PlayerCamera.ChangeAllMovementMultiplier(from, to, seconds, PlayerCamera.AllMov.both, false);

    public override void OnFrame()
    {
        if (!activated || !CanGuide || Rig == null) return;
        bool isActive = activatedDuringCine || !CinematicManager.isInCinematic, isAnybody = PlayerNetSpawner.SpawnedPlayers.Count > 0;
        if (isActive && !wasActive) ChangeSpeed(0, cameraSpeedfactor, toInfluenceTime);
        wasActive = isActive;
        if (!isActive) return;
        if (desactivateWhenNoPlayerLeft && !isAnybody)
        {
            Deactivate();
            return;
        }
        Rig.GetCamTargetInUpdate = false;
        var place = PlaceFor(PlayerCamera.FindCurrentPlayersCenterPoint(usePlayerWeightFromCameraPath, false).Flat());
        Rig.SetCamTarget((isAnybody ? place + offset : place).WithZ(0));
        firstTime = false;
    }
}
