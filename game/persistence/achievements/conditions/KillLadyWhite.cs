/// A boss was beaten. It always passes, because it is only checked after that.
public class KillLadyWhite : Achievement
{
    public override bool CheckIsCompleted() => true;
}
