/// A hero steers a creature.
public class ControlFreakAchievement : Achievement
{
    public override bool CheckIsCompleted() => Heroes.Any(static hero => hero.stateMachine.IsStateActive(StateNames.Control));
}
