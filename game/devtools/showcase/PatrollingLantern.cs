/// Floats to and fro on its floor, calls the lift, rides to the other floor and carries on there.
public class PatrollingLantern : StateMachine
{
    public Lift lift;
    public SpriteRenderer glow;
    public float heightAboveFloor = 9;  // units over the floor
    public float[] turningPoints = [];  // x of its turning point, on the low floor and on the high one
    public float[] gatePositions = [];  // x where it waits for the lift, on each floor
    public float speed = 9;             // units a second

    int floor;                          // 0 is the low floor, 1 the high one

    public override void DoItOnlyOnce()
    {
        base.DoItOnlyOnce();
        if (rootState.Childstates.Count > 0) return;
        State outside = new(), travelling = new();
        rootState.AddChild(outside, StateNames.NormalBehavior);
        outside.AddChild(new RoutineState(Patrol), StateNames.NormalMovement);
        outside.AddChild(new RoutineState(CallLift), StateNames.WaitForControl);
        rootState.AddChild(travelling, StateNames.Control);
        travelling.AddChild(new RoutineState(BoardLift), StateNames.GoToTarget);
        travelling.AddChild(new State(), StateNames.Stopped);
    }

    public override void StartStateMachine() => InitStateMachine(StateNames.NormalMovement, null);

    public override void OnEnabled() => EventManager.AddListener(CustomMessage.MoveCameraToGoodPlaceDone, OnLiftArrived);
    public override void OnDisabled() => EventManager.RemoveListener(CustomMessage.MoveCameraToGoodPlaceDone, OnLiftArrived);

    IEnumerator<Wait> Patrol()
    {
        yield return Wait.For(FloatTo(turningPoints[floor]));
        yield return Wait.Seconds(0.6f);
        yield return Wait.For(FloatTo(gatePositions[floor]));
        TransitionTo(StateNames.WaitForControl);
    }

    IEnumerator<Wait> FloatTo(float x)
    {
        var to = new Vector3(x, (floor == 0 ? lift.low : lift.high) + heightAboveFloor, Transform.Position.Z);
        return TavikAnimation.MoveToTarget(Transform, to, Vector3.Distance(Transform.Position, to) / speed);
    }

    /// Blinks until the lift is there.
    IEnumerator<Wait> CallLift()
    {
        EventManager.SendMessage(this, CustomMessage.InputFromEveryOneNeeded);
        return TavikAnimation.SwitchBetweenColors(glow, Color.White, Color.White.WithAlpha(0.2f), 0.3f, 0.3f, 60);
    }

    void OnLiftArrived(object arrived)
    {
        if (IsStateActive(StateNames.WaitForControl)) TransitionTo(StateNames.GoToTarget);
        else if (IsStateActive(StateNames.Control)) TavikUtility.RunAfter(LeaveLift, 0.7f);
    }

    IEnumerator<Wait> BoardLift()
    {
        glow.color = Color.White;
        yield return Wait.Seconds(0.7f);                // the gate opens
        yield return Wait.For(FloatTo(lift.Transform.Position.X));
        Transform.SetParent(lift.Transform);
        TransitionTo(StateNames.Stopped);
        EventManager.SendMessage(this, CustomMessage.StopInputFromEveryOne);
    }

    void LeaveLift()
    {
        floor = 1 - floor;
        Transform.SetParent(null);
        TransitionTo(StateNames.NormalMovement);
    }
}
