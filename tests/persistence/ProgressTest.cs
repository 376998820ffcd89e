/*
 * Puts the real catalogues into the shared `GlobalParam` before the constructor and tests of a
 * derived class run. Tests may replace a list there and call `LoadCatalogues` again, which sets
 * all the lists anew but leaves the save alone.
 */
using Brondelix.Content;

/// A game with the real lists of pickups, lanterns, skills, skins and deeds.
public abstract class ProgressTest : GameTest
{
    protected ProgressTest() => LoadCatalogues();

    protected static SavedData Save => SaveManager.GetSavedData();
    protected static GameSaveValues Values => Save.savedGameValues;

    protected static void LoadCatalogues()
    {
        (GlobalParam.CollectibleList, GlobalParam.PermanentAdventureBonuses, GlobalParam.UnlockableList) = (PickupCatalogue.AllPickups, PickupCatalogue.Bonuses, PickupCatalogue.Rewards);
        (GlobalParam.SkillList, GlobalParam.BuyableList, GlobalParam.CheckPointsList) = (Skills.AllSkills, Shop.AllSkins, CheckPoints.AllCheckPoints);
        GlobalParam.AchievementList = AchievementCatalogue.AllDeeds;
    }
}
