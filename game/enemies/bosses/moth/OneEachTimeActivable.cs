/// Each activation switches on the next in the list, and the last one also everything that waits for the end.
public class OneEachTimeActivable : Activable
{
    [Needed] public Activable[] activables = [];
    public Activable[] atEnd = [];

    int next;

    public override void Activate()
    {
        if (next >= activables.Length) return;
        Set(activables[next++], true);
        if (next == activables.Length) SetAll(atEnd, true);
    }
}
