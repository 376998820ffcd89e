namespace ScriptActions;

/// Writes a number into a variable, or counts it up or down.
public class SetNumber : OneShotAction
{
    [Needed] public ScriptVariable<int> number = new();
    public ScriptVariable<int> to = new();                      // not set: only adds to the old number
    public int increment;

    protected override void Act() => number.value = (to.IsNone ? number.value : to.value) + increment;
}
