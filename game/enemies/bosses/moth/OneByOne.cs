/// Each activation switches on the next in the list, and the last one also everything that waits for the end.
public class OneByOne : Activable
{
    [Needed] public Activable[] each = [];
    public Activable[] atEnd = [];

    int next;

    public override void Activate()
    {
        if (next >= each.Length) return;
        Set(each[next++], true);
        if (next == each.Length) SetAll(atEnd, true);
    }
}
