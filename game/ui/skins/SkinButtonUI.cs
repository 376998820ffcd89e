/// A skin on a hero's page.
public class SkinButtonUI : Widget
{
    public Button skinButton;
    public Image portraitImage;
    public Text skinPriceText;
    public SceneObject unlockPanel, lockPanel;                  // owned, or with its price
    public SceneObject selectionImage, currentSkinPanel;        // tried on, and worn

    public override void OnSelect() => GetAbove<SkinSelectorUI>().SkinChanged(this);
}
