// Whether a player can steer the character. Several things can block its inputs at once; they work again when the last one lets go.
public partial class Custom2DController
{
    readonly List<object> inputBlockers = new();
    [Stored] bool areInputsSwitchedOff;                         // one part of the game may switch them off, and another on again
    bool? templateNeverMoves;                                   // the template's own `willNeverMove`; null until the game sets another value

    /// Whether nothing blocks the inputs. Setting it changes only `areInputsSwitchedOff`, not `inputBlockers`.
    public bool EnableInputs { get => !areInputsSwitchedOff && inputBlockers.Count == 0; set => enableInputs = value && !willNeverMove; }

    /// Like `EnableInputs`, but setting it overrules `WillNeverMove`.
    public bool enableInputs { get => EnableInputs; set => areInputsSwitchedOff = !value; }

    public bool WillNeverMove
    {
        get => willNeverMove;
        set
        {
            templateNeverMoves ??= willNeverMove;
            willNeverMove = areInputsSwitchedOff = value;
        }
    }

    /// Blocks the inputs for this holder. Asking twice has no further effect.
    public void BlockInputs(object holder)
    {
        if (!inputBlockers.Contains(holder)) inputBlockers.Add(holder);
    }

    public void UnblockInputs(object holder) => inputBlockers.Remove(holder);

    void ResetWillNeverMove() => (willNeverMove, templateNeverMoves) = (templateNeverMoves ?? willNeverMove, null);

    protected void UnblockAllInputs()
    {
        inputBlockers.Clear();
        EnableInputs = true;
    }
}
