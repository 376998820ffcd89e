namespace ScriptActions;

/// Wakes all enemies that sleep.
public class SetAllEnemiesAlive : OneShotAction
{
    [Needed, RaskoToTavikLib.StateName] public string stateToGo = StateNames.NormalMovement;
    public bool skipTransition;                                 // the enemies are awake at once

    readonly List<AI2DController> sleepers = new();

    protected override void Act()
    {
        sleepers.Clear();
        sleepers.AddRange(EnemyWaitForTrigger.AllWaitingControllers);           // copied, because enemies leave that list when they wake
        foreach (var enemy in sleepers)
            if (enemy.Animator == null) continue;
            else if (skipTransition) EnemySleep.EndAtOnce(enemy, stateToGo);
            else EnemySleep.Startle(enemy, stateToGo);
    }
}
