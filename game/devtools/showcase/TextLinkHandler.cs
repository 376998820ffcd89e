/// A click on a link in the text shows the term that the link names; a click anywhere else completes the typing at once.
public class TextLinkHandler : Widget
{
    public override void OnPointerClick(Pointer pointer)
    {
        if (Get<Text>().LinkAt(pointer.Position) is { } term) ToastManager.Toast(Languages.Translate(term));
        else Get<Typewriter>().Finish();
    }
}
