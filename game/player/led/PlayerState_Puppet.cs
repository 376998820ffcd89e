/// A level or a script holds the hero. Only death or the end of the play frees him.
public class PlayerState_Puppet : PlayerState
{
    public override void Enter()
    {
        controller.TakeInputs(this);
        base.Enter();
    }

    public override void Exit()
    {
        controller.GiveInputsBack(this);
        base.Exit();
    }

    public override bool CanExitState(string nextStateTag) =>
        nextStateTag is StateNames.NormalMovement or StateNames.Dead && base.CanExitState(nextStateTag);
}
