/// Opens the map by itself. U opens all places, N wins the level that is selected.
public class MapVisit : Behaviour
{
    public AdventureMapSelection.MenuSource from;

    static AdventureMapSelection Map => PlayerUI.GetCurrentAdditionalMenu as AdventureMapSelection;

    public override void OnStart() => PlayerUI.GetPlayerUI().EnableAdditionalMenu(AdditionalMenuData.AdditionalMenuType.MapSelector, true, true, false, () => Map.OpenMenuFrom = from);

    public override void OnFrame()
    {
        if (Map == null) return;
        if (Input.Keyboard.Pressed(KeyCode.U)) Map.DebugUnlockAllMobileLevels(true);
        if (!Input.Keyboard.Pressed(KeyCode.N)) return;
        Map.everythingIsUnlocked = true;        // levels that aren't there open too
        Map.DebugUnlockNextLevel();
    }
}
