/// The states that a character has beyond those of its machine.
public class AdditionalStates : Behaviour
{
    public StateHolder[] allNewStates;

    /// The machine calls it once, at its first start.
    public void AddNewStates(StateMachine s)
    {
        if (allNewStates is null) return;
        foreach (var holder in allNewStates)
        {
            if (holder == null) continue;
            var parent = string.IsNullOrEmpty(holder.parentTag) || holder.parentTag == "None" ? s.rootState : s.GetState(holder.parentTag);
            if (parent is null || holder.GetState() is not { } state) continue;
            if (holder.additionnalTags is { Length: > 0 } more) parent.AddChild(state, [.. more, holder.myTag]);
            else parent.AddChild(state, holder.myTag);
        }
    }
}
