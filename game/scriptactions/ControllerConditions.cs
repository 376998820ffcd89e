namespace ScriptActions;

/// What a character must, or must not, be doing.
public class ControllerConditions
{
    public class StateCondition
    {
        public enum StateConditionType { NotThisState = 0, ShouldBeThisState = 1 }

        public StateConditionType type;
        [RaskoToTavikLib.StateName] public string state = "";                               // a tag of its state machine
    }

    public StateCondition[] allConditions = [];

    public bool AreConditionsRespected(Custom2DController character)
    {
        if (character.stateMachine == null) return true;
        foreach (var condition in allConditions ?? [])
            if (character.stateMachine.IsStateActive(condition.state) != (condition.type == StateCondition.StateConditionType.ShouldBeThisState)) return false;
        return true;
    }
}
