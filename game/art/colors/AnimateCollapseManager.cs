/// Rubble that jumps now and then, before all of it comes down.
public class AnimateCollapseManager : Behaviour
{
    public float bounceProbabilityPerSecond;        // of each body, divided by the length of a step: 0.02 and more is in every one
    public Vector2 bouncePower;                     // the force of a jump, at most
    public float torquePower;
    public RigidBody[] rigidbodies = [];            // all below it unless set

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
