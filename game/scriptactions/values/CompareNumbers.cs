namespace ScriptActions;

/// Compares a number with another, and sends the event for less, equal or more.
public class CompareNumbers : OneShotAction
{
    [Needed] public ScriptVariable<int> number = new();
    public ScriptVariable<int> to = 0;
    public ScriptEvent lessEvent, equalEvent, moreEvent;
    public bool everyFrame;                                     // keeps comparing until there is an event to send

    protected override bool ActsEachFrame => everyFrame;

    protected override void Act() => Send(number.value < to.value ? lessEvent : number.value > to.value ? moreEvent : equalEvent);
}
