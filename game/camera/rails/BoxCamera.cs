/// While active, it keeps the middle of the view inside its box collider, as near to the heroes as possible.
public class BoxCamera : CameraGuide, IChecked
{
    // The box may shrink as the camera draws back, so that the edges of the view stay where they are.
    public bool changeScaleWithCamZoom;
    public float minCamZoom = -50, scaleXRatioOnMinCamZoom = 1, scaleYRatioOnMinCamZoom = 1;
    public float maxCamZoom = -100, scaleXRatioOnMaxCamZoom = 0.5f, scaleYRatioOnMaxCamZoom = 0.5f;
    public float changeScaleSpeedX = 5, changeScaleSpeedY = 5;      // how quickly the box changes its size
    public bool applyX, applyY;

    BoxCollider myCol;

    protected override bool CanGuide => myCol != null;

    public IEnumerable<Mistake> SetupMistakes() => this.Needs<BoxCollider>();

    public override void OnStart()
    {
        myCol = Get<BoxCollider>();
        if (myCol == null) TavikDebug.DebugLogError("No BoxCollider2D in BoxCamera " + Name);
    }

    public void StopBox() => SetGuiding(false);

    protected override Vector2 PlaceFor(Vector2 heroes)
    {
        var box = myCol.Bounds;
        if (changeScaleWithCamZoom) Resize();
        return Vector2.Clamp(heroes, box.Min, box.Max);
    }

    void Resize()
    {
        float far = CameraBlends.Progress(minCamZoom - Rig.GetCameraCompPosition().Z, minCamZoom - maxCamZoom);
        var scale = Transform.LocalScale;
        if (applyX) scale.X = Blend(scale.X, Blend(scaleXRatioOnMinCamZoom, scaleXRatioOnMaxCamZoom, far), Clock.PhysicsNow * changeScaleSpeedX);
        if (applyY) scale.Y = Blend(scale.Y, Blend(scaleYRatioOnMinCamZoom, scaleYRatioOnMaxCamZoom, far), Clock.PhysicsNow * changeScaleSpeedY);
        Transform.LocalScale = scale;
    }
}
