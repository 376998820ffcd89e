/// Makes foes slide off a bough that tilts too far.
public class ShedsFoes : Behaviour, IRegisterControllers, IChecked
{
    public float slideAngle = 15;                   // degrees: foes slide once the bough tilts this far
    public float speed = 22;                        // units a second at which foes slide, faster than most of them can run

    readonly List<Custom2DController> riders = new();
    RigidBody body;

    public override void OnStart() => body = Get<RigidBody>();

    public override void OnPhysicsStep()
    {
        if (riders.Count == 0 || MathF.Abs(body.Angle) < slideAngle) return;
        var down = -Sign(body.Angle) * Angles.ToDirection(body.Angle);
        for (int i = riders.Count - 1; i >= 0; i--)
        {
            var rider = riders[i];
            if (rider == null || rider.Hidden || rider.IsDead) riders.RemoveAt(i);
            else if (!rider.GetIsPlayerOrControlled()) rider.AddForceToRigidBody(speed * rider.RigidB2D.Mass * rider.RigidB2D.Drag * down, true);
        }
    }

    public void AddController(Custom2DController controller) => riders.AddUniqueList(controller);
    public void RemoveController(Custom2DController controller) => riders.Remove(controller);
    public void AddRigidbody(RigidBody body) { }
    public void RemoveRigidbody(RigidBody body) { }
    public bool Contains(Custom2DController controller) => riders.Contains(controller);
    public void AddForceToAll(Vector2 force) { }

    public IEnumerable<Mistake> SetupMistakes() => this.Needs<RegisterControllers>().Concat(this.Needs<RigidBody>());
}
