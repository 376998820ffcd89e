namespace ScriptActions;

/// The camera runs along a rail by itself, and the heroes had better keep up with it.
public class AutoFollowCam : CameraAction, IChecked
{
    public enum FollowType { projectX = 0, projectY = 1 }       // it runs to the right, or up

    const float Slow = 0.1f;                                    // share of its movement with which the camera sets out, there and back

    public ScriptVariable<SceneObject> railObject = new();
    public FollowType followType;
    public Vector2 offset;
    public ScriptVariable<float> speed = 5f;                    // units a second
    public ScriptVariable<bool> activateDeathIfOffCam = new();  // who stays behind is lost
    public float toRailTimeTransition = 3.5f, toNormalTimeTransition = 3.5f;        // seconds

    CameraRail rail;
    Vector2 currentTarget;

    public IEnumerable<Mistake> Mistakes() => this.Needs<EdgeCollider>(nameof(railObject), railObject);

    public override void OnWake() => rail = CameraRail.Of(ObjectOf(railObject));

    protected override bool TakeOver()
    {
        if (rail is null) return false;
        currentTarget = Rig.GetCamTarget().Flat();
        if (activateDeathIfOffCam.value) Rig.PlayerOffCamAreKilled = true;
        SpeedUp(toRailTimeTransition);
        return true;
    }

    static void SpeedUp(float seconds) => PlayerCamera.ChangeAllMovementMultiplier(Slow, 1, seconds, PlayerCamera.AllMov.both, true);

    public override void OnFrame()
    {
        Rig.GetCamTargetInUpdate = false;
        Rig.SetCamTarget((rail.PlaceFor(currentTarget, (RailCamera.Coordinate)followType) + offset).At(0));
        currentTarget += speed.value * Clock.Delta * (followType == FollowType.projectX ? Vector2.UnitX : Vector2.UnitY);
        if (followType == FollowType.projectX ? currentTarget.X > rail.End.X : currentTarget.Y > rail.End.Y) Finish();
    }

    protected override void GiveBack(bool gently)
    {
        if (gently) SpeedUp(toNormalTimeTransition);
        Rig.GetCamTargetInUpdate = true;
        if (activateDeathIfOffCam.value) Rig.PlayerOffCamAreKilled = false;
    }
}
