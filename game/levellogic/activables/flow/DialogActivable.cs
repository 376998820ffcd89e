/// Starts a dialog that holds nobody: heroes may run on while it is told.
public class DialogActivable : Activable
{
    [DialogName] public string[] dialogName = [];
    public bool needConfirmation;
    public float duration = 2;                      // seconds that a typed line stays otherwise
    public bool onlyCutsShort;                      // told only to interrupt another
    public bool onlyOnce = true;                    // in a visit of the level, however often it is loaded again

    public override void Activate()
    {
        if (!DialogManager.singleton.Is(out var dialogs) || onlyCutsShort && !dialogs.DialogOnAir() || onlyOnce && !ToldInThisVisit.Add(new(this, string.Join(' ', dialogName)))) return;
        dialogs.StartDialog(dialogName, needConfirmation, duration, null, false, null);
    }
}
