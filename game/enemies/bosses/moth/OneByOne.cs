/// Each time it sets off the next one, and with the last all that is left.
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
