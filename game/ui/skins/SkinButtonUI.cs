/// A skin on a hero's page.
public class SkinButtonUI : Widget
{
    public Button skinButton;
    public Image portraitImage;
    public Text skinPriceText;
    public SceneObject unlockPanel, lockPanel;                  // shown if players own the skin; shown with the price if not
    public SceneObject selectionImage, currentSkinPanel;        // marks the skin tried on; marks the skin worn

    public override void OnSelect() => GetAbove<SkinSelectorUI>().SkinChanged(this);
}
