// Whether a player can steer the character. Several things can block its inputs at once; they work again when the last one lets go.
public partial class Custom2DController
{
    readonly List<object> inputHolders = new();
    [Stored] bool sharedInputHold;                              // a block that one part of the game may set and another may lift
    bool? bornNeverToMove;                                      // the template's value, kept once the game has set another one

    /// Whether nothing blocks the inputs. Setting it changes only the shared block, and leaves all others alone.
    public bool EnableInputs { get => !sharedInputHold && inputHolders.Count == 0; set => enableInputs = value && !willNeverMove; }

    /// Like `EnableInputs`, but setting it overrules `WillNeverMove`.
    public bool enableInputs { get => EnableInputs; set => sharedInputHold = !value; }

    public bool WillNeverMove
    {
        get => willNeverMove;
        set
        {
            bornNeverToMove ??= willNeverMove;
            willNeverMove = sharedInputHold = value;
        }
    }

    /// Blocks the inputs for this holder. Asking twice has no further effect.
    public void TakeInputs(object holder)
    {
        if (!inputHolders.Contains(holder)) inputHolders.Add(holder);
    }

    public void GiveInputsBack(object holder) => inputHolders.Remove(holder);

    void ResetWillNeverMove() => (willNeverMove, bornNeverToMove) = (bornNeverToMove ?? willNeverMove, null);

    protected void EndEveryInputHold()
    {
        inputHolders.Clear();
        EnableInputs = true;
    }
}
