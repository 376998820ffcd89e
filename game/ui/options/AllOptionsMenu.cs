/// The page that leads to all options. Going back from it returns to the pause, or to the title.
public class AllOptionsMenu : Behaviour
{
    public SceneObject[] firstSelectedObjets = [];

    public override void OnEnabled()
    {
        if (firstSelectedObjets.FirstActive().Is(out var first)) Selection.Reselect(first);
        if (PlayerUI.Current != null) PlayerUI.Current.OverrideOnCancelInMenu += CancelButtonPressed;
    }

    public override void OnDisabled()
    {
        if (PlayerUI.Current != null) PlayerUI.Current.OverrideOnCancelInMenu -= CancelButtonPressed;
    }

    public void CancelButtonPressed()
    {
        var hud = PlayerUI.GetPlayerUI();
        if (CustomSceneManager.CurrentMapType != CustomSceneManager.MapType.MainMenu)
        {
            hud.menuManager.ShowMenu(hud.pauseMenu);
            return;
        }
        hud.menuManager.ShowLastMenu();
        PauseManager.ResumeGame(true);
    }
}
