using static AdditionalMenuData;

/// Opens a full-screen menu when a hero walks into it, and gives the players something to spend there.
public class OpensMenu : Behaviour
{
    public AdditionalMenuType menu;
    public int keys, coins;
    public string[] playbillLevels = [];    // levels whose first playbill counts as found
    public ScrollViewerUI.MenuSource playbillSource = ScrollViewerUI.MenuSource.PauseMenu;      // the wall of playbills behaves as if it was opened from this menu

    bool hasBeenVisited;                    // false until the first visit, which also shows the menu's tutorial

    public override void OnTriggerEnter(Contact contact)
    {
        if (contact.Other.Layer != Layers.Player || PlayerUI.IsInAdditionalMenu || !PlayerUI.Current.Is(out var hud)) return;
        var purse = SaveManager.GetSavedData().savedGameValues;
        purse.AddCollectedKeys(keys - purse.GetAvalaibleKeysCount());
        purse.AddCollectedCoins(coins - purse.GetAvalaibleCoinsCount());
        purse.needToDisplaySkillTutorial = purse.needToDisplaySkinTutorial = !hasBeenVisited;
        hasBeenVisited = true;
        foreach (string level in playbillLevels) SaveManager.GetSavedData().CollectibleSaveData.SetCollected(level, 0, CollectibleData.CollectibleType.Scroll, false);
        PauseManager.PauseGame();
        hud.HideUI(null);
        hud.EnableAdditionalMenu(menu, true, true, false, PrepareMenu);
    }

    void PrepareMenu()
    {
        if (PlayerUI.GetCurrentAdditionalMenu is HeroPagesUI pages) pages.OpenMenuFrom = HeroPagesUI.MenuSource.PauseMenu;
        else if (PlayerUI.GetCurrentAdditionalMenu is ScrollViewerUI viewer) (viewer.OpenMenuFrom, viewer.scrollToUnlock) = (playbillSource, playbillLevels[0]);
    }
}
