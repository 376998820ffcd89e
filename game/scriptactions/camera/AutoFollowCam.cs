namespace ScriptActions;

/// The camera runs along a rail by itself, and the heroes had better keep up with it.
public class AutoFollowCam : CameraAction, IChecked
{
    public enum FollowType { projectX = 0, projectY = 1 }       // direction in which the camera runs: to the right; up

    const float Slow = 0.1f;                                    // share of its full speed at which the camera sets off, both to the rail and back to the heroes

    public ScriptVariable<SceneObject> railObject = new();
    public FollowType followType;
    public Vector2 offset;
    public ScriptVariable<float> speed = 5f;                    // units a second
    public ScriptVariable<bool> activateDeathIfOffCam = new();  // kills heroes who are off screen
    public ScriptVariable<float> maxHeroLead = new();           // units that the first hero may be ahead of the camera's middle before it hurries; 0: never hurries, and he may run off screen
    public float toRailTimeTransition = 3.5f, toNormalTimeTransition = 3.5f;        // seconds

    CameraRail rail;
    Vector2 currentTarget;
    bool isWaiting;

    public IEnumerable<Mistake> SetupMistakes() => this.Needs<EdgeCollider>(nameof(railObject), railObject);

    public override void OnWake() => rail = CameraRail.Of(ObjectOf(railObject));

    protected override bool TakeCamera()
    {
        if (rail is null) return false;
        currentTarget = Rig.GetCamTarget().Flat();
        if (activateDeathIfOffCam.value) Rig.PlayerOffCamAreKilled = true;
        SpeedUpCamera(toRailTimeTransition);
        return true;
    }

    static void SpeedUpCamera(float seconds) => PlayerCamera.ChangeAllMovementMultiplier(Slow, 1, seconds, PlayerCamera.AllMov.both, true);

    public override void OnFrame()
    {
        Rig.GetCamTargetInUpdate = false;
        Rig.SetCamTarget((rail.PlaceFor(currentTarget, (RailCamera.Coordinate)followType) + offset).WithZ(0));
        if (WaitsForSomebody()) return;
        currentTarget += speed.value * Clock.Delta * Axis;
        if (maxHeroLead.value > 0 && Rig.farthestTargetController.Is(out var leader) && Vector2.Dot(leader.GetPosition().Flat() - currentTarget, Axis) - maxHeroLead.value is > 0 and var late) currentTarget += late * Axis;
        if (followType == FollowType.projectX ? currentTarget.X > rail.End.X : currentTarget.Y > rail.End.Y) Finish();
    }

    Vector2 Axis => followType == FollowType.projectX ? Vector2.UnitX : Vector2.UnitY;

    // When all players are beaten, the camera waits, even if heroes played by the computer run on. It sets out again with the first player who comes back.
    bool WaitsForSomebody()
    {
        var first = PlayerNetSpawner.PlayedHeroes.Find(static hero => hero != null && !hero.IsDead);
        if (first != null && isWaiting) currentTarget = first.GetPosition().Flat();
        return isWaiting = first == null;
    }

    protected override void ReleaseCamera(bool gently)
    {
        if (gently) SpeedUpCamera(toNormalTimeTransition);
        Rig.GetCamTargetInUpdate = true;
        if (activateDeathIfOffCam.value) Rig.PlayerOffCamAreKilled = false;
    }
}
