/// One line of a dialog: what is said, by whom and in which voice.
public class DialogData
{
    public string Name = "";
    public string localizeId = "";                  // a term
    [AudioEvent] public string audioEvent = "";                  // without the language's suffix
    public string portraitBundleName = "";
    public Sprite portraitSprite;
    public string speakerId = "";                   // the term of the name over the line
}
