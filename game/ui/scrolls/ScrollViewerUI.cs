// later: looking at the artworks.
public class ScrollViewerUI : AdditionalMenuUI
{
    public void CancelButtonDown() { }
}
