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

    BoxCamera boxCamera;

    public IEnumerable<Mistake> SetupMistakes() => this.Needs<BoxCollider>(nameof(boxCameraObject), boxCameraObject);

    public override void OnWake()
    {
        if (!ObjectOf(boxCameraObject).Is(out var box) || box.Get<BoxCollider>() == null) TavikDebug.DebugLogError("No BoxCollider2D in SetBoxCamera ", Object);
        else boxCamera = box.Add<BoxCamera>();
    }

    protected override bool TakeCamera()
    {
        if (boxCamera == null) return false;
        SetUpBoxCamera();
        boxCamera.Activate();
        return true;
    }

    void SetUpBoxCamera()
    {
        (boxCamera.toInfluenceTime, boxCamera.backToNormalTime, boxCamera.cameraSpeedfactor) = (toInfluenceTime.value, backToNormalTime.value, cameraSpeedfactor.value);
        (boxCamera.offset, boxCamera.usePlayerWeightFromCameraPath) = (offset.value, usePlayerWeightFromCameraPath.value);
        (boxCamera.desactivateWhenNoPlayerLeft, boxCamera.activatedDuringCine) = (desactivateWhenNoPlayerLeft.value, activatedDuringCine.value);
        (boxCamera.changeScaleWithCamZoom, boxCamera.applyX, boxCamera.applyY) = (changeScaleWithCamZoom, applyX, applyY);
        (boxCamera.minCamZoom, boxCamera.scaleXRatioOnMinCamZoom, boxCamera.scaleYRatioOnMinCamZoom) = (minCamZoom, scaleXRatioOnMinCamZoom, scaleYRatioOnMinCamZoom);
        (boxCamera.maxCamZoom, boxCamera.scaleXRatioOnMaxCamZoom, boxCamera.scaleYRatioOnMaxCamZoom) = (maxCamZoom, scaleXRatioOnMaxCamZoom, scaleYRatioOnMaxCamZoom);
        (boxCamera.changeScaleSpeedX, boxCamera.changeScaleSpeedY) = (changeScaleSpeedX, changeScaleSpeedY);
    }

    // Ends once no hero is left, but only if `desactivateWhenNoPlayerLeft` is on.
    public override void OnFrame()
    {
        if (!boxCamera.IsGuiding) Finish();
    }

    protected override void ReleaseCamera(bool gently)
    {
        if (boxCamera == null) return;
        if (gently) boxCamera.Deactivate();
        else boxCamera.StopBox();
    }
}
