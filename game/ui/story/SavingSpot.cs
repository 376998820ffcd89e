/// The little pot that grows while the game saves stands in a corner, and over a page that fills the picture where no page writes anything.
public class SavingSpot : Behaviour
{
    public Vector2 inCorner;                // from the lower right
    public Vector2 overPages;               // from the middle of the picture

    public override void OnEnabled() => Place();

    public override void OnLateFrame() => Place();          // pages come and go while it grows

    void Place()
    {
        bool isOverPage = PlayerUI.GetCurrentAdditionalMenu != null;
        var box = Get<CanvasRect>();
        box.AnchorMin = box.AnchorMax = isOverPage ? new(0.5f) : new(1, 0);
        box.AnchoredPlace = isOverPage ? overPages : inCorner;
    }
}
