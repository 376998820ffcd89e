namespace ScriptActions;

/// Writes a number into a variable, or counts it up or down.
public class SetNumber : OneShotAction
{
    [Needed] public ScriptVariable<int> number = new();
    public ScriptVariable<int> to = new();                      // else it stays, and is only counted
    public int add;

    protected override void Act() => number.value = (to.IsNone ? number.value : to.value) + add;
}
