namespace ScriptActions;

/// Keeps the middle of the view inside a box until the script leaves the state that has this action. The `BoxCamera` on the box does the work.
public class SetBoxCamera : CameraAction, IChecked
{
    [Needed] public ScriptVariable<SceneObject> boxCameraObject = new();
    public ScriptVariable<float> toInfluenceTime = new(), backToNormalTime = new();         // seconds over which the camera's speed changes, at the start and at the end
    public ScriptVariable<float> cameraSpeedfactor = 1f;
    public ScriptVariable<Vector2> offset = new();
    public ScriptVariable<bool> usePlayerWeightFromCameraPath = new(), desactivateWhenNoPlayerLeft = new(), activatedDuringCine = new();

    // The box may shrink as the camera draws back.
    public bool changeScaleWithCamZoom, applyX, applyY;
    public float minCamZoom = -50, scaleXRatioOnMinCamZoom = 1, scaleYRatioOnMinCamZoom = 1;
    public float maxCamZoom = -100, scaleXRatioOnMaxCamZoom = 0.5f, scaleYRatioOnMaxCamZoom = 0.5f;
    public float changeScaleSpeedX = 5, changeScaleSpeedY = 5;

    BoxCamera guide;

    public IEnumerable<Mistake> Mistakes() => this.Needs<BoxCollider>(nameof(boxCameraObject), boxCameraObject);

    public override void OnWake()
    {
        if (!ObjectOf(boxCameraObject).Is(out var box) || box.Get<BoxCollider>() == null) TavikDebug.DebugLogError("No BoxCollider2D in SetBoxCamera ", Object);
        else guide = box.Add<BoxCamera>();
    }

    protected override bool TakeCamera()
    {
        if (guide == null) return false;
        SetUpGuide();
        guide.Activate();
        return true;
    }

    void SetUpGuide()
    {
        (guide.toInfluenceTime, guide.backToNormalTime, guide.cameraSpeedfactor) = (toInfluenceTime.value, backToNormalTime.value, cameraSpeedfactor.value);
        (guide.offset, guide.usePlayerWeightFromCameraPath) = (offset.value, usePlayerWeightFromCameraPath.value);
        (guide.desactivateWhenNoPlayerLeft, guide.activatedDuringCine) = (desactivateWhenNoPlayerLeft.value, activatedDuringCine.value);
        (guide.changeScaleWithCamZoom, guide.applyX, guide.applyY) = (changeScaleWithCamZoom, applyX, applyY);
        (guide.minCamZoom, guide.scaleXRatioOnMinCamZoom, guide.scaleYRatioOnMinCamZoom) = (minCamZoom, scaleXRatioOnMinCamZoom, scaleYRatioOnMinCamZoom);
        (guide.maxCamZoom, guide.scaleXRatioOnMaxCamZoom, guide.scaleYRatioOnMaxCamZoom) = (maxCamZoom, scaleXRatioOnMaxCamZoom, scaleYRatioOnMaxCamZoom);
        (guide.changeScaleSpeedX, guide.changeScaleSpeedY) = (changeScaleSpeedX, changeScaleSpeedY);
    }

    // Ends when no hero is left for the camera to follow.
    public override void OnFrame()
    {
        if (!guide.IsGuiding) Finish();
    }

    protected override void ReleaseCamera(bool gently)
    {
        if (guide == null) return;
        if (gently) guide.Deactivate();
        else guide.StopBox();
    }
}
