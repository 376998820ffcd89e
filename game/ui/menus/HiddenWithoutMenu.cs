/// Hides a button that leads to a full-screen menu if the HUD doesn't have that menu.
public class HiddenWithoutMenu : Behaviour
{
    public AdditionalMenuData.AdditionalMenuType menu;

    public override void OnEnabled()
    {
        if (PlayerUI.Current.Is(out var hud) && !hud.HasMenu(menu)) Object.Active = false;
    }
}
