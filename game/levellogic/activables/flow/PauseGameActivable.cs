/// Holds the game still until it is deactivated; or opens and closes the pause menu, at its activation and its deactivation alike.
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
