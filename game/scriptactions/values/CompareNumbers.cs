namespace ScriptActions;

/// Tells how one number stands to another.
public class CompareNumbers : OneShotAction
{
    [Needed] public ScriptVariable<int> number = new();
    public ScriptVariable<int> to = 0;
    public ScriptEvent lessEvent, equalEvent, moreEvent;
    public bool everyFrame;                                     // it waits until there is something to tell

    protected override bool Repeats => everyFrame;

    protected override void Act() => Send(number.value < to.value ? lessEvent : number.value > to.value ? moreEvent : equalEvent);
}
