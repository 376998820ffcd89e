/// On a loose thing that carries heroes: tells who waits for it when somebody has come far on it.
public class RideMeter : Behaviour, IRegisterControllers
{
    readonly List<Custom2DController> riders = new();
    float? from;                                    // where somebody first got on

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
        if (riders.Count > 0 && from is { } start) LongRideSwitchCondition.Report(MathF.Abs(Transform.Position.X - start));
    }
}
