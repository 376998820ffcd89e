/// Rubble that jumps now and then, before all of it comes down.
public class AnimateCollapseManager : Behaviour
{
    public float bounceProbabilityPerSecond;        // a body's chance to jump in a physics step, times the step's 0.02 seconds; at 0.02, it jumps in every step
    public Vector2 bouncePower;                     // the force of a jump, at most
    public float torquePower;
    public RigidBody[] rigidbodies = [];            // all below this object when left empty

    public override void OnStart()
    {
        if (rigidbodies.Length == 0) rigidbodies = Object.GetAllBelow<RigidBody>();
    }

    public override void OnPhysicsStep()
    {
        var dice = Dice.Shared;
        foreach (var body in rigidbodies)
        {
            if (dice.Float() > bounceProbabilityPerSecond / Clock.Step || body == null) continue;
            body.AddForce(new((dice.Float() - 0.5f) * bouncePower.X, dice.Float() * bouncePower.Y));
            body.AddTorque((dice.Float() - 0.5f) * torquePower);
        }
    }
}
