/// A click on a link in its text shows the term that the link names; anywhere else it ends the typing.
public class GalleryLink : Widget
{
    public override void OnPointerClick(Pointer pointer)
    {
        if (Get<Text>().LinkAt(pointer.Position) is { } term) ToastManager.Toast(Languages.Translate(term));
        else Get<Typewriter>().Finish();
    }
}
