// Who may be steered. Many can take a character's inputs at once; its player has them back when the last one lets go.
public partial class Custom2DController
{
    readonly List<object> inputHolders = new();
    [Stored] bool sharedInputHold;                              // for where one takes the inputs and another gives them back
    bool? bornNeverToMove;                                      // the template's own, once play has written another

    /// Whether nobody holds the inputs. Writing takes or ends the shared hold and leaves all others alone.
    public bool EnableInputs { get => !sharedInputHold && inputHolders.Count == 0; set => enableInputs = value && !willNeverMove; }

    /// As `EnableInputs`, but writing it overrules `WillNeverMove`.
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

    /// Taking them twice is taking them once.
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
