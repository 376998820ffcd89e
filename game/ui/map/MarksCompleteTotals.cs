/// On the map: marks each total that is complete, and shows something special once all three are.
public class MarksCompleteTotals : Behaviour
{
    [Needed] public SceneObject allPips, allPlaybills, allKeys, everything;

    public override void OnEnabled()
    {
        var (save, tuning) = (SaveManager.GetSavedData(), GlobalGameParam.singleton);
        allPips.Active = save.savedGameValues.coinsCount >= tuning.totalCoins;
        allPlaybills.Active = save.CollectibleSaveData.NumberOfscrollCollected() >= tuning.totalScrolls;
        allKeys.Active = save.savedGameValues.keyCount >= tuning.totalKeys;
        everything.Active = allPips.Active && allPlaybills.Active && allKeys.Active;
    }
}
