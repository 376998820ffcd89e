/// Pauses the game until it is deactivated. With the type `PauseMenu`, each activation or deactivation opens the pause menu,
/// or closes it if it is open.
public class PauseGameActivable : Activable
{
    public enum PauseType { PauseMenu = 0, OnlyPauseGame = 1 }

    public PauseType type;

    public override void Activate()
    {
        if (type == PauseType.OnlyPauseGame) PauseManager.PauseGame();
        else ToggleMenu();
    }

    public override void Deactivate()
    {
        if (type == PauseType.OnlyPauseGame) PauseManager.ResumeGame(enableInput: true);
        else ToggleMenu();
    }

    static void ToggleMenu()
    {
        if (PlayerUI.GetPlayerUI().Is(out var hud)) hud.PauseUnPause();
    }
}
