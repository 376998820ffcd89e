/// The title's first button, which asks for any press: it can be pressed from its second frame on.
public class EngagementPrompt : Behaviour
{
    Button button;

    public bool EngagementDone { get; private set; }

    public override void OnStart() => StartDisabled();

    public override void OnFrame()
    {
        if (EngagementDone || button == null) return;
        EngagementDone = Switch(true);
        button.Select();
    }

    public void ResetEngagementPrompt()
    {
        if (!EngagementDone) return;
        StartDisabled();
        TavikDebug.DebugLogError("reset engagement prompt : " + EngagementDone);
    }

    void StartDisabled()
    {
        button = Get<Button>();
        EngagementDone = false;
        if (button != null) Switch(false);
    }

    bool Switch(bool on) => button.Enabled = button.interactable = on;

    public void SetAnyButtonMenu() { }
    public void DisplayUWPAccountPicker() { }
}
