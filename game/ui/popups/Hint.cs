/// A short line that teaches one thing.
// later: its words, buttons and picture.
public class Hint
{
    public string Name = "";
}
