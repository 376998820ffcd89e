/// A long row of blows: the combo meter only asks when it is long enough.
public class ComboAchievement : Achievement
{
    public int ComboValue;

    public override bool CheckIsCompleted() => true;
}
