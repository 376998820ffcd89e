/// Lets a boss fetch heroes from their rafters, when he has no other plans and somebody has been up there for too long.
public class ShakeDownStateHolder : StateHolder
{
    public ShakeDownState state = new();
    public Rafter[] rafters = [];                               // of his arena
    public float patience = 4;                                  // seconds

    AI2DController body;

    public override State GetState() => state;

    public override void OnWake() => body = Get<AI2DController>();

    public override void OnPhysicsStep()
    {
        if (body.IsDead || !body.IsIn(StateNames.AfterAttack)) return;
        foreach (var rafter in rafters)
        {
            if (rafter == null || rafter.OccupiedTime < patience) continue;
            body.stateMachine.TransitionTo(myTag, rafter);
            return;
        }
    }
}
