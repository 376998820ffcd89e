/// The base of the tail's states, which move the tail themselves. `Tail.Position` is the tail's root, and `Tail.Angle` points from there to the tip.
public abstract class TailState : EnemyState
{
    protected EnemyGroundStateMachine_Boss_Centipede_Tail tailStatemachine;

    public override void Init()
    {
        base.Init();
        tailStatemachine = (EnemyGroundStateMachine_Boss_Centipede_Tail)StateMachine;
    }

    protected float tailSize => tailStatemachine.tailSize;
    protected float GeneralSpeed => tailStatemachine.fightTail.currentStep?.generalSpeed ?? 1;
    protected Transform Tail => StateMachine.Transform;

    protected void PlaceAt(Vector2 place, float angle)
    {
        Tail.Position = place.WithZ(Tail.Position.Z);
        Tail.Angle = angle;
        Body.Velocity = Vector2.Zero;
    }

    /// Moves the tail nearer, slower and slower. The speed is the share of the way that it covers per second.
    protected void MoveToward(Vector2 place, float speed) => Tail.Position = Blend(Position, place, speed * Clock.Step).WithZ(Tail.Position.Z);

    protected void ShowFace(string state) => tailStatemachine.ShowFace(state);

    protected void SetMovementRatios(float both) => controller.CurrentXAnimMovementRatio = controller.CurrentYAnimMovementRatio = both;
}
