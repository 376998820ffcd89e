/// Players own every skin.
public class AllSkinUnlockAchievement : Achievement
{
    public override bool CheckIsCompleted()
    {
        var bought = SaveManager.GetSavedData().BuyableSaveData;
        return NoteIfReached(bought.buyablesActivated.Skip(1).All(item => item is null || bought.IsUnlocked(item.buyableName))); // the first one isn't for sale
    }
}
