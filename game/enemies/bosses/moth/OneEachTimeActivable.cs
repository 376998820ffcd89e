/// Each activation switches on the next entry of the list. The last one also switches on everything in `activatedAtEnd`.
public class OneEachTimeActivable : Activable
{
    [Needed] public Activable[] activables = [];
    public Activable[] activatedAtEnd = [];

    int next;

    public override void Activate()
    {
        if (next >= activables.Length) return;
        Set(activables[next++], true);
        if (next == activables.Length) SetAll(activatedAtEnd, true);
    }
}
