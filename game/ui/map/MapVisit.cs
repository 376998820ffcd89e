/// Opens the map by itself, as players find it on their way from the title or after a level.
public class MapVisit : Behaviour
{
    public AdventureMapSelection.MenuSource from;

    public override void OnStart() => PlayerUI.GetPlayerUI().EnableAdditionalMenu(AdditionalMenuData.AdditionalMenuType.MapSelector, true, true, false, Tell);

    void Tell()
    {
        if (PlayerUI.GetCurrentAdditionalMenu is AdventureMapSelection map) map.OpenMenuFrom = from;
    }
}
