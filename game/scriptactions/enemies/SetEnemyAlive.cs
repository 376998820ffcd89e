namespace ScriptActions;

/// Wakes an enemy that sleeps.
public class SetEnemyAlive : ScriptAction
{
    [Needed] public ScriptVariable<SceneObject> target = new();
    [Needed, RaskoToTavikLib.StateName] public string stateToGo = StateNames.NormalMovement;
    public bool skipTransition;                                 // it is awake at once
    public bool finishAfterAnim = true;                         // else the script goes on while it wakes

    Routine waking;

    // Without anybody to wake it waits for ever.
    public override void OnEnter()
    {
        Looks = false;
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
        Looks = true;
    }

    public override void OnFrame()
    {
        if (!waking.IsRunning) Finish();
    }
}
