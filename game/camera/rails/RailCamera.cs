/// While it is activated, the camera runs along the edge collider of this object, and keeps pace with the heroes.
public class RailCamera : CameraGuide, IChecked
{
    /// Which coordinate the camera on the rail shares with the heroes. The last option simply takes the nearest place.
    public enum Coordinate { x = 0, y = 1, xy_OBSOLETE = 2 }

    public Coordinate coordinateCheck;
    public float angleWeight;                       // added to the squared distance of rail segments that run opposite to the current one, so that the camera avoids them
    public bool keepSmoothMove;                     // the camera's speed grows with its distance from its goal

    CameraRail rail;

    protected override bool CanGuide => rail is not null;

    public IEnumerable<Mistake> SetupMistakes()
    {
        if (Get<EdgeCollider>() is not { points.Length: > 1 }) yield return new(nameof(Object), "has no line to run along: add an EdgeCollider of two points or more beside it");
    }

    public override void OnStart()
    {
        rail = CameraRail.Of(Object);
        if (rail is null) TavikDebug.DebugLogError("No EdgeCollider2D in WindCamera " + Name);
    }

    public void StopRail() => SetGuiding(false);

    protected override void SetGuiding(bool guides)
    {
        base.SetGuiding(guides);
        SetOnRail(guides);
    }

    public override void OnEnabled()
    {
        if (activated) SetOnRail(true);
    }

    public override void OnDisabled()
    {
        base.OnDisabled();
        if (activated) SetOnRail(false);
    }

    void SetOnRail(bool isOnRail)
    {
        if (keepSmoothMove && Rig != null) Rig.railActive = isOnRail;
    }

    protected override Vector2 PlaceFor(Vector2 heroes) => rail.PlaceFor(heroes, coordinateCheck, firstTime ? 0 : angleWeight);
}
