/// Every key of the game was found.
public class KeysAchievement : Achievement
{
    public override bool CheckIsCompleted() => Reached(Values.GetTotalKeyCount >= GlobalGameParam.singleton.totalKeys);
}
