/// Starts with a state that the level designer chooses.
public class CustomizableStateMachine : StateMachine
{
    [RaskoToTavikLib.StateName] public string initialStateTag;

    public override void StartStateMachine() => InitStateMachine(initialStateTag, null);
}
