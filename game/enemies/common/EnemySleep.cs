/// Puts enemies to sleep where they stand, and wakes them. Each routine runs on its own enemy, and ends when this enemy goes back to the pool.
/// Otherwise it would disturb the enemy's next fight.
public static class EnemySleep
{
    const string WakeUp = "Alive";
    const string Awake = "Idle", FallingDown = "Falling";   // the animator's states in which the waking ends
    const float MaxWaitForWaking = 1;                       // seconds to wait for the waking to begin

    public static Routine Begin(Custom2DController enemy, int pose, bool turns, float? angle) => enemy.Run(FallAsleep(enemy, pose, turns, angle));

    static IEnumerator<Wait> FallAsleep(Custom2DController enemy, int pose, bool turns, float? angle)
    {
        yield return Wait.NextFrame;                        // its state machine starts in the first frame
        if (enemy.Animator != null)
        {
            enemy.Animator.SetFloat("AliveAnimIndex", pose);
            enemy.Animator.ResetTrigger(WakeUp);            // it may still be set from a call that found the enemy awake
        }
        enemy.stateMachine.TransitionTo(StateNames.WaitForTrigger);
        if (turns) enemy.FlipCharacter(force: false);
        if (angle is { } degrees) enemy.Transform.Rotation = Angles.PlaneRotation(degrees);
    }

    public static void EndAtOnce(Custom2DController enemy, string next)
    {
        SleepsUnseen.Wake(enemy);
        enemy.AnimatorPlay(Awake);
        enemy.stateMachine.TransitionTo(next);
    }

    /// Wakes the enemy from the pose in which it fell asleep.
    public static Routine End(Custom2DController enemy, string next)
    {
        SleepsUnseen.Wake(enemy);
        enemy.Animator.SetTrigger(WakeUp);
        return enemy.Run(WaitUntilAwake(enemy, next));
    }

    static IEnumerator<Wait> WaitUntilAwake(Custom2DController enemy, string next)
    {
        while (enemy.Animator != null && !enemy.Animator.State().IsName(Awake) && !enemy.Animator.State().IsName(FallingDown)) yield return Wait.NextFrame;
        enemy.stateMachine.TransitionTo(next);
    }

    /// Startles the enemy awake, whatever pose it slept in.
    public static void Startle(Custom2DController enemy, string next)
    {
        SleepsUnseen.Wake(enemy);
        enemy.AnimatorPlay(WakeUp);
        enemy.Run(WaitUntilUp(enemy, next));
    }

    static IEnumerator<Wait> WaitUntilUp(Custom2DController enemy, string next)
    {
        for (float waited = 0; waited < MaxWaitForWaking && !enemy.IsAnimatorStateWithNameActive(WakeUp); waited += Clock.Delta) yield return Wait.NextFrame;
        while (enemy.IsAnimatorStateWithNameActive(WakeUp)) yield return Wait.NextFrame;
        enemy.stateMachine.TransitionTo(next);
    }
}
