/// Puts enemies to sleep where they stand, and wakes them. Each routine runs on its enemy: back in the pool, that may be lent to another fight.
public static class EnemySleep
{
    const string WakeUp = "Alive";
    const string Awake = "Idle", Falls = "Falling";         // the animator's states in which the waking ends
    const float Patience = 1;                               // seconds for the waking to begin

    public static Routine Begin(Custom2DController enemy, int pose, bool turns, float? angle) => enemy.Run(FallAsleep(enemy, pose, turns, angle));

    static IEnumerator<Wait> FallAsleep(Custom2DController enemy, int pose, bool turns, float? angle)
    {
        yield return Wait.NextFrame;                        // its machine starts with its first frame
        if (enemy.Animator != null)
        {
            enemy.Animator.SetFloat("AliveAnimIndex", pose);
            enemy.Animator.ResetTrigger(WakeUp);            // a call that found it awake is still there
        }
        enemy.stateMachine.TransitionTo(StateNames.WaitForTrigger);
        if (turns) enemy.FlipCharacter(force: false);
        if (angle is { } degrees) enemy.Transform.Rotation = Angles.Flat(degrees);
    }

    public static void EndAtOnce(Custom2DController enemy, string next)
    {
        SleepsUnseen.Rouse(enemy);
        enemy.AnimatorPlay(Awake);
        enemy.stateMachine.TransitionTo(next);
    }

    /// It wakes as it fell asleep.
    public static Routine End(Custom2DController enemy, string next)
    {
        SleepsUnseen.Rouse(enemy);
        enemy.Animator.SetTrigger(WakeUp);
        return enemy.Run(WaitUntilAwake(enemy, next));
    }

    static IEnumerator<Wait> WaitUntilAwake(Custom2DController enemy, string next)
    {
        while (enemy.Animator != null && !enemy.Animator.State().IsName(Awake) && !enemy.Animator.State().IsName(Falls)) yield return Wait.NextFrame;
        enemy.stateMachine.TransitionTo(next);
    }

    /// It starts up, however it lay there.
    public static void Startle(Custom2DController enemy, string next)
    {
        SleepsUnseen.Rouse(enemy);
        enemy.AnimatorPlay(WakeUp);
        enemy.Run(WaitUntilUp(enemy, next));
    }

    static IEnumerator<Wait> WaitUntilUp(Custom2DController enemy, string next)
    {
        for (float waited = 0; waited < Patience && !enemy.IsAnimatorStateWithNameActive(WakeUp); waited += Clock.Delta) yield return Wait.NextFrame;
        while (enemy.IsAnimatorStateWithNameActive(WakeUp)) yield return Wait.NextFrame;
        enemy.stateMachine.TransitionTo(next);
    }
}
