namespace ScriptActions;

/// Wakes an enemy that sleeps.
public class SetEnemyAlive : ScriptAction
{
    [Needed] public ScriptVariable<SceneObject> target = new();
    [Needed, RaskoToTavikLib.StateName] public string stateToGo = StateNames.NormalMovement;
    public bool skipTransition;                                 // the enemy is awake at once
    public bool finishAfterAnim = true;                         // off: the script goes on while the enemy wakes

    Routine waking;

    // If there is no enemy to wake, the script waits for ever, unless `finishAfterAnim` is off.
    public override void OnEnter()
    {
        RunsEachFrame = false;
        if (target.value.Is(out var sleeper) && sleeper.GetAbove<Custom2DController>().Is(out var enemy) && enemy.Animator != null) Wake(enemy);
        if (!target.IsNone && !finishAfterAnim) Finish();
    }

    void Wake(Custom2DController enemy)
    {
        if (skipTransition)
        {
            EnemySleep.EndAtOnce(enemy, stateToGo);
            Finish();
            return;
        }
        waking = EnemySleep.End(enemy, stateToGo);
        RunsEachFrame = true;
    }

    public override void OnFrame()
    {
        if (!waking.IsRunning) Finish();
    }
}
