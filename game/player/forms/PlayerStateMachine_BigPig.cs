/// Runs the big pig.
// later: its own base, its roll in place of the run, and its slide.
public class PlayerStateMachine_BigPig : PlayerStateMachine_Generic
{
    public override void DoItOnlyOnce()
    {
        base.DoItOnlyOnce();
        KeepLittle();
    }

    public override void ResetStateMachine()
    {
        base.ResetStateMachine();
        InitStateMachine(StateNames.NormalMovement);
    }
}
