/// Puts a loose thing back to where it first lay if it falls into a pit or gets too far away.
public class ComesHome : Behaviour, IFxReferences
{
    public float deep = 6, far = float.PositiveInfinity;            // units below and beside that place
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
