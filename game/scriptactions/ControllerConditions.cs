namespace ScriptActions;

/// States that a character must be in, or must not be in.
public class ControllerConditions
{
    public class StateCondition
    {
        public enum StateConditionType { NotThisState = 0, ShouldBeThisState = 1 }

        public StateConditionType type;
        [RaskoToTavikLib.StateName] public string state = "";                               // tag of a state in the character's state machine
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
