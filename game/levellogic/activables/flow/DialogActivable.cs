/// Starts a dialog during which heroes can keep moving.
public class DialogActivable : Activable
{
    [DialogName] public string[] dialogName = [];
    public bool needConfirmation;
    public float duration = 2;                      // seconds that a line stays if it needs no confirmation
    public bool onlyInterrupts;                     // starts only if it interrupts another dialog
    public bool onlyOnce = true;                    // starts only once while players are in the level, even if the level loads again after a game over

    public override void Activate()
    {
        if (!DialogManager.singleton.Is(out var dialogs) || onlyInterrupts && !dialogs.DialogOnAir() || onlyOnce && !ShownMessages.Add(new(this, string.Join(' ', dialogName)))) return;
        dialogs.StartDialog(dialogName, needConfirmation, duration, null, false, null);
    }
}
