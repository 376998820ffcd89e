/// Puts a loose thing back to where it first lay if it falls into a pit or gets too far away.
public class ComesHome : Behaviour
{
    public float fallDepth = 6, farthestDistance = float.PositiveInfinity; // units: how far it may fall below its first place, and how far it may move to the side
    [FxName] public string returnFx = "";

    Vector3 home;

    public override void OnStart() => home = Transform.Position;

    public override void OnFrame()
    {
        if (Transform.Position.Y > home.Y - fallDepth && MathF.Abs(Transform.Position.X - home.X) < farthestDistance) return;
        var body = Get<RigidBody>();
        (body.Position, body.Velocity, body.AngularVelocity) = (home.Flat(), Vector2.Zero, 0);
        FxSpawner.SpawnFx(returnFx, home, Quaternion.Identity, null);
    }
}
