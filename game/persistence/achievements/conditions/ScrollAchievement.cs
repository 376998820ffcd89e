/// Every key of the game was found; despite the name, scrolls don't count. This achievement also reports the players' progress.
public class ScrollAchievement : KeysAchievement
{
    public override int GetProgression() => SaveManager.GetSavedData().CollectibleSaveData.GetNumberOfKeysCollectedRatio();
}
