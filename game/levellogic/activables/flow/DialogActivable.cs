/// Starts a dialog that holds nobody: heroes may run on while it is told.
public class DialogActivable : Activable
{
    [DialogName] public string[] dialogName = [];
    public bool needConfirmation;
    public float duration = 2;                      // seconds that a typed line stays otherwise
    public bool onlyOnce = true;

    bool wasTold;

    public override void Activate()
    {
        if (wasTold && onlyOnce || !DialogManager.singleton.Is(out var dialogs)) return;
        wasTold = true;
        dialogs.StartDialog(dialogName, needConfirmation, duration, null, false, null);
    }
}
