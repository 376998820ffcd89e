/// Checks whether its targets are characters in a certain state.
public class StateMachineSwitchCondition : ReferenceSwitchCondition
{
    [Needed, RaskoToTavikLib.StateName] public string neededState = "";        // one of `StateNames`

    public override Type[] CompatibleTypes => [typeof(SceneObject), typeof(Custom2DController), typeof(Reference)];

    public override void OnEnabled()
    {
        // A controller further down in the hierarchy isn't found.
        SetTest<SceneObject>(target => StateCheck(target.Get<Custom2DController>()));
        SetTest<Custom2DController>(StateCheck);
        base.OnEnabled();
    }

    /// <summary>
    /// A missing controller or state machine counts as not being in the state, so an object without
    /// one can be polled, but it never passes the test.
    /// </summary>
    public bool StateCheck(Custom2DController character) => character != null && character.stateMachine != null && character.stateMachine.IsStateActive(neededState);
}
