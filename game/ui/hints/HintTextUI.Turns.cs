// A hint for all players shows the buttons of each kind of device in use, one after the other.
public partial class HintTextUI
{
    public const float SecondsPerReader = 1.3f;        // seconds for each kind of device

    InputPlayer reader;                         // null: the first player
    bool isForAll;
    float builtTextIndent, textIndent, widestContent; // units: default room before the words; room before the words in this hint; width of the whole hint with its widest buttons

    public bool IsFor(InputPlayer player) => reader == player;

    bool IsReadInTurns => isForAll && requested.displayInput && NextReader(reader) != reader;

    /// The next player whose buttons look different, or this one if all players have the same buttons.
    static InputPlayer NextReader(InputPlayer reader)
    {
        var slots = PlayerNetSpawner.hardwareController;
        int at = reader?.Id ?? 0;
        for (int i = 1; i < slots.Length; i++)
            if (slots[(at + i) % slots.Length] is { activated: true, isAI: false } next && InputVisual.ButtonStyleOf(next.Player) != InputVisual.ButtonStyleOf(reader)) return next.Player;
        return reader;
    }

    IEnumerator<Wait> SwitchReaders()
    {
        while (true)
        {
            yield return Wait.Seconds(SecondsPerReader);
            hintImg.player = hintImg2.player = NextReader(hintImg.player);
        }
    }

    IEnumerator<Wait> MeasureAllButtons()
    {
        foreach (var slot in PlayerNetSpawner.PlayerSlots)
        {
            hintImg.player = hintImg2.player = slot.Player;
            yield return Wait.NextFrame;
            yield return Wait.NextFrame;
            widestContent = MathF.Max(widestContent, ContentWidth);
        }
        hintImg.player = hintImg2.player = reader;
        yield return Wait.NextFrame;
    }

    float ContentWidth => layoutGroup.Measure().X - textSeparator.Width + textIndent;

    // Keeps the words in place when the button beside them is replaced by a narrower one.
    void KeepWordsInPlace()
    {
        if (IsReadInTurns) widestContent = MathF.Max(widestContent, ContentWidth);      // a friend with a wider button may have joined
        textSeparator.Width = textIndent + MathF.Max(0, widestContent - ContentWidth);
    }
}
