using Brondelix.Content;

/// A game that knows the real catalogues.
public abstract class ProgressTest : GameTest
{
    protected ProgressTest() => LoadCatalogues();

    protected static SavedData Save => SaveManager.GetSavedData();
    protected static GameSaveValues Values => Save.savedGameValues;

    protected static void LoadCatalogues()
    {
        (GlobalParam.CollectibleList, GlobalParam.PermanentAdventureBonuses, GlobalParam.UnlockableList) = (Finds.Listed, Finds.Bonuses, Finds.Rewards);
        (GlobalParam.SkillList, GlobalParam.BuyableList, GlobalParam.CheckPointsList) = (Skills.Listed, Shop.Listed, CheckPoints.Listed);
        GlobalParam.AchievementList = Deeds.Listed;
    }
}
