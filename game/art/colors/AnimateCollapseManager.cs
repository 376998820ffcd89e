/// Makes rubble jump now and then, as if all of it were about to come down.
public class AnimateCollapseManager : Behaviour
{
    public float bounceProbabilityPerSecond;        // despite the name, not per second: at 0.02, each body jumps in every physics step; at 0.01, in about half of them
    public Vector2 bouncePower;                     // force of the strongest jump: half of x to either side, all of y upward
    public float torquePower;
    public RigidBody[] rigidbodies = [];            // if left empty, all of this object and its children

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
