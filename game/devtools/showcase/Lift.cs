/// Comes to the floor from which it is called, and carries its passenger to the other floor.
public class Lift : StateMachine
{
    public float low, high;             // heights of the two floors
    public float speed = 8;             // units a second
    public float gateDelay = 0.8f;      // seconds

    float target;

    public override void DoItOnlyOnce()
    {
        base.DoItOnlyOnce();
        if (rootState.Childstates.Count > 0) return;
        rootState.AddChild(new State(), StateNames.Stopped);
        rootState.AddChild(new RoutineState(Ride), StateNames.GoToTarget);
    }

    public override void StartStateMachine() => InitStateMachine(StateNames.Stopped, null);

    public override void OnEnabled()
    {
        EventManager.AddListener(CustomMessage.InputFromEveryOneNeeded, OnInputNeeded);
        EventManager.AddListener(CustomMessage.StopInputFromEveryOne, OnInputStopped);
    }

    public override void OnDisabled()
    {
        EventManager.RemoveListener(CustomMessage.InputFromEveryOneNeeded, OnInputNeeded);
        EventManager.RemoveListener(CustomMessage.StopInputFromEveryOne, OnInputStopped);
    }

    void OnInputNeeded(object caller) => GoTo(IsNearer(((Component)caller).Transform.Position.Y, low, high) ? low : high);
    void OnInputStopped(object passenger) => GoTo(IsNearer(Transform.Position.Y, low, high) ? high : low);

    static bool IsNearer(float to, float a, float b) => MathF.Abs(to - a) < MathF.Abs(to - b);

    void GoTo(float height)
    {
        target = height;
        TransitionTo(StateNames.GoToTarget);
    }

    IEnumerator<Wait> Ride()
    {
        yield return Wait.Seconds(gateDelay);
        float way = MathF.Abs(target - Transform.Position.Y);
        if (way > 0.01f) yield return Wait.For(TavikAnimation.ChangeCoordinateTo(Transform, target, way / speed, TavikMath.Coordinate.y));
        TransitionTo(StateNames.Stopped);
        EventManager.SendMessage(this, CustomMessage.MoveCameraToGoodPlaceDone);
    }
}
