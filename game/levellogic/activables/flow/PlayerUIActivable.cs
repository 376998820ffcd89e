/// Shows or hides the HUD.
public class PlayerUIActivable : Activable
{
    public enum PlayerUIActivableType { ShowUI = 0, HideUI = 1 }

    public PlayerUIActivableType actionType;

    public override void Activate()
    {
        if (!PlayerUI.GetPlayerUI().Is(out var hud)) return;
        if (actionType == PlayerUIActivableType.ShowUI) hud.ShowUI(null);
        else hud.HideUI(null);
    }
}
