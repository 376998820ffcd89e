/// A state that does one thing after the other and drops everything when it is left.
public sealed class Doing(Func<IEnumerator<Wait>> steps) : State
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
