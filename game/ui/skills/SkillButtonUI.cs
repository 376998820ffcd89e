/// A skill on a hero's page: learned, ready to buy, or still out of reach.
public class SkillButtonUI : Widget
{
    const float OutOfReachAlpha = 0.5f;

    public Button skillButton;
    public CanvasGroup canvasGroup;
    public Image skillImage;
    public Text skillPrice;
    public SceneObject lockObject;          // holds the price; hidden once players own the skill
    public SceneObject boughtSkillObject, boughSkillVFX, disableObject, selectionPanel;

    public override void OnSelect() => GetAbove<SkillTreeUI>().SkillChanged(this);

    public void SetSkillAsBought() => Show(isOwned: true, isOpen: true);
    public void SetSkillAsBuyable() => Show(isOwned: false, isOpen: true);
    public void SetSkillAsDisable() => Show(isOwned: false, isOpen: false);

    void Show(bool isOwned, bool isOpen)
    {
        canvasGroup.alpha = isOpen ? 1 : OutOfReachAlpha;
        (lockObject.Active, boughtSkillObject.Active, disableObject.Active) = (!isOwned, isOwned, !isOpen);
    }
}
