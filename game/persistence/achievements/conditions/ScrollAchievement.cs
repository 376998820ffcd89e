/// Every key of the game was found; it tells how far players are.
public class ScrollAchievement : KeysAchievement
{
    public override int GetProgression() => SaveManager.GetSavedData().CollectibleSaveData.GetNumberOfKeysCollectedRatio();
}
