/// A state that runs a routine of steps, and stops it when the state is left.
public sealed class RoutineState(Func<IEnumerator<Wait>> steps) : State
{
    Routine routine;

    public override void Enter()
    {
        base.Enter();
        routine = StateMachine.Run(steps());
    }

    public override void Exit()
    {
        routine.Stop();
        base.Exit();
    }
}
