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
    public ScriptVariable<float> lead = new();                  // units from its middle to a leader with whom it hurries; without any he may leave the picture
    public float toRailTimeTransition = 3.5f, toNormalTimeTransition = 3.5f;        // seconds

    CameraRail rail;
    Vector2 currentTarget;
    bool waits;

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
        if (WaitsForSomebody()) return;
        currentTarget += speed.value * Clock.Delta * Way;
        if (lead.value > 0 && Rig.farthestTargetController.Is(out var leader) && Vector2.Dot(leader.GetPosition().Flat() - currentTarget, Way) - lead.value is > 0 and var late) currentTarget += late * Way;
        if (followType == FollowType.projectX ? currentTarget.X > rail.End.X : currentTarget.Y > rail.End.Y) Finish();
    }

    Vector2 Way => followType == FollowType.projectX ? Vector2.UnitX : Vector2.UnitY;

    // Where all players are lost it stands still, whoever else runs on, and sets out again with whoever comes back.
    bool WaitsForSomebody()
    {
        var first = PlayerNetSpawner.PlayedHeroes.Find(static hero => hero != null && !hero.IsDead);
        if (first != null && waits) currentTarget = first.GetPosition().Flat();
        return waits = first == null;
    }

    protected override void GiveBack(bool gently)
    {
        if (gently) SpeedUp(toNormalTimeTransition);
        Rig.GetCamTargetInUpdate = true;
        if (activateDeathIfOffCam.value) Rig.PlayerOffCamAreKilled = false;
    }
}
