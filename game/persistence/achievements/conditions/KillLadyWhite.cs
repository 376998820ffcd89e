/// A boss was beaten: whoever asks knows it.
public class KillLadyWhite : Achievement
{
    public override bool CheckIsCompleted() => true;
}
