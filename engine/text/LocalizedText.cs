namespace Brondelix.Engine;

/// Lets the text beside it say a term in the player's language, also when the language changes.
public sealed class LocalizedText : Behaviour
{
    [Stored] string term = "";
    readonly Dictionary<string, string> values = new();

    public string Term
    {
        get => term;
        set
        {
            term = value;
            Say();
        }
    }

    /// What stands in place of {NAME} from now on, in every term and language.
    public void SetValue(string name, string value)
    {
        values[name] = value;
        Say();
    }

    public override void OnEnabled()
    {
        Languages.Changed += Say;
        Say();
    }

    public override void OnDisabled() => Languages.Changed -= Say;

    // While the content is built, its words may not be there yet.
    void Say()
    {
        if (App.IsPlaying && term != "" && Get<Text>().Is(out var text)) text.text = Languages.Translate(term, values);
    }
}
