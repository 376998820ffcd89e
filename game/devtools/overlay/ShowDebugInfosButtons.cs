/// Shows what the HUD keeps for makers, or hides it.
public class ShowDebugInfosButtons : Behaviour
{
    public void ToggleDebugInfos() => PlayerUI.Current.debugInfos.Active = !PlayerUI.Current.debugInfos.Active;
}
