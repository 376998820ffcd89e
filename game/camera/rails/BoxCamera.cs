/// While it is activated, the middle of the picture stays in its box collider, as near to the heroes as it can.
public class BoxCamera : CameraGuide, IChecked
{
    // The box may shrink as the camera draws back, so that the picture's edges stay where they are.
    public bool changeScaleWithCamZoom;
    public float minCamZoom = -50, scaleXRatioOnMinCamZoom = 1, scaleYRatioOnMinCamZoom = 1;
    public float maxCamZoom = -100, scaleXRatioOnMaxCamZoom = 0.5f, scaleYRatioOnMaxCamZoom = 0.5f;
    public float changeScaleSpeedX = 5, changeScaleSpeedY = 5;      // times the game's seconds: soon it follows at once
    public bool applyX, applyY;

    BoxCollider myCol;

    protected override bool HasShape => myCol != null;

    public IEnumerable<Mistake> Mistakes() => this.Needs<BoxCollider>();

    public override void OnStart()
    {
        myCol = Get<BoxCollider>();
        if (myCol == null) TavikDebug.DebugLogError("No BoxCollider2D in BoxCamera " + Name);
    }

    public void StopBox() => Guide(false);

    protected override Vector2 PlaceFor(Vector2 heroes)
    {
        var box = myCol.Bounds;
        if (changeScaleWithCamZoom) Resize();
        return Vector2.Clamp(heroes, box.Min, box.Max);
    }

    void Resize()
    {
        float far = CameraBlends.ShareOf(minCamZoom - Rig.GetCameraCompPosition().Z, minCamZoom - maxCamZoom);
        var scale = Transform.LocalScale;
        if (applyX) scale.X = Blend(scale.X, Blend(scaleXRatioOnMinCamZoom, scaleXRatioOnMaxCamZoom, far), Clock.StepNow * changeScaleSpeedX);
        if (applyY) scale.Y = Blend(scale.Y, Blend(scaleYRatioOnMinCamZoom, scaleYRatioOnMaxCamZoom, far), Clock.StepNow * changeScaleSpeedY);
        Transform.LocalScale = scale;
    }
}
