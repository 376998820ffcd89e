/// A long combo. It always passes, because the combo meter only asks for it once the combo is long enough.
public class ComboAchievement : Achievement
{
    public int ComboValue;

    public override bool CheckIsCompleted() => true;
}
