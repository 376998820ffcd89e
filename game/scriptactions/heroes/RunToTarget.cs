namespace ScriptActions;

/// Sends a hero to a place; he runs there by himself.
public class RunToTarget : ScriptAction
{
    public ScriptVariable<SceneObject> playerObject = new();
    [Needed] public ScriptVariable<SceneObject> target = new();
    public ScriptVariable<Vector2> followOffset = new();        // units from the target, while the hero follows it
    public float speedRatio = 1;                                // share of a fully pushed stick
    public float directionAtEnd;                                // side to which the hero looks at the end; 0: no change
    public bool exitWhenReachingTarget = true;                  // off: the hero follows the target until he is sent elsewhere or the script ends
    public float tolerance = 1;                                 // only for enemies: units from the target at which they count as arrived
    public ScriptEvent targetReachedEvent;

    Custom2DController hero;
    Routine start;                                              // waits until heroes can be sent

    public override void OnEnter()
    {
        if (!ObjectOf(playerObject).Is(out var runner) || target.value == null || !runner.GetAbove<Custom2DController>().Is(out hero)) return;
        if (hero.isTransformation) hero.ResetBehavior(goOutOfTransform: true, changeState: true, resetPhysicCols: true);
        start = TavikUtility.RunWhenTrue(hero, SendHero, CinematicZoneTrigger.CanStartMovingPlayers);
        RunUntilScriptEnds(SendEventOnArrival());
        Finish();
    }

    void SendHero()
    {
        if (target.value.Is(out var goal)) hero.stateMachine.TransitionTo(StateNames.FastRunTransition, new FastRunTransitionParam
        {
            speedRatio = speedRatio,
            tolerance = tolerance,
            target = goal.Transform.Position.Flat(),
            directionAtEnd = directionAtEnd,
            exitWhenReachingTarget = exitWhenReachingTarget,
            followOffset = followOffset.value,
            followTarget = goal.Transform,
        });
    }

    IEnumerator<Wait> SendEventOnArrival()
    {
        while (hero != null && !hero.stateMachine.IsStateActive(StateNames.NormalMovement)) yield return Wait.NextFrame;
        if (hero == null) yield break;
        if (!start.IsRunning) hero = null;      // from now on, `OnStop` leaves the hero alone: another action may be sending him somewhere
        Send(targetReachedEvent);
    }

    // A hero who still runs obeys his player again.
    public override void OnStop()
    {
        start.Stop();
        if (hero != null && hero.stateMachine.IsStateActive(StateNames.FastRunTransition)) hero.stateMachine.TransitionTo(StateNames.NormalMovement);
        hero = null;
    }
}
