/// Steps through texts, or through terms that are shown in the player's language.
public class StringValueChooser : Chooser<string>
{
    public bool useTerm;
    public LocalizedText localizeTextHandler;       // if null, the one on the text's object

    public override void OnWake() => FindLocalizedText();

    /// Chooses this value. If the list doesn't have it, chooses the last value in the list.
    public void SetClosestValueIndex(string value)
    {
        ArraySizeCheck();
        Select(allPossibleValues.IndexOf(value) is >= 0 and var index ? index : allPossibleValues.Count - 1);
    }

    public void SetAsIndex(int index)
    {
        if (index >= 0 && index < allPossibleValues.Count) Select(index);
        else UpdateDisplay();
    }

    public override void UpdateDisplay()
    {
        if (textHandler == null) return;
        if (useTerm && FindLocalizedText().Is(out var binder)) binder.Term = currentValue;
        else textHandler.text = currentValue;
    }

    LocalizedText FindLocalizedText() => localizeTextHandler != null || textHandler == null ? localizeTextHandler : localizeTextHandler = textHandler.Get<LocalizedText>();

    protected override string ValueForEmptyList() => "";
}
