/// Places the little pot that grows while the game saves: in a corner, or over a full-screen page at a spot where no page has any text.
public class SaveIconPlace : Behaviour
{
    public Vector2 placeInCorner;           // units from the lower right corner
    public Vector2 placeAboveButtons;       // units from the lower right corner while the buttons for fingers are there
    public Vector2 placeOverPages;          // units from the middle of the screen

    public override void OnEnabled() => Place();

    public override void OnLateFrame() => Place();          // pages may open or close while the game saves

    void Place()
    {
        bool isOverPage = PlayerUI.GetCurrentAdditionalMenu != null;
        var box = Get<CanvasRect>();
        box.AnchorMin = box.AnchorMax = isOverPage ? new(0.5f) : new(1, 0);
        box.AnchoredPosition = isOverPage ? placeOverPages : PlayerUI.Current.AreTouchControlsShown ? placeAboveButtons : placeInCorner;
    }
}
