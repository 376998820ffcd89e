/// Shifts the camera: the deeper inside the heroes are, the more.
/// It can also change the field of view and how the camera looks ahead, both in full as soon as the heroes are inside.
/// Where several such zones overlap, the one entered last counts.
public class DistanceInterpolate_CameraTrigger : DistanceInterpolate
{
    public enum SpeedType { Normal = 0, Fast_ONLY_SPECIAL_CASES = 1 }

    const float MIN_BLEND_TIME = 1;

    static readonly Vector3 AxisWeights = new(1.5f, 2, 1);      // factors on the time that a shift takes, by axis: the more players notice it, the slower it is

    public Vector3 positionOffset;

    // For several heroes: units that the camera draws back while they are far apart, and while they are close together; speeds of zooming out, and in.
    // With the default values below, the camera behaves as usual.
    public float multiPlayerZOffsetOverride = -1, multiPlayerMinimumZOffsetOverride;
    public float multiPlayerDezoomSpeedOverride = -1, multiPlayerZoomSpeedOverride = -1;

    public bool changeCameraOffsets;
    public Vector2 centerOffset, leftOffset, rightOffset;
    public bool changeFieldOfView;
    public float newFieldOfView = 60;
    public SpeedType speedType;

    public static readonly List<DistanceInterpolate_CameraTrigger> activeCameraInterpolates = new();

    bool modified;
    float switchingTime = 1;

    static PlayerCamera Rig => PlayerCamera.singleton;

    public override void OnEnabled()
    {
        base.OnEnabled();
        var tuning = GlobalGameParam.singleton;
        switchingTime = MathF.Min(MathF.Max((positionOffset * AxisWeights).Length() * tuning.cameraInterpolateZoomRatioPerDist, MIN_BLEND_TIME), tuning.maxCameraInterpolateTime);
        if (speedType == SpeedType.Fast_ONLY_SPECIAL_CASES) switchingTime /= 2;
    }

    public override void OnStart()
    {
        if (exteriorZoneGo != null && centerZoneGo != null) exteriorZoneGo.Layer = centerZoneGo.Layer = Layers.Find("Level Design");
        base.OnStart();
    }

    public override void OnDisabled()
    {
        base.OnDisabled();
        ClearEffect();
    }

    protected override void DoSomethingWithCenterTriggerObjects(List<SceneObject> touching) { }
    protected override void DoSomethingWithExteriorTriggerObjects(List<SceneObject> touching) { }

    protected override void Interpolate()
    {
        base.Interpolate();
        if (Rig == null || !Rig.CanTakeInterpolateTriggerDuringCine || MeasureRatioInside() is not { } ratio)
        {
            if (modified) ClearEffect();
            return;
        }
        modified = true;
        activeCameraInterpolates.AddUniqueList(this);
        if (activeCameraInterpolates[^1] == this && !float.IsNaN(ratio)) Apply(ratio);
    }

    /// Returns how far the heroes have come into this zone: up to 1, or null while they are outside.
    float? MeasureRatioInside()
    {
        var heroes = (PlayerNetSpawner.SpawnedPlayers.Count > 0 ? PlayerCamera.FindCurrentPlayersCenterPoint(true, true) : Rig.GetCameraCompPosition()).Flat();
        if (centerCollider.Contains(heroes)) return 1;
        if (!exteriorCollider.Contains(heroes)) return null;
        return setExteriorZoneOnCenter ? 1 : GetRatioCollider(heroes, centerCollider, exteriorCollider);
    }

    void Apply(float ratio)
    {
        if (CinematicManager.CameraSwitching.Is(out var switching))
            switching.SwitchToNewPositionRotationFieldOfViewFromTrigger(positionOffset * ratio, Vector3.Zero, changeFieldOfView ? newFieldOfView : Rig.DesiredFieldOfView, switchingTime, ratio >= 1);
        Rig.MultiPlayerDezoomSpeedOverrideFromTrigger = ScaleOverride(multiPlayerDezoomSpeedOverride, ratio, -1);
        Rig.MultiPlayerZoomSpeedOverrideFromTrigger = ScaleOverride(multiPlayerZoomSpeedOverride, ratio, -1);
        Rig.MultiPlayerZOffsetOverrideFromTrigger = ScaleOverride(multiPlayerZOffsetOverride, ratio, 0);
        Rig.MultiPlayerZMinimumOffsetOverrideFromTrigger = ratio * (float.IsNaN(multiPlayerMinimumZOffsetOverride) ? 0 : multiPlayerMinimumZOffsetOverride);
        if (changeCameraOffsets) Rig.OverrideCameraOffsets(centerOffset, leftOffset, rightOffset);
        else Rig.RevertOverrideCameraOffsets();
    }

    // Values below 0 mean "as usual". They aren't scaled, or they would become 0 at the rim, which means something else.
    static float ScaleOverride(float wish, float ratio, float ifNoNumber) => float.IsNaN(wish) ? ifNoNumber : wish < 0 ? wish : wish * ratio;

    protected override void ClearEffect()
    {
        activeCameraInterpolates.Remove(this);
        modified = false;
        if (activeCameraInterpolates.Count > 0 || Rig == null) return;
        if (CinematicManager.CameraSwitching.Is(out var switching)) switching.ResetChangesFromTrigger(switchingTime);
        Rig.ForgetZoomOverrides();
    }
}
