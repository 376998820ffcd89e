namespace Brondelix.Engine;

/// Translates a term into the player's language and shows it in the `Text` on the same object. Translates it again when the language changes.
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
            UpdateText();
        }
    }

    /// Puts a value in place of {NAME} from now on, in every term and language.
    public void SetValue(string name, string value)
    {
        values[name] = value;
        UpdateText();
    }

    public override void OnEnabled()
    {
        Languages.Changed += UpdateText;
        UpdateText();
    }

    public override void OnDisabled() => Languages.Changed -= UpdateText;

    // While the content is being built, the translations may not be there yet.
    void UpdateText()
    {
        if (App.IsPlaying && term != "" && Get<Text>().Is(out var text)) text.text = Languages.Translate(term, values);
    }
}
