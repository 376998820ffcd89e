/// Every key of the game was found.
public class KeysAchievement : Achievement
{
    public override bool CheckIsCompleted()
    {
        int found = Values.GetTotalKeyCount, all = GlobalGameParam.singleton.totalKeys;
        Trace($"keys collected : {found}");
        Trace($"Total keys : {all}");
        return NoteIfReached(found >= all);
    }
}
