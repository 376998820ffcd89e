/// Moves the pause's questions to the side, so that they don't cover the menu buttons.
public class OpensBesidePause : Behaviour
{
    public CanvasRect window;
    public Vector2 place;                   // units from the middle of the right edge
    public CanvasGroup shade;
    public float shadeAlpha = 0.15f;

    public override void OnStart()
    {
        if (PlayerUI.Current == null || !PlayerUI.Current.IsInConfirmationWindow) return;
        window.AnchorMin = window.AnchorMax = new(1, 0.5f);
        (window.AnchoredPosition, shade.alpha) = (place, shadeAlpha);
    }
}
