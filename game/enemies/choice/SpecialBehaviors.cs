/// Things that an enemy does now and then in a fight, besides attacking.
public class SpecialBehaviors
{
    public SpecialBehavior[] allBehaviors = [];

    /// Returns whether the enemy has begun one of these behaviours. `step` is in seconds.
    public bool CheckGoToSpecialBehavior(AI2DController controller, ref EnemySizeCategory category, float step)
    {
        if (!controller.enemyFight.CanChooseToAttack) return false;
        foreach (var behavior in allBehaviors)
        {
            if (!behavior.IsPossible(controller, category, step) || !Dice.Shared.Chance(behavior.happenRandomlyEvery * step)) continue;
            if (EnemyFight.IsStrike(controller.stateMachine.GetState(behavior.stateToGo)) && !EnemiesManager.CanStrikeNow(controller)) continue;
            controller.stateMachine.TransitionTo(behavior.stateToGo);
            return true;
        }
        return false;
    }
}

public class SpecialBehavior
{
    // Overridden in content/creatures/Foe.cs.
    public float happenRandomlyEvery = 0.5f;                    // chance per second
    public bool needAllConditions = true;                       // if off, one is enough
    public SpecialBehaviorCondition[] allConditions = [];
    [RaskoToTavikLib.StateName] public string stateToGo;

    public bool IsPossible(AI2DController controller, in EnemySizeCategory category, float step)
    {
        foreach (var condition in allConditions)
            if (condition.IsConditionRespected(controller, category, step) != needAllConditions) return !needAllConditions;
        return needAllConditions;
    }
}

public abstract class SpecialBehaviorCondition : Behaviour
{
    public abstract bool IsConditionRespected(AI2DController controller, EnemySizeCategory category, float step);
}
