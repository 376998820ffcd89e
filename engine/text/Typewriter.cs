namespace Brondelix.Engine;

/// Lets the text beside it appear letter by letter. All lines stand where they will from the start.
public sealed class Typewriter : Behaviour
{
    public float delay = 0.02f;             // seconds from step to step
    public int lettersPerStep = 1;          // may change while it types
    public bool unscaled;

    Text? text;
    float waited;

    /// After each step, with the number of letters that came.
    public event Action<int>? Stepped;

    /// The last letter is there.
    public event Action? Completed;

    /// Also while it is paused.
    public bool IsTyping { get; private set; }

    public bool IsPaused { get; private set; }

    Text Text => text != null ? text : text = Object.GetOrAdd<Text>();

    /// Begins anew. Tags count as no letters.
    public void Type(string words, float secondsPerStep, int letters = 1)
    {
        (Text.text, Text.shownLetters) = (words, 0);
        (delay, lettersPerStep, waited, IsTyping) = (secondsPerStep, letters, 0, true);
    }

    public void Pause() => IsPaused = true;
    public void Resume() => IsPaused = false;

    /// Shows the rest at once.
    public void Finish()
    {
        if (!IsTyping) return;
        (Text.shownLetters, IsTyping) = (int.MaxValue, false);
        Completed?.Invoke();
    }

    /// Stops and leaves the text empty; nobody hears of an end.
    public void Clear() => (Text.text, Text.shownLetters, IsTyping) = ("", int.MaxValue, false);

    public override void OnFrame()
    {
        if (!IsTyping || IsPaused) return;
        waited += unscaled ? Clock.UnscaledDelta : Clock.Delta;
        while (IsTyping && !IsPaused && waited >= delay - Clock.Tolerance)
        {
            waited -= delay;
            Step();
        }
    }

    void Step()
    {
        int letters = Math.Min(Math.Max(1, lettersPerStep), Text.Layout.Letters.Length - Text.shownLetters);
        if (letters > 0)
        {
            Text.shownLetters += letters;
            Stepped?.Invoke(letters);
        }
        if (Text.shownLetters >= Text.Layout.Letters.Length) Finish();
    }
}
