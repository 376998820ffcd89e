namespace ScriptActions;

/// Pulls the camera gently to a rail, keeps it there beside the heroes, and releases it gently.
public class FollowRail : CameraAction, IChecked
{
    public enum FollowType { projectX = 0, projectY = 1 }       // the rail gives the height at the heroes' X; the rail gives the X at the heroes' height

    const float toRailTime = 5, toNormalTime = 2.75f;           // seconds
    const float extraTimeWhenFar = 20;                          // seconds added when the rail is far away
    const float maxBlendDist = 60;                              // units at which the rail counts as far away
    const float influenceFull = 7.5f;                           // weight of the rail, as a multiple of the heroes' own

    public ScriptVariable<SceneObject> railObject = new();
    public FollowType followType;
    public bool activatedDuringCine;
    public bool keepSmoothMove = true;                          // the camera moves faster the farther it is from its place

    CameraRail rail;
    PlayerCamera.InfluenceTarget cameraPull;
    Routine blend;
    bool influenceAdded, firstTime, wasActive;

    bool IsSideways => followType == FollowType.projectX;

    /// How far the rail is from where the camera aims, as a share of `maxBlendDist`, at most 1.
    float Distance => Math.Clamp(Vector2.Distance(cameraPull.influenceTarget.Position.Flat(), Rig.GetCamTargetBeforeInfluence().Flat()) / maxBlendDist, 0, 1);

    public IEnumerable<Mistake> SetupMistakes() => this.Needs<EdgeCollider>(nameof(railObject), railObject);

    public override void OnWake()
    {
        if (!ObjectOf(railObject).Is(out var on)) return;
        rail = CameraRail.Of(on);
        var place = on.Transform.Find("FollowRailTarget");
        cameraPull = new() { influenceTarget = place != null ? place : new SceneObject("FollowRailTarget", on.Transform).Transform };
    }

    protected override bool TakeCamera()
    {
        if (rail is null) return false;
        (influenceAdded, firstTime, wasActive) = (false, true, true);
        Rig.RemoveInfluence(cameraPull);
        return true;
    }

    public override void OnFrame()
    {
        bool isActive = activatedDuringCine || !CinematicManager.isInCinematic;
        if (isActive && !wasActive) Restart();
        wasActive = isActive;
        if (!isActive) return;
        if (!influenceAdded && Rig.InfluencesCount() == 0) AddInfluence();
        if (influenceAdded) MoveInfluence(PlaceOnRail());
        if (firstTime) FadeInfluence(toRailTime + extraTimeWhenFar * Distance);
        firstTime = false;
    }

    // Starts again after a cutscene, because the cutscene has moved the camera.
    void Restart()
    {
        ReturnCameraToHeroes();
        cameraPull.influence = 0;
        firstTime = true;
    }

    void AddInfluence()
    {
        (cameraPull.type, cameraPull.influence, influenceAdded) = (PlayerCamera.AllMov.both, 0, true);
        cameraPull.influenceTarget.Position = Rig.GetCamTarget().Flat().WithZ(0) + Offset;
        FadeInfluence(toRailTime);
        if (keepSmoothMove) Rig.railActive = true;
        Rig.AddInfluence(cameraPull);
    }

    void FadeInfluence(float seconds)
    {
        blend.Stop();
        blend = Rig.FadeInfluence(cameraPull, influenceFull, seconds, false, GlobalGameParam.singleton.followRailInCurveInfluence);
    }

    // The camera looks ahead of the heroes along the rail, as it does elsewhere.
    Vector3 Offset => IsSideways ? new(Rig.CurrentOffset.X, 0, 0) : new(0, Rig.CurrentOffset.Y, 0);

    Vector3 PlaceOnRail()
    {
        var heroes = PlayerCamera.FindCurrentPlayersCenterPoint(true, false).Flat();
        var place = rail.PlaceFor(heroes, (RailCamera.Coordinate)followType);
        return (IsSideways ? place with { X = heroes.X } : place with { Y = heroes.Y }).WithZ(0) + Offset;
    }

    void MoveInfluence(Vector3 place)
    {
        cameraPull.influenceTarget.Position = place;
        bool isThere = cameraPull.influence >= influenceFull;
        (Rig.GetCamTargetInUpdate, Rig.UseSafeZone) = (!isThere, !isThere);
        Rig.SafeZoneSizeRatio = isThere ? 1 : 1 - cameraPull.influence / influenceFull;
        if (isThere) Rig.SetCamTarget(place);
    }

    void ReturnCameraToHeroes()
    {
        blend.Stop();
        (Rig.GetCamTargetInUpdate, Rig.UseSafeZone, Rig.SafeZoneSizeRatio) = (true, true, 1);
    }

    protected override void ReleaseCamera(bool gently)
    {
        ReturnCameraToHeroes();
        Rig.ForceUpdateCameraTarget();
        if (keepSmoothMove) Rig.railActive = false;
        if (gently)
        {
            cameraPull.type = IsSideways ? PlayerCamera.AllMov.y : PlayerCamera.AllMov.x;
            blend = Rig.FadeInfluence(cameraPull, 0, InfluenceCameraTrigger.IsReturnInstant ? 0 : toNormalTime * Distance, true, GlobalGameParam.singleton.followRailOutCurveInfluence);
        }
        else Rig.RemoveInfluence(cameraPull);
    }
}
