using Tavik.UI;

/// Shows a test pop-up.
public class DisplayPopUpDebugButton : Behaviour
{
    const float Time = 5;

    public void DisplayPopUp() => PopUpDialogManager.singleton.OpenPopUpDialog("Test", "Test", 0, Time);
}
