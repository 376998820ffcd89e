/// Opens a page of the menus.
public class ShowMenuActivable : Activable
{
    [Needed] public SceneObject menu;

    public override void Activate()
    {
        if (PlayerUI.Current.Is(out var hud)) hud.SelectMenu(menu);
    }
}
