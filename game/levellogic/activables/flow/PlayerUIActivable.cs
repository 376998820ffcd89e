/// Shows or hides the HUD, or only clears the heroes' panels from the view.
public class PlayerUIActivable : Activable
{
    public enum PlayerUIActivableType { ShowUI = 0, HideUI = 1, KeepPanelsHidden = 2 }

    public PlayerUIActivableType actionType;

    public override void Activate()
    {
        if (!PlayerUI.GetPlayerUI().Is(out var hud)) return;
        if (actionType == PlayerUIActivableType.ShowUI) hud.ShowUI(null);
        else if (actionType == PlayerUIActivableType.HideUI) hud.HideUI(null);
        else hud.KeepPanelsHidden();
    }
}
