/// Steps through texts, or through terms that are shown in the player's language.
public class StringValueChooser : Chooser<string>
{
    public bool useTerm;
    public LocalizedText localizeTextHandler;       // without one, the one beside the text

    public override void OnWake() => FindBinder();

    /// The last one when none is equal.
    public void SetClosestValueIndex(string value)
    {
        ArraySizeCheck();
        Take(allPossibleValues.IndexOf(value) is >= 0 and var index ? index : allPossibleValues.Count - 1);
    }

    public void SetAsIndex(int index)
    {
        if (index >= 0 && index < allPossibleValues.Count) Take(index);
        else UpdateDisplay();
    }

    public override void UpdateDisplay()
    {
        if (textHandler == null) return;
        if (useTerm && FindBinder().Is(out var binder)) binder.Term = currentValue;
        else textHandler.text = currentValue;
    }

    LocalizedText FindBinder() => localizeTextHandler != null || textHandler == null ? localizeTextHandler : localizeTextHandler = textHandler.Get<LocalizedText>();

    protected override string ValueForEmptyList() => "";
}
