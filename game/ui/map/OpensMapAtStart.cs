/// Opens the map straight away, for trying it out. U opens all places, N wins the selected level.
public class OpensMapAtStart : Behaviour
{
    public AdventureMapSelection.MenuSource from;

    static AdventureMapSelection Map => PlayerUI.GetCurrentAdditionalMenu as AdventureMapSelection;

    public override void OnStart() => PlayerUI.GetPlayerUI().EnableAdditionalMenu(AdditionalMenuData.AdditionalMenuType.MapSelector, true, true, false, () => Map.OpenMenuFrom = from);

    public override void OnFrame()
    {
        if (Map == null) return;
        if (Input.Keyboard.Pressed(KeyCode.U)) Map.DebugUnlockAllMobileLevels(true);
        if (!Input.Keyboard.Pressed(KeyCode.N)) return;
        Map.everythingIsUnlocked = true;        // opens even levels that aren't built yet
        Map.DebugUnlockNextLevel();
    }
}
