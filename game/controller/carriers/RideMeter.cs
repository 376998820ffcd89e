/// Measures how far heroes ride on a loose thing, and reports it to switches that wait for a long ride.
public class RideMeter : Behaviour, IRegisterControllers
{
    readonly List<Custom2DController> riders = new();
    float? from;                                    // the x at which somebody first got on

    public override void OnEnabled() => (from, _) = (null, riders.RemoveAll(static _ => true));

    public void AddController(Custom2DController controller)
    {
        riders.AddUniqueList(controller);
        from ??= Transform.Position.X;
    }

    public void RemoveController(Custom2DController controller) => riders.Remove(controller);
    public bool Contains(Custom2DController controller) => riders.Contains(controller);
    public void AddRigidbody(RigidBody body) { }
    public void RemoveRigidbody(RigidBody body) { }
    public void AddForceToAll(Vector2 force) { }

    public override void OnFrame()
    {
        if (riders.Count > 0 && from is { } start) LongRideSwitchCondition.ReportRide(MathF.Abs(Transform.Position.X - start));
    }
}
