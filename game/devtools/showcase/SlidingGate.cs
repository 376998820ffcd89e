/// The gate of a lift, on one floor. It rises when the lift arrives at this floor, and drops once somebody has boarded.
public class SlidingGate : StateMachine
{
    public float rise = 9;              // units
    public float seconds = 0.7f;

    float closed;

    public override void DoItOnlyOnce()
    {
        base.DoItOnlyOnce();
        if (rootState.Childstates.Count > 0) return;
        closed = Transform.Position.Y;
        rootState.AddChild(new State(), StateNames.idle);
        rootState.AddChild(new RoutineState(() => Slide(closed + rise)), StateNames.MoveOut);
        rootState.AddChild(new RoutineState(() => Slide(closed)), StateNames.MoveIn);
    }

    public override void StartStateMachine() => InitStateMachine(StateNames.idle, null);

    public override void OnEnabled()
    {
        EventManager.AddListener(CustomMessage.MoveCameraToGoodPlaceDone, OnLiftArrived);
        EventManager.AddListener(CustomMessage.StopInputFromEveryOne, OnInputStopped);
    }

    public override void OnDisabled()
    {
        EventManager.RemoveListener(CustomMessage.MoveCameraToGoodPlaceDone, OnLiftArrived);
        EventManager.RemoveListener(CustomMessage.StopInputFromEveryOne, OnInputStopped);
    }

    void OnLiftArrived(object lift)
    {
        if (MathF.Abs(((Lift)lift).Transform.Position.Y - closed) < 2) TransitionTo(StateNames.MoveOut);
    }

    void OnInputStopped(object passenger)
    {
        if (IsStateActive(StateNames.MoveOut)) TransitionTo(StateNames.MoveIn);
    }

    IEnumerator<Wait> Slide(float to) => TavikAnimation.ChangeCoordinateTo(Transform, to, seconds, TavikMath.Coordinate.y);
}
