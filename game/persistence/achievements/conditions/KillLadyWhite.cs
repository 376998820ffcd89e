/// A boss was beaten. This condition always passes, so it must only be checked after that.
public class KillLadyWhite : Achievement
{
    public override bool CheckIsCompleted() => true;
}
