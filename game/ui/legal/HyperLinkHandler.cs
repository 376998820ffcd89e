/// Opens the links of a text.
public class HyperLinkHandler : Widget
{
    public Text hyperLinkCopyrigth;

    public override void OnPointerClick(Pointer pointer)
    {
        if (hyperLinkCopyrigth.LinkAt(pointer.Position) is not { } link) return;
        PlayerUI.GetPlayerUI().userAgreementOption.OpenUrl(link);
        Log.Info("!!! POINTER CLICKED ! ");
    }
}
