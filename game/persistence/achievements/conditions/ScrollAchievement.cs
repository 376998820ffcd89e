/// Every key of the game was found. It also reports the players' progress.
public class ScrollAchievement : KeysAchievement
{
    public override int GetProgression() => SaveManager.GetSavedData().CollectibleSaveData.GetNumberOfKeysCollectedRatio();
}
