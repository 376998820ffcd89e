/// Shows or hides the developers' part of the HUD.
public class ShowDebugInfosButtons : Behaviour
{
    public void ToggleDebugInfos() => PlayerUI.Current.debugInfos.Active = !PlayerUI.Current.debugInfos.Active;
}
