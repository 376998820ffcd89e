/// A building block for state machines: its lantern burns for a while, then another state follows.
public class LanternStateHolder : StateHolder
{
    public SceneObject lantern;
    public float seconds = 1;
    [RaskoToTavikLib.StateName] public string next;

    public override State GetState() => new LanternState(lantern, seconds, next);
}

class LanternState(SceneObject lantern, float seconds, string next) : State
{
    public override void Enter()
    {
        base.Enter();
        lantern.Active = true;
    }

    public override void UpdateState()
    {
        base.UpdateState();
        if (timeSinceInState > seconds) StateMachine.TransitionTo(next);
    }

    public override void Exit()
    {
        base.Exit();
        lantern.Active = false;
    }
}
