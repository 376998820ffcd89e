/// On a button that leads to a menu that fills the screen: it is there only where the HUD has that menu.
public class WayToMenu : Behaviour
{
    public AdditionalMenuData.AdditionalMenuType menu;

    public override void OnEnabled()
    {
        if (PlayerUI.Current.Is(out var hud) && !hud.Lists(menu)) Object.Active = false;
    }
}
