namespace Brondelix.Engine;

/// Makes the `Text` on the same object appear letter by letter, each at its final place.
public sealed class Typewriter : Behaviour
{
    public float delay = 0.02f;             // seconds from step to step
    public int lettersPerStep = 1;          // may change while it types
    public bool unscaled;

    Text? text;
    float secondsWaited;

    /// Called after each step, with the number of letters that appeared.
    public event Action<int>? Stepped;

    /// Called when the last letter has appeared.
    public event Action? Completed;

    /// True also while it is paused.
    public bool IsTyping { get; private set; }

    public bool IsPaused { get; private set; }

    Text Text => text != null ? text : text = Object.GetOrAdd<Text>();

    /// Starts to type new words. Tags don't count as letters.
    public void Type(string words, float secondsPerStep, int letters = 1)
    {
        (Text.text, Text.shownLetters) = (words, 0);
        (delay, lettersPerStep, secondsWaited, IsTyping) = (secondsPerStep, letters, 0, true);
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

    /// Stops and empties the text, without calling `Completed`.
    public void Clear() => (Text.text, Text.shownLetters, IsTyping) = ("", int.MaxValue, false);

    public override void OnFrame()
    {
        if (!IsTyping || IsPaused) return;
        secondsWaited += unscaled ? Clock.UnscaledDelta : Clock.Delta;
        while (IsTyping && !IsPaused && secondsWaited >= delay - Clock.Tolerance)
        {
            secondsWaited -= delay;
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
