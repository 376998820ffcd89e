/// Lets a button open the options.
public class OpenOptionMenu : Behaviour
{
    public void Open()
    {
        if (PlayerUI.GetPlayerUI().Is(out var hud)) hud.SelectMenu(hud.optionMenu);
    }
}
