/// A loose thing that has fallen into a pit, or got too far away, lies where it first lay.
public class ComesHome : Behaviour, IFxReferences
{
    public float deep = 6, far = float.PositiveInfinity;            // units
    [FxName] public string comes = "";

    Vector3 home;

    public List<string> FxReferences => [comes];

    public override void OnStart() => home = Transform.Position;

    public override void OnFrame()
    {
        if (Transform.Position.Y > home.Y - deep && MathF.Abs(Transform.Position.X - home.X) < far) return;
        var body = Get<RigidBody>();
        (body.Position, body.Velocity, body.Spin) = (home.Flat(), Vector2.Zero, 0);
        FxSpawner.SpawnFx(comes, home, Quaternion.Identity, null);
    }
}
