/// One line of a dialog: what is said, by whom and in which voice.
public class DialogData
{
    public string Name = "";
    [I2Term] public string localizeId = "";
    [AudioEvent] public string audioEvent = "";                  // without the language's suffix
    public string portraitBundleName = "";
    public Sprite portraitSprite;
    [I2Term] public string speakerId = "";          // text with the speaker's name, shown above the line
}
