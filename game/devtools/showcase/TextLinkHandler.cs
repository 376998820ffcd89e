/// For a text that appears letter by letter. A click on a link shows the term that the link names; a click anywhere else shows the whole text at once.
public class TextLinkHandler : Widget
{
    public override void OnPointerClick(Pointer pointer)
    {
        if (Get<Text>().LinkAt(pointer.Position) is { } term) ToastManager.Toast(Languages.Translate(term));
        else Get<Typewriter>().Finish();
    }
}
